import type { LoginUser } from '@/records/user';

import { useRestoreFilters } from './useRestoreFilters';

/** Draws nothing. Apart from the page, so that the code tables load once the home is drawn. */
export function SavedFilters({ user }: { user: LoginUser }) {
  useRestoreFilters(user);
  return null;
}
