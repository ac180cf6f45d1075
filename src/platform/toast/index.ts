export { takeTurn, toast } from './toast';
export { ToastOverlay } from './ToastOverlay';
