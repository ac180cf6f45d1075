import type { ComponentType } from 'react';

/** Makes the component the app under this name. */
export type RegisterRoot = (name: string, root: ComponentType) => void;
