/** The browser's other tabs of the app, which share what the device keeps. Phones have none. */
export interface OtherTabs {
  /** Tells them that the member has signed out. */
  tellLogout(): void;
  onLogout(run: () => void): void;
}
