import type { ViewInstance } from 'react-native';

/** Brings keyboard and screen reader to a view that has just opened over the page. */
export type FocusOn = (view: ViewInstance | null) => void;
