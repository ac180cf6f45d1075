import type { FunctionComponent, Ref } from 'react';
import type { PressableProps, TextProps, ViewInstance } from 'react-native';

export type PressableView = FunctionComponent<
  Omit<PressableProps, 'ref'> & {
    ref?: Ref<ViewInstance>;
    /** A press leaves the focus where it is, as it does on phones. */
    keepsFocus?: boolean;
  }
>;

/** A text with an `onPress`. */
export type PressableTextView = FunctionComponent<TextProps>;
