import { AppState } from 'react-native';

import { pause } from '@/platform/pause';
import { FirebaseHelper, messaging } from '@/platform/push';
import { StartApiService } from '@/services/StartApiService';
import { UserService } from '@/storage/UserService';
import { type Id, sameId } from '@/utils/ids';

import { LoginUserIDState } from '../atoms/session';
import { store } from '../store';

const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 300_000;

const isSignedIn = (id: Id) => sameId(store.get(LoginUserIDState), id);

/** The member whose pushes the server was last asked to send to this phone. */
let told: { id: Id; token: string; isTaken: boolean } | undefined;

/** Sends the token of this phone unless the server has it. Tells whether it has it by now. */
async function bringToken(id: Id): Promise<boolean> {
  let token: string | undefined = await messaging.getToken();
  if (token === '') return true;
  // With the same token the pushes of the other member would come here, too.
  if (told?.token === token && !sameId(told.id, id)) token = await FirebaseHelper.getToken();
  if (!token) return false;
  if (told?.token === token && sameId(told.id, id) && told.isTaken) return true;

  const kept = (await UserService.getLoginUser().catch(() => undefined))?.fcmToken;
  if (!isSignedIn(id)) return true;
  const sent = { id, token, isTaken: false };
  told = sent;
  // Also one that is kept: earlier versions kept it before the server had taken it.
  const old = kept === token ? undefined : kept;
  const { isSuccess } = await StartApiService.UpdateFcmToken(id, token, old);
  if (!isSuccess) return false;
  sent.isTaken = true;
  if (isSignedIn(id)) void UserService.updateUser({ fcmToken: token });
  // The service may have renewed it meanwhile.
  return bringToken(id);
}

let bringing: { id: Id } | undefined;

/** Tells the server where the member's pushes go, until it has taken that. */
export async function tellPushToken() {
  const id = store.get(LoginUserIDState);
  if (id === undefined || sameId(bringing?.id, id)) return;
  const own = (bringing = { id });
  const isWanted = () => bringing === own && isSignedIn(id);
  let rest = FIRST_PAUSE;
  while (isWanted() && !(await bringToken(id).catch(() => false))) {
    await pause(rest);
    rest = Math.min(2 * rest, LONGEST_PAUSE);
  }
  if (bringing === own) bringing = undefined;
}

/**
 * Stops the pushes of a member who is signed out, and what the icon tells of them. What fails now is
 * tried again when the app next comes to the front; a login gets a new token in any case.
 */
export function dropPushToken() {
  bringing = undefined;
  messaging.setBadge(0);
  FirebaseHelper.deleteToken().catch(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      if (store.get(LoginUserIDState) === undefined) dropPushToken();
    });
  });
}
