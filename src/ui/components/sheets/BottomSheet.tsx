import { type ComponentType, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { Color } from '@/theme';

import { useIsCramped } from '../layout/useIsCramped';
import type { ToastPosition } from '../toast/Toast';
import type { PageToast } from '../toast/usePageToast';
import { SheetCard, SheetFrame, useRoomBelow } from './SheetFrame';
import { SheetDescription, SheetHeading } from './SheetHeading';

export interface BottomSheetProps {
  /** Without a title there is no back arrow and no close cross either. */
  title?: ReactNode;
  description?: string;
  /** Fixed height of the body, as far as the screen has room for it. */
  bodyHeight?: number;
  /** Greatest height of the sheet and the dimmed area above it that closes it. */
  modalHeight?: number;
  /** False: no back arrow, and a tap outside does not close the sheet. */
  backButtonEnabled?: boolean;
  /** A tap outside closes the sheet, whatever `backButtonEnabled` says. */
  canClose?: boolean;
  closeBtnEnable?: boolean;
  /** Runs after a tap outside has closed the sheet, and after no other way of closing. */
  afterCloseAction?: () => void;
  bgColor?: string;
  toast?: PageToast;
  toastPosition?: ToastPosition;
  /** The card. */
  style?: StyleProp<ViewStyle>;
  /** The body. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Props extends BottomSheetProps {
  /** The view that holds the children. */
  body?: ComponentType<{ style: StyleProp<ViewStyle>; children?: ReactNode }>;
  /** Stands below the body. */
  footer?: ReactNode;
}

const TITLE_HEIGHT = 74;

/**
 * The whole content of a sheet's screen. Where the screen is too low for a body of natural height,
 * whatever can shrink in it does, a `ScrollView` for one, and the buttons at its end stay visible.
 */
export function BottomSheet({
  title,
  description,
  bodyHeight,
  modalHeight,
  backButtonEnabled = true,
  canClose = false,
  closeBtnEnable = false,
  afterCloseAction,
  bgColor = Color.White,
  toast,
  toastPosition,
  style,
  contentContainerStyle,
  children,
  body: Body = View,
  footer,
}: Props) {
  const navigation = useAppNavigation();
  const window = useScreenSize();
  const bottom = useRoomBelow();
  const isCramped = useIsCramped();
  const [room, setRoom] = useState(window.height - 100);
  const greatest = room - (title ? TITLE_HEIGHT : 0);

  const closeFromOutside = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    afterCloseAction?.();
  };

  return (
    <SheetFrame toast={toast} toastPosition={toastPosition}>
      <View
        style={[styles.area, modalHeight ? { maxHeight: modalHeight + bottom } : undefined]}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height - bottom - 48)}
      >
        <Pressable
          testID="sheet-outside"
          aria-hidden
          tabIndex={-1}
          hitSlop={15}
          style={StyleSheet.absoluteFill}
          onPress={backButtonEnabled || canClose ? closeFromOutside : undefined}
        />
        <SheetCard style={[style, { backgroundColor: bgColor }]}>
          {!!title && (
            <SheetHeading
              title={title}
              onBack={backButtonEnabled ? navigation.goBack : undefined}
              onClose={closeBtnEnable ? navigation.goBack : undefined}
            />
          )}
          {!isCramped && <SheetDescription>{description}</SheetDescription>}
          <Body
            style={[
              styles.body,
              !bodyHeight && styles.natural,
              contentContainerStyle,
              !!bodyHeight && { marginTop: 24, height: Math.min(bodyHeight, greatest) },
            ]}
          >
            {children}
          </Body>
          {footer}
          <View style={{ height: bottom }} />
        </SheetCard>
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  body: { flexShrink: 1, overflow: 'hidden' },
  natural: { justifyContent: 'flex-end' },
});
