import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';

type AnyParams = Record<string, unknown>;
type Params = ReactNavigation.RootParamList;
export type RouteName = keyof Params & string;

type ParamsArgument<Name extends RouteName> = undefined extends Params[Name]
  ? [params?: Params[Name]]
  : [params: Params[Name]];

/** What a screen can do with the stack. Openers take it as their first argument. */
export interface AppNavigation {
  /** The route that this navigation belongs to. */
  readonly key?: string;
  /**
   * Returns to the open route of that name with the new params, or opens it on top. A sheet or a
   * dialog always opens on top, once for a button that is pressed twice.
   */
  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Opens the route on top, also when one of that name is open already. */
  push<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Puts another route in the place of this one; does nothing once this one is gone. */
  replace<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Closes the route that this navigation belongs to, and nothing once that is gone. */
  goBack(): void;
  /**
   * Closes the route after `answer` has run. What `answer` opens stays, also another such route.
   */
  answerAndClose(answer: () => void): void;
  canGoBack(): boolean;
  /** Leaves this route alone in the stack. */
  resetTo<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** A route that decides by `onGoBack` whether it closes can't be swiped away meanwhile. */
  setOptions(options: object): void;
  isFocused(): boolean;
  addListener(
    event: 'focus' | 'blur' | 'transitionEnd' | 'beforeRemove',
    run: (event: { preventDefault(): void }) => void,
  ): () => void;
}

export const navigationRef = createNavigationContainerRef<Params>();

export const pageInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

type AnyState = NavigationState | PartialState<NavigationState>;
type Step = { state: AnyState; index: number };

/** The way down to a route: the navigators that hold it, each with the index of its route. */
function stepsTo(key: string, state: AnyState | undefined): Step[] | undefined {
  if (!state) return undefined;
  for (const [index, route] of state.routes.entries()) {
    if (route.key === key) return [{ state, index }];
    const below = stepsTo(key, route.state);
    if (below) return [{ state, index }, ...below];
  }
  return undefined;
}

export const isRouteOpen = (key: string) =>
  navigationRef.isReady() && !!stepsTo(key, navigationRef.getRootState());

/** The stack that holds a route, with the route's place in it; nothing once the route is gone. */
const placeInStack = (key: string, isPlace = (_: Step) => true): Step | undefined =>
  navigationRef.isReady()
    ? stepsTo(key, navigationRef.getRootState())?.findLast(
        (step) => step.state.type === 'stack' && isPlace(step),
      )
    : undefined;

/** The stack as it was last drawn: what has been opened since isn't on the screen yet. */
let drawn: AnyState | undefined;
/** Whether its uppermost page is presented over the others, as sheets are, and not pushed. */
let isPresented = false;

/** What closes or replaces a page, once nothing presented lies over it any more. */
const leaving = new Map<string, () => void>();

/** Whether a page is as good as closed, though it still stands beneath a sheet. */
export const isLeaving = (key: string) => leaving.has(key);

const isAbout = (route: { params?: object }, page: string) =>
  (route.params as { page?: string } | undefined)?.page === page;

/** What lies over a page in its stack, from the top. */
function routesOver(key: string) {
  const place = placeInStack(key, ({ index }) => index > 0) ?? placeInStack(key);
  return place ? place.state.routes.slice(place.index + 1).reverse() : [];
}

const isCovered = (page: string) =>
  isPresented &&
  routesOver(page).some(({ key = '', ...route }) => !isAbout(route, page) && stepsTo(key, drawn));

/** Lets the pages go that nothing covers any more, each with the questions about it. */
function letGo() {
  const [page, change] = [...leaving].find(([key]) => !isCovered(key)) ?? [];
  if (!page) return;
  for (const route of routesOver(page)) if (isAbout(route, page)) closeNow(route.key!);
  change!();
  leaving.delete(page);
  letGo();
}

/**
 * Beneath a sheet that is open phones bear no change: Android ends the app, and iOS closes the sheet.
 * So a page that closes there, or is replaced, stays until the sheet is gone, and goes in the same
 * step.
 */
function onceUncovered(key: string, change: () => void) {
  if (!isRouteOpen(key) || leaving.has(key)) return;
  leaving.set(key, change);
  letGo();
}

for (const event of ['ready', 'state'] as const) {
  navigationRef.addListener(event, () => {
    if (!navigationRef.isReady()) return;
    drawn = navigationRef.getRootState();
    const options: { presentation?: string } = navigationRef.getCurrentOptions() ?? {};
    isPresented = !!options.presentation;
    letGo();
  });
}

/**
 * A page that is leaving can't be returned to. It goes at once, with what lies over it, and opens
 * anew.
 */
export function makeRoomFor(name: string) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const page = state?.routes.findLast((route) => route.name === name);
  if (!state || !page || !leaving.has(page.key)) return;
  for (const route of routesOver(page.key)) closeNow(route.key!);
  letGo();
}

/** A page that a link opened has nothing beneath it: closed, it leads to the main page. */
function closeLowest(key: string) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state || !stepsTo(key, state) || state.routes[0].name === 'MainPage') return;
  const routes = [{ name: 'MainPage' }, ...state.routes.slice(1)];
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, routes } as NavigationState),
    target: state.key,
  });
}

/**
 * Closes that very route, and leaves what lies above it. Closings often come late or twice, so a
 * route that is gone already leaves the stack as it is.
 */
export const closeRoute = (key: string) => onceUncovered(key, () => closeNow(key));

function closeNow(key: string) {
  const place = placeInStack(key, ({ index }) => index > 0);
  if (!place) return closeLowest(key);
  const { state, index } = place;
  const routes = state.routes.filter((route) => route.key !== state.routes[index].key);
  navigationRef.dispatch({
    ...(index === routes.length
      ? StackActions.pop()
      : CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState)),
    target: state.key,
  });
}

function replaceRoute(key: string, name: string, params: AnyParams | undefined) {
  const place = placeInStack(key);
  if (!place) return;
  const { state, index } = place;
  navigationRef.dispatch({
    ...StackActions.replace(name, params),
    source: state.routes[index].key,
    target: state.key,
  });
}

/**
 * A sheet that a link opened as the only screen gets a page to close onto. Phones can't lay one
 * beneath it, so the sheet opens anew above that page.
 */
export function layMainPageBeneath() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state || navigationRef.canGoBack()) return;
  const open = state.routes.map(({ name, params }) => ({ name, params }));
  navigationRef.dispatch(
    CommonActions.reset({ index: 1, routes: [{ name: 'MainPage' }, ...open] }),
  );
}

type Navigator = Pick<NavigationProp<AnyParams>, 'dispatch' | 'canGoBack' | 'isFocused'> & {
  setOptions?: (options: object) => void;
  addListener?: (event: never, run: (event: never) => void) => () => void;
};

/** A tab, told by its name, is reached through the main page, which returns to the front with it. */
const targetOf = (name: string, params: object | undefined): [string, object | undefined] =>
  name.endsWith('Tab') ? ['MainPage', { screen: name, params }] : [name, params];

/** The name of the route that hands over its answer right now, and closes next. */
let answering: string | undefined;

const isOnTop = (name: string) =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name;

/** By their names, sheets and dialogs can be told from pages. */
const opensAnew = (name: string) =>
  name === answering || (name.endsWith('Modal') && !isOnTop(name));

function createAppNavigation(
  navigator: Navigator,
  { key, name: ownName }: { key?: string; name?: string } = {},
): AppNavigation {
  const goBack = () => (key ? closeRoute(key) : navigator.dispatch(CommonActions.goBack()));
  return {
    key,
    navigate(name, ...[params]) {
      if (opensAnew(name)) return navigator.dispatch(StackActions.push(name, params));
      makeRoomFor(name);
      navigator.dispatch(CommonActions.navigate(...targetOf(name, params), { pop: true }));
    },
    push: (name, ...[params]) => navigator.dispatch(StackActions.push(name, params)),
    replace: (name, ...[params]) =>
      key
        ? onceUncovered(key, () => replaceRoute(key, name, params as AnyParams))
        : navigator.dispatch(StackActions.replace(name, params as AnyParams)),
    goBack,
    answerAndClose(answer) {
      answering = ownName;
      try {
        answer();
      } finally {
        answering = undefined;
      }
      goBack();
    },
    canGoBack: () => navigator.canGoBack(),
    resetTo: (name, ...[params]) =>
      navigationRef.dispatch(
        CommonActions.reset({ index: 0, routes: [{ name, params: params as AnyParams }] }),
      ),
    setOptions: (options) =>
      navigator.setOptions?.(
        'onGoBack' in options
          ? { gestureEnabled: options.onGoBack ? false : undefined, ...options }
          : options,
      ),
    isFocused: () => navigator.isFocused(),
    addListener: (event, run) => navigator.addListener?.(event as never, run) ?? (() => {}),
  };
}

/** For code that belongs to no screen, such as the session. */
export const rootNavigation = createAppNavigation({
  dispatch: (action) => {
    if (navigationRef.isReady()) navigationRef.dispatch(action as never);
  },
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  isFocused: () => true,
} as Navigator);

export function useAppNavigation(): AppNavigation {
  const navigator = useContext(NavigationContext) as Navigator | undefined;
  const { key, name } = useContext(NavigationRouteContext) ?? {};
  return useMemo(
    () => (navigator ? createAppNavigation(navigator, { key, name }) : rootNavigation),
    [navigator, key, name],
  );
}

/**
 * The params of the screen that asks. A link can open any screen, with texts or nothing where
 * records and callbacks are expected, so every member may be missing. Records from a server bring
 * `null` for what is missing, which defaults would let through.
 */
export function useScreenParams<Name extends RouteName>(): Partial<NonNullable<Params[Name]>> {
  const params = useContext(NavigationRouteContext)?.params;
  return useMemo(
    () => Object.fromEntries(Object.entries(params ?? {}).filter(([, value]) => value !== null)),
    [params],
  ) as Partial<NonNullable<Params[Name]>>;
}

const isId = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The page that asks, and the ids of the records that it was opened for. */
export function usePageIdentity() {
  const { key, params } = useContext(NavigationRouteContext) ?? {};
  return useMemo(() => {
    const records = Object.entries(params ?? {}).flatMap(([name, value]) => {
      const id = isId(value) ? /(id|key)$/i.test(name) && value : (value?.id ?? value?.key);
      return isId(id) ? [`${name} ${id}`] : [];
    });
    return { key, records: records.sort() };
  }, [key, params]);
}
