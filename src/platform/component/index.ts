import type { RegisterComponent } from './types';

/** A page has but one. */
export const registerComponent = (() => {}) satisfies RegisterComponent as RegisterComponent;
