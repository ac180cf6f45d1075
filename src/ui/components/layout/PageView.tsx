import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { keyboard } from '@/platform/keyboard';
import { useAppNavigation } from '@/platform/navigation';
import { Color, ThemeDefaults } from '@/theme';

import type { ToastPosition } from '../toast/Toast';
import type { PageToast } from '../toast/usePageToast';
import { useToast } from '../toast/useToast';
import { AboveKeyboard, type AboveKeyboardProps } from './AboveKeyboard';
import { Column } from './Column';
import { useRestWhileWriting } from './useRestWhileWriting';

export interface PageViewProps {
  /** Header title, set on the route once. */
  title?: string;
  /** Header on or off, set on the route once. */
  headerShown?: boolean;
  /** Overrides `headerShown` where room is made for the keyboard. */
  headerEnabled?: boolean;
  /** Keeps the body above the keyboard on iOS. */
  withKeyboard?: boolean;
  keyboardBehavior?: AboveKeyboardProps['behavior'];
  /** A touch outside text fields closes the keyboard. */
  keyboardAutoDismiss?: boolean;
  toast?: PageToast;
  toastPosition?: ToastPosition;
  /** Its last rows stand on grey, and so does the system's bar below them. */
  isGrey?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

type Navigator = React.ContextType<typeof NavigationContext>;

/** A tab may hold a stack of its own. */
const isInTabs = (navigator: Navigator): boolean =>
  !!navigator && (navigator.getState()?.type === 'tab' || isInTabs(navigator.getParent()));

/** The frame in which a screen draws its body. */
export function PageView({
  title,
  headerShown,
  headerEnabled,
  withKeyboard,
  keyboardBehavior,
  keyboardAutoDismiss = true,
  toast,
  toastPosition,
  isGrey,
  style,
  children,
}: PageViewProps) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const hasHeader = (useContext(HeaderHeightContext) ?? 0) > 0;
  const isAboveTabs = isInTabs(useContext(NavigationContext));
  const { Toast, showToast } = useToast();
  const page = useRef<ViewInstance>(null);

  useLayoutEffect(() => {
    const options = { ...(title && { title }), ...(headerShown != null && { headerShown }) };
    if (Object.keys(options).length) navigation.setOptions(options);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(() => {
    if (toast) showToast(toast.message, toast.duration, toast.bgColor);
  }, [toast, showToast]);

  const room = {
    paddingTop: hasHeader ? 0 : insets.top,
    paddingBottom: isAboveTabs ? 0 : insets.bottom,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  const isBelowHeader = headerEnabled ?? headerShown ?? hasHeader;
  return (
    <View
      ref={page}
      pointerEvents={useRestWhileWriting(page)}
      style={[styles.page, room, isGrey && styles.grey]}
      onTouchStart={keyboardAutoDismiss ? keyboard.closeOnTouch : undefined}
    >
      <AboveKeyboard
        enabled={withKeyboard}
        behavior={keyboardBehavior}
        offset={isBelowHeader ? ThemeDefaults.Size.HeaderHeight + insets.top : 0}
        style={styles.fit}
      >
        <Column style={[styles.body, style]}>
          {children}
          <Toast {...toastPosition} />
        </Column>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.White },
  grey: { backgroundColor: Color.Grayscale_1 },
  fit: { flex: 1 },
  body: { flex: 1, padding: ThemeDefaults.Space.MainPadding },
});
