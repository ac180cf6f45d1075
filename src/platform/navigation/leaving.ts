import { isLeaving, makeRoomFor, navigationRef } from './navigation';

/** Says whether it has asked. Who leaves all the same goes on by `goOn`. */
type Ask = (goOn: () => void) => boolean;

const questions = new Map<string, Ask>();

/** Asks before a link closes that page. */
export function askBeforeLeaving(page: string, ask: Ask) {
  questions.set(page, ask);
  return () => void questions.delete(page);
}

function leaveEach([page, ...beneath]: { key: string }[], goOn: () => void) {
  if (!page) return goOn();
  const next = () => leaveEach(beneath, goOn);
  if (!questions.get(page.key)?.(next)) next();
}

/**
 * The way to a route that is open already closes what lies above it. The main page leads on from its
 * tabs, also to pages that are open: where it comes new, it may close any.
 */
export function leaveFor(name: string, goOn: () => void) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const target = routes.findLastIndex((route) => route.name === name);
  const stays = target < 0 && name !== 'MainPage';
  const closing = stays ? [] : routes.slice(Math.max(target, 0)).reverse();
  leaveEach(
    closing.filter(({ key }) => !isLeaving(key)),
    () => {
      makeRoomFor(name);
      goOn();
    },
  );
}
