import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ScrollView } from '../native';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

export { FullSizeBottomSheet } from './FullSizeBottomSheet';

interface Props extends BottomSheetProps {
  /** Stands under the scrolling body and stays in place. */
  bottomButton?: ReactNode;
}

/** A sheet with a long body. `contentContainerStyle` is that of the scroll view itself. */
export const ScrollBottomSheet = ({ bottomButton, ...props }: Props) => (
  <BottomSheet {...props} body={ScrollingBody} footer={bottomButton} />
);

interface BodyProps {
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// A scroll view refuses to place its content by its own style.
const ScrollingBody = ({ style, children }: BodyProps) => (
  <ScrollView
    style={[{ flexGrow: 0 }, style, { justifyContent: undefined, overflow: undefined }]}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
