import type { Picker } from './steps';

// Both functions run in the page, so they use nothing from outside themselves.

/** Puts a button into the corner that opens a screen the way its callers do. */
export function placeOpener({ route, params }: Pick<Picker, 'route' | 'params'>) {
  type Fiber = { memoizedProps?: Record<string, unknown>; child?: Fiber; sibling?: Fiber };
  type Navigation = { push: (name: string, params: object) => void };
  const root = document.getElementById('root')!;
  const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'))!;
  const open: (Fiber | undefined)[] = [(root as unknown as Record<string, Fiber>)[key]];
  let navigation: Navigation | undefined;
  while (open.length && !navigation) {
    const fiber = open.pop();
    if (!fiber) continue;
    const found = fiber.memoizedProps?.navigation as Navigation | undefined;
    if (found?.push) navigation = found;
    open.push(fiber.sibling, fiber.child);
  }
  const button = document.createElement('button');
  button.id = 'opener';
  button.style.cssText = 'position:fixed;left:0;top:0;width:20px;height:20px;opacity:0;z-index:9';
  button.onclick = () => {
    button.remove();
    navigation!.push(route, { ...params, onComplete() {} });
  };
  document.body.append(button);
}

/** Marks the next press or key, and the moment from which the page holds what answers it. */
export function watch(answer: string | undefined) {
  const isThere = (place: string) =>
    place.startsWith('//')
      ? document.evaluate(place, document, null, XPathResult.BOOLEAN_TYPE).booleanValue
      : !!document.querySelector(place);
  if (answer && isThere(answer)) throw new Error(`${answer} is there already`);
  performance.clearMarks();
  const events = ['pointerup', 'beforeinput'];
  const begin = () => {
    for (const name of events) window.removeEventListener(name, begin, true);
    performance.mark('pressed');
    if (!answer) return performance.mark('answered');
    const observer = new MutationObserver(() => {
      if (!isThere(answer)) return;
      observer.disconnect();
      performance.mark('answered');
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
  };
  for (const name of events) window.addEventListener(name, begin, true);
}
