import type { RegisterComponent } from './types';

/** In a browser the app starts by itself. */
export const registerComponent = (() => {}) satisfies RegisterComponent as RegisterComponent;
