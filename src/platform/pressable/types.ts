import type { FunctionComponent, Ref } from 'react';
import type { PressableProps, ViewInstance } from 'react-native';

export type PressableView = FunctionComponent<
  Omit<PressableProps, 'ref'> & {
    ref?: Ref<ViewInstance>;
    /** A press leaves the focus where it is, as it does on phones. */
    keepsFocus?: boolean;
  }
>;

/** What a text with an `onPress` needs besides, so that the keyboard reaches it. */
export type PressableText = object;
