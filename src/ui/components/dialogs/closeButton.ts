import { quiet } from '../buttons/looks';
import type { DialogButton } from './DialogFrame';

/** The way out of a dialog that changes nothing. */
export const closeButton = (title: string): DialogButton => ({
  title,
  ...quiet,
  onPress: (close) => close(),
});
