import type { ViewInstance } from 'react-native';

/**
 * Brings keyboard and screen reader to a view that has just opened over the page. What it returns
 * takes them back to where they were, once the view is gone.
 */
export type FocusOn = (view: ViewInstance | null) => (() => void) | void;
