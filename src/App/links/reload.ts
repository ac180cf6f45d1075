import { Platform } from 'react-native';

import type { Kept } from '@/platform/links/types';
import {
  forgetWritten,
  isLeaving,
  lastChoices,
  lastWritten,
  type RouteName,
} from '@/platform/navigation';
import { LoginUserIDState, SignupDataState } from '@/state/atoms/session';
import { signupPages } from '@/state/session/signupPages';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

import { standsByItself, stateOfLink } from './links';
import { rowOf } from '../routes';

interface Page {
  name: string;
  key?: string;
  params?: object;
  state?: Stack;
}
interface Stack {
  index?: number;
  routes: Page[];
  /** Who has written on the pages. */
  member?: Id;
}

const main: Page = { name: 'MainPage' };

const isSheet = ({ name }: Page) => rowOf(name).group === 'modal';
const isSignup = ({ name }: Page) => signupPages.includes(name as RouteName);

/** On phones pages are kept for as long as the camera is open, and no longer. */
const comesBack = ({ name }: Page) => Platform.OS !== 'web' && !!rowOf(name).takesPhotos;

const outlives = (page: Page) =>
  !isLeaving(page.key ?? '') && (isSignup(page) || standsByItself(page.name) || comesBack(page));

type Entries = [string, unknown][];
const isPlain = (value: unknown) => typeof value !== 'object' && typeof value !== 'function';

/** The academy server calls it otherwise. */
const NAME = /^id$|^key$|Key$|^(job_offer|academy)_id$/;

/** Records are named by an id. Deals are named by a key, and so is the one that an offer is shown with. */
const namesOf = (record: object): Entries =>
  Object.entries(record).flatMap(([member, value]): Entries => {
    if (isPlain(value)) return NAME.test(member) ? [[member, value]] : [];
    return value?.key === undefined ? [] : [[member, Object.fromEntries(namesOf(value))]];
  });

/** Of what pages hand to each other the browser keeps plain values and the names of records. */
const paramsToKeep = ({ name, params = {} }: Page) =>
  Object.fromEntries(
    Object.entries(params).flatMap(([param, value]): Entries => {
      if (rowOf(name).news?.includes(param)) return [];
      if (isPlain(value)) return [[param, value]];
      const names = namesOf(value ?? {});
      return names.length ? [[param, Object.fromEntries(names)]] : [];
    }),
  );

function kept(page: Page): Page {
  const { name, state } = page;
  if (name === main.name) {
    const tab = state?.routes[state.index ?? 0];
    if (!tab) return { name };
    // A search is a page of its own within its tab, and begins with the tab's params.
    const choices = lastChoices(tab.state?.routes[0] ?? tab);
    return {
      name,
      state: { routes: [{ name: tab.name, ...(choices && { params: { choices } }) }] },
    };
  }
  // What a signup has asked so far is stored nowhere else.
  const answers = name.startsWith('Signup') && { answers: store.get(SignupDataState) };
  return {
    name,
    params: {
      ...(comesBack(page) ? page.params : paramsToKeep(page)),
      ...answers,
      choices: lastChoices(page),
      written: lastWritten(page),
    },
  };
}

const standsAlone = (page: Page) => page.name === main.name || isSignup(page) || isSheet(page);

/** The pages that a reload shows again. */
export function pagesToKeep({ index = 0, routes: open }: Stack): Stack {
  const pages = open
    .slice(0, index + 1)
    .filter(outlives)
    .map(kept);
  const shown = pages.length && standsAlone(pages[0]) ? pages : [main, ...pages];
  return { index: shown.length - 1, routes: shown, member: store.get(LoginUserIDState) };
}

/** Another tab may have signed in somebody else since. */
function keepFor(member: Id | undefined) {
  const check = () => {
    const id = store.get(LoginUserIDState);
    if (id !== undefined && !sameId(id, member)) forgetWritten();
  };
  check();
  store.sub(LoginUserIDState, check);
}

/** After a reload the browser's arrow knows addresses only. It closes the page on top. */
function stateBeneath({ index = 0, routes: open }: Stack): Stack {
  const pages = open.slice(0, Math.max(index, 1));
  return { index: pages.length - 1, routes: pages };
}

/** What the browser's arrows have left since the reload, by its place in the history. */
const left = new Map<string, Stack>();
let here: string | undefined;

interface Return {
  path: string;
  /** The browser's mark of its place in the history. */
  place: string;
  /** What a reload has kept. */
  kept?: Kept<Stack>;
  /** What is open while the browser's arrow is pressed. */
  open?: Stack;
}

/**
 * The stack where the browser returns to a page of this visit. Unlike one that a link opens, the
 * page had others beneath it, and keeps the main page as its way out.
 */
export function stateOfReturn({ path, place, kept, open }: Return): Stack | undefined {
  if (open && here && here !== place) left.set(here, { index: open.index, routes: open.routes });
  here = place;
  if (kept) {
    keepFor(kept.pages.member);
    // The place of a page that the reload has closed shows the same.
    left.set(kept.place, kept.pages);
  }
  const known = kept?.pages ?? left.get(place);
  if (known) return known;
  const state = stateOfLink(path);
  if (open && state?.routes[0].name !== main.name) return stateBeneath(open);
  return state && pagesToKeep(state);
}
