import { LoginUserState } from '../atoms/session';
import { members } from '../records';
import { loadUser } from '../session/session';
import { store } from '../store';

/**
 * To be called once the server has new facts of the member: the session learns them, and whatever
 * the member has written shows them.
 */
export async function profileChanged() {
  await loadUser();
  const user = store.get(LoginUserState);
  if (!user) return;
  const { id, nickname, gender, primaryProfileImage, address } = user;
  members.change(id, { nickname, gender, primaryProfileImage, address });
}
