/*
 * On phones telling does nothing, and a function given to onMember is dropped without being
 * called.
 */
import type { OtherTabs } from './types';

export const otherTabs = {
  tellMember: () => {},
  onMember: () => {},
} satisfies OtherTabs as OtherTabs;
