import type { FunctionComponent, Ref } from 'react';
import type { PressableProps, ViewInstance } from 'react-native';

export type PressableView = FunctionComponent<
  Omit<PressableProps, 'ref'> & { ref?: Ref<ViewInstance> }
>;
