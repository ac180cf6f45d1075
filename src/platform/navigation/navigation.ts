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
  /** Returns to the open route of that name with the new params, or opens it on top. */
  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Opens the route on top, also when one of that name is open already. */
  push<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Puts another route in the place of this one. */
  replace<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Closes the route that this navigation belongs to, and nothing once that is gone. */
  goBack(): void;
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

/**
 * Closes that very route with all that lies above it. Closings often come late or twice, so
 * a route that is gone already, or has nothing beneath it, leaves the stack as it is.
 */
function closeRoute(key: string) {
  if (!navigationRef.isReady()) return;
  const step = stepsTo(key, navigationRef.getRootState())?.findLast(
    ({ state, index }) => state.type === 'stack' && index > 0,
  );
  if (!step) return;
  const { state, index } = step;
  navigationRef.dispatch({
    ...StackActions.pop(state.routes.length - index),
    target: state.key,
  });
}

/** A sheet that a link opened as the only screen gets a page to close onto. */
export function layMainPageBeneath() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state || navigationRef.canGoBack()) return;
  const open = state.routes.map(({ key, name, params }) => ({ key, name, params }));
  navigationRef.dispatch(
    CommonActions.reset({ index: 1, routes: [{ name: 'MainPage' }, ...open] }),
  );
}

type Navigator = Pick<NavigationProp<AnyParams>, 'dispatch' | 'canGoBack' | 'isFocused'> & {
  setOptions?: (options: object) => void;
  addListener?: (event: never, run: (event: never) => void) => () => void;
};

const MAIN_TABS: readonly string[] = ['HomeTab', 'ChatTab', 'LessonTab', 'CommunityTab', 'MenuTab'];

/** A tab is reached through the main page, which returns to the front with it. */
const targetOf = (name: string, params: object | undefined): [string, object | undefined] =>
  MAIN_TABS.includes(name) ? ['MainPage', { screen: name, params }] : [name, params];

function createAppNavigation(navigator: Navigator, key: string | undefined): AppNavigation {
  const source = key ? { source: key } : {};
  return {
    navigate: (name, ...[params]) =>
      navigator.dispatch(CommonActions.navigate(...targetOf(name, params), { pop: true })),
    push: (name, ...[params]) => navigator.dispatch(StackActions.push(name, params)),
    replace: (name, ...[params]) =>
      navigator.dispatch({ ...StackActions.replace(name, params as AnyParams), ...source }),
    goBack: () => (key ? closeRoute(key) : navigator.dispatch(CommonActions.goBack())),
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
export const rootNavigation = createAppNavigation(
  {
    dispatch: (action) => {
      if (navigationRef.isReady()) navigationRef.dispatch(action as never);
    },
    canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
    isFocused: () => true,
  } as Navigator,
  undefined,
);

export function useAppNavigation(): AppNavigation {
  const navigator = useContext(NavigationContext) as Navigator | undefined;
  const key = useContext(NavigationRouteContext)?.key;
  return useMemo(
    () => (navigator ? createAppNavigation(navigator, key) : rootNavigation),
    [navigator, key],
  );
}

/**
 * The params of the screen that asks. A link can open any screen, with texts or nothing where
 * records and callbacks are expected, so every member may be missing.
 */
export function useScreenParams<Name extends RouteName>(): Partial<NonNullable<Params[Name]>> {
  const route = useContext(NavigationRouteContext);
  return (route?.params ?? {}) as Partial<NonNullable<Params[Name]>>;
}
