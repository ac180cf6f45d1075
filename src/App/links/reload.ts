import type { NavigationState } from '@react-navigation/native';

import type { RouteName } from '@/platform/navigation';
import { SignupDataState } from '@/state/atoms';
import { signupPages } from '@/state/session/signupPages';
import { store } from '@/state/store';
import { componentRoutes } from '@/ui/components/routes';
import { authenticationGuestRoutes } from '@/ui/pages/Authentication/routes';
import { dealGuestRoutes } from '@/ui/pages/Deals/routes';
import { introductionFormRoutes } from '@/ui/pages/IntroductionForms/routes';
import { lessonOfferRoutes } from '@/ui/pages/LessonOffers/routes';
import { pickerRoutes } from '@/ui/pages/Pickers/routes';
import { reviewRoutes } from '@/ui/pages/Reviews/routes';
import { paymentGuestRoutes } from '@/ui/pages/SafePayment/routes';
import { schoolRoutes } from '@/ui/pages/Schools/routes';
import { tutorFilterRoutes } from '@/ui/pages/TutorSearch/routes';
import { writingGuideRoutes } from '@/ui/pages/WritingGuides/routes';

import { stateOfLink } from './links';
import { routes } from '../routes';

interface Page {
  name: string;
  params?: object;
}

/** These live by what the page beneath them has handed over, and that is gone after a reload. */
const guests = {
  ...componentRoutes,
  ...pickerRoutes,
  ...schoolRoutes,
  ...writingGuideRoutes,
  ...introductionFormRoutes,
  ...lessonOfferRoutes,
  ...reviewRoutes,
  ...tutorFilterRoutes,
  ...dealGuestRoutes,
  ...paymentGuestRoutes,
  ...authenticationGuestRoutes,
};

const isGuest = ({ name }: Page) => Object.hasOwn(guests, name);
const isSignup = ({ name }: Page) => signupPages.includes(name as RouteName);

function isPage(name: string) {
  const { group, closedToLinks } = routes[name as keyof typeof routes];
  return (group === 'standard' || group === 'single') && !closedToLinks;
}
const isAboveMain = (page: Page) => page.name !== 'MainPage' && isPage(page.name) && !isGuest(page);

/** Their params tell them to open something once: a reload brings no news. */
const messengers = ['MainPage', 'LoginByPhonePage', 'MyLessonRequestListPage'];

const isId = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** Of what pages hand to each other the browser keeps which records they show, and nothing else. */
const idsOf = (params: object) =>
  Object.fromEntries(
    Object.entries(params).flatMap(([key, value]): [string, unknown][] => {
      if (isId(value)) return /I[dD]$/.test(key) ? [[key, value]] : [];
      return isId(value?.id) ? [[key, { id: value.id }]] : [];
    }),
  );

/** What a signup has asked so far is stored nowhere else. */
const answersOf = (name: string, params: object) => ({
  ...Object.fromEntries(Object.entries(params).filter(([, value]) => typeof value !== 'object')),
  ...(name.startsWith('Signup') && { answers: store.get(SignupDataState) }),
});

function kept({ name, params = {} }: Page): Page {
  if (messengers.includes(name)) return { name };
  return { name, params: isSignup({ name }) ? answersOf(name, params) : idsOf(params) };
}

/** The pages that a reload shows again, without the sheets and guests above them. */
export function pagesToKeep(state: NavigationState | undefined): Page[] | undefined {
  const open = (state?.routes ?? [])
    .slice(0, (state?.index ?? 0) + 1)
    .filter(({ name }) => routes[name as keyof typeof routes].group !== 'modal');
  const pages = open.slice(0, open.findLastIndex((page) => !isGuest(page)) + 1);
  const top = pages.at(-1);
  if (top && isSignup(top)) return pages.map(kept);
  if (top && isAboveMain(top)) {
    return [{ name: 'MainPage' }, ...pages.filter(isAboveMain).map(kept)];
  }
  // The browser's address would lead to the guest.
  return top === open.at(-1) ? undefined : [{ name: 'MainPage' }];
}

/** After a reload the browser's arrow knows addresses only. It closes the page on top. */
function stateBeneath({ index, routes: open }: NavigationState) {
  const pages = open
    .slice(0, Math.max(index, 1))
    .map(({ key, name, params }) => ({ key, name, params }));
  return { index: pages.length - 1, routes: pages };
}

/**
 * The stack where the browser returns to a page of this visit. Unlike one that a link opens, the
 * page had others beneath it, and keeps the main page as its way out.
 */
export function stateOfReturn(
  path: string,
  pages?: Page[],
  open?: NavigationState,
): ReturnType<typeof stateOfLink> {
  if (pages) return { index: pages.length - 1, routes: pages };
  const state = stateOfLink(path);
  const name = state?.routes[0].name;
  if (name === 'MainPage') return state;
  if (open) return stateBeneath(open);
  if (!state || !name || !isPage(name)) return state;
  return { index: 1, routes: [{ name: 'MainPage' }, ...state.routes] };
}
