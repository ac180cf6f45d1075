import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ScrollView } from '../native';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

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

function ScrollingBody({ style, children }: BodyProps) {
  // A scroll view does not take these in its own style.
  const { justifyContent, overflow, ...own }: ViewStyle = StyleSheet.flatten(style) ?? {};
  return <ScrollView style={[styles.body, own]}>{children}</ScrollView>;
}

const styles = StyleSheet.create({ body: { flexGrow: 0 } });
