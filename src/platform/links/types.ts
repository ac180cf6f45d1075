/** The pages that a reload shows again. */
interface Pages {
  routes: { name: string }[];
}

export interface Kept<Shown extends Pages> {
  pages: Shown;
  /** Where the browser stood when it left the page. */
  place: string;
}

export interface Links {
  /** Hands an address to the system, or the app's own links to the app; true when one took it. */
  openUrl(url: string): Promise<boolean>;
  canOpenUrl(url: string): Promise<boolean>;
  /**
   * Opens the app that a page of a bank or of the identity check names, by that app's own address or
   * Android's "intent:" form of it, or else the app's page in the store. Where the apps are known,
   * `schemes` lists theirs, and no other opens.
   */
  openOtherApp(url: string, schemes?: readonly string[]): Promise<boolean>;
  /** The link that launched the app. */
  getLaunchUrl(): Promise<string | null | undefined>;
  /** Marks the page of this visit to which the browser returns, as after a reload; a link has none. */
  placeInHistory(): string | undefined;
  /**
   * Calls `read` as the browser leaves the page, or as the camera comes before the app. A reload, or
   * a start after the phone has ended the app, finds the answer in `takeKept`.
   */
  keepOverReload(read: () => Pages | undefined): void;
  /**
   * Before the first screen: a page that the reload closes has a place of its own in the browser's
   * history, from where its arrow would lead to the page that is shown already.
   */
  leaveClosedPage(): Promise<void>;
  /**
   * Whenever a page has closed: the stack can't return to places from before a reload, and shows
   * the page beneath in the place of the closed one.
   */
  followClosing(): void;
  /** Once taken, it is nowhere but in memory. */
  takeKept<Shown extends Pages>(): Kept<Shown> | undefined;
  /** Tells the app's own links that arrive while it runs. */
  addLinkListener(listener: (url: string) => void): () => void;
}
