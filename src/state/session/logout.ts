import { deviceDatabase } from '@/platform/database';
import { rootNavigation } from '@/platform/navigation';
import { otherTabs } from '@/platform/otherTabs';
import { forgetPictures } from '@/platform/picture';
import { filterFileNames } from '@/storage/sessionFiles';
import { UserService } from '@/storage/UserService';
import { sameId } from '@/utils/ids';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { queryClient } from '../queryClient';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { dropPushToken } from './pushToken';

const tell = (error: unknown) => console.log('logout', error);

async function forgetOnDevice() {
  // Of many pictures that takes its time, and the next page doesn't wait for it.
  forgetPictures().catch(tell);
  const steps = [
    () => UserService.deleteUser().catch(() => UserService.deleteFile()),
    () => deviceDatabase.delete(filterFileNames.tutors),
    () => deviceDatabase.delete(filterFileNames.requests),
  ];
  for (const step of steps) {
    await step().catch(tell);
  }
}

function loginParams(reason?: string, blackReason?: string) {
  if (!reason) return undefined;
  return reason === 'black' ? { blackReason } : { showUnderAgePopup: true };
}

function forgetUser() {
  store.set(LoginUserState, undefined);
  store.set(LoginUserIDState, undefined);
}

function emptyMemory() {
  store.set(ResetSessionAtoms);
  void queryClient.cancelQueries();
  queryClient.clear();
}

async function end(reason?: string, blackReason?: string) {
  forgetUser();
  dropPushToken();
  await forgetOnDevice();
  otherTabs.tellMember();
  emptyMemory();
  rootNavigation.resetTo('LoginByPhonePage', loginParams(reason, blackReason));
}

store.sub(LoginUserIDState, () => {
  const id = store.get(LoginUserIDState);
  if (id !== undefined) otherTabs.tellMember(id);
});

// What the device keeps is another member's by now, or nobody's.
otherTabs.onMember((id) => {
  const own = store.get(LoginUserIDState);
  if (own === undefined || sameId(own, id)) return;
  forgetUser();
  emptyMemory();
  rootNavigation.resetTo(id === undefined ? 'LoginByPhonePage' : 'MainPage');
});

let ending: Promise<void> | undefined;

export const isLoggingOut = () => ending !== undefined;

/**
 * Ends the session and leaves nothing of the member in the app, whatever step fails. The reason is
 * "black" for a suspended account; any other stands for a member who is too young.
 */
export function logout(reason?: string, blackReason?: string): Promise<void> {
  ending ??= end(reason, blackReason).finally(() => {
    ending = undefined;
  });
  return ending;
}
