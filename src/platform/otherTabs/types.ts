type Id = string | number;

/** The browser's other tabs of the app, which share what the device keeps. Phones have none. */
export interface OtherTabs {
  /** Tells them who is signed in by now: nobody after a logout. */
  tellMember(id?: Id): void;
  onMember(run: (id?: Id) => void): void;
}
