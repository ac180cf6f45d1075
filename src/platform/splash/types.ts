/** The picture that covers the app from its launch until the update gate lets it go. */
export interface Splash {
  keep(): void;
  hide(): void;
}
