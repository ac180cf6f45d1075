import type { NavigationState } from '@react-navigation/native';

import { introductionFormRoutes } from '@/ui/pages/IntroductionForms/routes';
import { pickerRoutes } from '@/ui/pages/Pickers/routes';
import { schoolRoutes } from '@/ui/pages/Schools/routes';

import { stateOfLink } from './links';
import { routes } from './routes';

interface Page {
  name: string;
  params?: object;
}

/** These hand a choice to the page beneath them, and have nobody to hand it to after a reload. */
const choices = { ...pickerRoutes, ...schoolRoutes, ...introductionFormRoutes };

function isPage(name: string) {
  const { group, closedToLinks } = routes[name as keyof typeof routes];
  return (group === 'standard' || group === 'single') && !closedToLinks;
}

/** Without what the page was told of the step that led to it: a reload brings no news. */
function lasting(params: object | undefined) {
  return params && { ...params, isCreated: undefined, isModified: undefined };
}

/** The page that a reload shows again, without the sheets and choices above it. */
export function pageToKeep(state: NavigationState | undefined): Page | undefined {
  const pages = state?.routes
    .slice(0, state.index + 1)
    .filter(({ name }) => routes[name as keyof typeof routes].group !== 'modal');
  const top = pages?.findLast(({ name }) => !Object.hasOwn(choices, name));
  if (top && top.name !== 'MainPage' && isPage(top.name)) {
    return { name: top.name, params: lasting(top.params) };
  }
  // The browser's address would lead to the choice.
  return top === pages?.at(-1) ? undefined : { name: 'MainPage' };
}

/**
 * The stack where the browser returns to a page of this visit. Unlike one that a link opens, the
 * page had others beneath it, and keeps the main page as its way out.
 */
export function stateOfReturn(path: string, kept?: Page): ReturnType<typeof stateOfLink> {
  const state = kept ? { routes: [kept] } : stateOfLink(path);
  const name = state?.routes[0].name;
  if (!state || !name || name === 'MainPage' || !isPage(name)) return state;
  return { index: 1, routes: [{ name: 'MainPage' }, ...state.routes] };
}
