export { takeTurn, toast } from './toast';
export { ToastOverlay } from './ToastOverlay';
export type { ToastHandle, ToastOptions } from './types';
