/**
 * standard: a page with a back arrow; single: a page with a close cross; forced: a page without a
 * way back; modal: a dialog or sheet over the page beneath.
 */
export type RouteGroup = 'standard' | 'single' | 'forced' | 'modal';

/**
 * none: no header; single: a close cross instead of the back arrow; both: the two together; noBack:
 * the header without a way back; hidden: draws nothing, but passes the Android back key through
 * `onGoBack`.
 */
export type RouteHeader = 'none' | 'single' | 'both' | 'noBack' | 'hidden';

export interface RouteOptions {
  title?: string;
  header?: RouteHeader;
  /** Only the app itself opens the screen: a link to it is as good as none, and so is a reload. */
  closedToLinks?: boolean;
  /**
   * The screen lives by what its opener has handed over, so a reload of the browser closes it. This
   * holds for each sheet that doesn't say false.
   */
  needsOpener?: boolean;
  /**
   * Android may end the app behind the camera that this screen opens. It then comes back all the
   * same, with all that its opener has handed over but the callbacks.
   */
  takesPhotos?: boolean;
  /** Params by which the page does something once: a reload of the browser brings no news. */
  news?: readonly string[];
  /** For a page with a stack of its own: its first screen, and the routes that open inside it. */
  inner?: { first: string; steps: readonly string[] };
}

export interface RouteRow<Params = unknown> extends RouteOptions {
  group: RouteGroup;
  /** The file whose default export is the screen, imported when it first opens. */
  load: () => Promise<object> | object;
  /** Carries the type of the params; never set. */
  params?: Params;
  /** By it two such pages can lie on one another; without it a route is open once. */
  getId?(route: { params?: Params }): string | undefined;
}

type Load = () => Promise<object> | object;
type Options<Params> = RouteOptions &
  Pick<RouteRow<Params>, 'getId'> & { news?: readonly (keyof NonNullable<Params>)[] };

type Plain = string | number | boolean | null | undefined;
type Callback = (...args: never[]) => unknown;
type IsNever<Type> = [Type] extends [never] ? true : false;
type Members<Params> = Params[keyof Params];
type RequiredCallbacks<Params> = Members<{
  [Name in keyof Params]-?: Params[Name] extends Callback ? Name : never;
}>;

/** A page that is handed records or callbacks says whether it can do without them. */
type Origin<Params> =
  IsNever<Exclude<Members<Params>, Plain>> extends true
    ? unknown
    : | { closedToLinks: true }
      | { needsOpener: IsNever<RequiredCallbacks<Params>> extends true ? boolean : true };
type PageOptions<Params> = Options<Params> & Origin<NonNullable<Params>>;

/** One screen: `screen<MyParams>('standard', () => import('./MyPage'))`. */
export function screen<Params = undefined>(
  group: 'modal' | 'a page that says `needsOpener`',
  load: Load,
  options?: Options<Params>,
): RouteRow<Params>;
export function screen<Params = undefined>(
  group: Exclude<RouteGroup, 'modal'>,
  load: Load,
  ...options: object extends PageOptions<Params>
    ? [options?: PageOptions<Params>]
    : [options: PageOptions<Params>]
): RouteRow<Params>;
export function screen(group: string, load: Load, options?: object): RouteRow {
  return { group: group as RouteGroup, load, ...options };
}

export type RouteParams<Rows> = {
  [Name in keyof Rows]: Rows[Name] extends RouteRow<infer Params> ? Params : never;
};
