/*
 * Shows the picture whole; `fit` comes last, so props can't change it.
 */
import { Picture } from '../picture';
import type { PaperView } from './types';

export const Paper = ((props) => (
  <Picture {...props} fit="contain" />
)) satisfies PaperView as PaperView;
