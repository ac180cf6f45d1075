import type { LoginUser } from '@/records/user';
import { useRestoredFilters } from '@/state/searchFilters/useRestoredFilters';

/** Draws nothing. Apart from the page, so that the code tables load once the home is drawn. */
export default function SavedFilters({ user }: { user: LoginUser }) {
  useRestoredFilters(user);
  return null;
}
