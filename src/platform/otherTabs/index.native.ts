import type { OtherTabs } from './types';

export const otherTabs = {
  tellLogout: () => {},
  onLogout: () => {},
} satisfies OtherTabs as OtherTabs;
