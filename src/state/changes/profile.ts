import { LoginUserState } from '../atoms/session';
import { members } from '../records';
import { loadUser } from '../session/session';
import { store } from '../store';

/**
 * To be called once the server has new facts of the member: the session learns them, and whatever
 * the member has written shows them. Tells whether they have come.
 */
export async function profileChanged() {
  const isLoaded = await loadUser();
  const user = store.get(LoginUserState);
  if (!user) return false;
  const { id, nickname, gender, birthday, isAuth, primaryProfileImage, address } = user;
  members.change(id, { nickname, gender, birthday, isAuth, primaryProfileImage, address });
  return isLoaded;
}
