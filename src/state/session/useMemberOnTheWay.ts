import { atom, useAtomValue } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { store } from '../store';
import { loadUser } from './session';

const IsMemberHere = atom((get) => !!get(LoginUserState));

export const isMemberOnTheWay = () =>
  store.get(LoginUserIDState) !== undefined && !store.get(LoginUserState);

/**
 * After a start the member's record may come later than the first press. Gives what ends once the
 * page is drawn with the record, or nothing where no record is to be waited for.
 */
export function useMemberOnTheWay() {
  const isHere = useAtomValue(IsMemberHere);
  const page = useRef({ isReady: isHere, waiting: [] as (() => void)[] });
  useEffect(() => {
    const shown = page.current;
    shown.isReady = isHere;
    return () => {
      // A page that has gone waits for nothing.
      shown.isReady = true;
      shown.waiting.splice(0).forEach((goOn) => goOn());
    };
  }, [isHere]);

  return useCallback(() => {
    const shown = page.current;
    if (shown.isReady || store.get(LoginUserIDState) === undefined) return undefined;
    const isDrawn = new Promise<void>((resolve) => void shown.waiting.push(resolve));
    const hasCome = store.get(LoginUserState) ? Promise.resolve(true) : loadUser();
    return hasCome.then((isThere) => (isThere ? isDrawn : undefined));
  }, []);
}
