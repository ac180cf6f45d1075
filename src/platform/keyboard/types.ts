import type { GestureResponderEvent } from 'react-native';

export interface KeyboardAbility {
  /** Puts away the keyboard of a page that something opens over: a phone would keep it on top. */
  makeWay(): void;
  /** Closes the keyboard when the touch begins anywhere but on a text field. */
  closeOnTouch(event: GestureResponderEvent): void;
  /** Runs each time the keyboard has closed, until the returned function is called. */
  onClosed(run: () => void): () => void;
  /** Where it begins, from the top of the screen, while it covers the lower part. */
  useTop(): number | undefined;
  /** Whether the window makes no room for the keyboard, so that pages must. */
  coversPage: boolean;
}
