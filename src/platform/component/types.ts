import type { ComponentType } from 'react';

/** Offers the app's component under its own name, by which a phone's project may start it. */
export type RegisterComponent = (name: string, getComponent: () => ComponentType) => void;
