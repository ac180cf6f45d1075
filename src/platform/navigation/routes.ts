/**
 * standard: a page with a back arrow; single: a page with a close cross; forced: a page without a
 * way back; modal: a dialog or sheet over the page beneath.
 */
export type RouteGroup = 'standard' | 'single' | 'forced' | 'modal';

/**
 * none: no header; single: a close cross instead of the back arrow; noBack: the header without a
 * way back; hidden: draws nothing, but passes the Android back key through `onGoBack`.
 */
export type RouteHeader = 'none' | 'single' | 'noBack' | 'hidden';

export interface RouteOptions {
  title?: string;
  header?: RouteHeader;
  /** Screens that only the app itself may open: a link to them is as good as none. */
  closedToLinks?: boolean;
  /** For a page with a stack of its own: its first screen, and the routes that open inside it. */
  inner?: { first: string; steps: readonly string[] };
}

export interface RouteRow<Params = unknown> extends RouteOptions {
  group: RouteGroup;
  /** The file whose default export is the screen, imported when it first opens. */
  load?: () => Promise<object> | object;
  /** Carries the type of the params; never set. */
  params?: Params;
  /** By it two such pages can lie on one another; without it a route is open once. */
  getId?(route: { params?: Params }): string | undefined;
}

/** One screen: `screen<MyParams>('standard', () => import('./MyPage'))`. */
export const screen = <Params = undefined>(
  group: RouteGroup,
  load: () => Promise<object> | object,
  options?: RouteOptions & Pick<RouteRow<Params>, 'getId'>,
): RouteRow<Params> => ({ group, load, ...options });

export type RouteParams<Rows> = {
  [Name in keyof Rows]: Rows[Name] extends RouteRow<infer Params> ? Params : never;
};
