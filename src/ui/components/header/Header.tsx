/*
 * Draws a page's top bar from the route's options and gives going back one meaning. The arrow, the
 * cross, the back key hook and the browser hook all receive the same function, which asks the
 * page's `onGoBack` before it closes the route. The right-hand buttons are measured once laid out,
 * and their width returns through state as the padding of a text title.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { useBrowserBack } from '@/platform/backKey/useBrowserBack';
import { useAppNavigation } from '@/platform/navigation';
import { Color, Style, ThemeDefaults } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { useRestWhileWriting } from '../layout/useRestWhileWriting';
import { Text } from '../native';
import type { HeaderProps } from './types';

/** The bar on top of a page, and what going back means there. */
export function Header({ options, back: previous, hidden }: HeaderProps) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const {
    title = '',
    headerTitle,
    headerRight,
    headerTintColor,
    isSingleHeader,
    hasCross,
  } = options;
  // Only an explicit false takes the way back off; an option left undefined keeps it.
  const isClosable = options.headerBackVisible !== false;
  // Decides whether the arrow or cross is drawn. `hasWayHome` is enough for that, but not for the
  // back key below, which needs a route beneath.
  const hasWayBack = isClosable && (previous !== undefined || options.hasWayHome === true);
  // Stays 0 until the first `onLayout`, so the title may be padded too little for one pass.
  const [buttonsWidth, setButtonsWidth] = useState(0);
  const buttons = useRef<ViewInstance>(null);
  const touches = useRestWhileWriting(buttons);
  // The title stays in the middle, and ends before whatever stands on the right.
  const side = Math.max(LEAST_SIDE, headerRight ? buttonsWidth + SPACE + GAP : 0);

  // Without a hook the route closes at once. With one, any falsy answer keeps the page, so a hook
  // that returns nothing blocks the closing.
  const goBack = () => {
    if (!options.onGoBack || options.onGoBack()) navigation.goBack();
  };
  // With nothing beneath, the back key leaves the app.
  useBackKey(goBack, isClosable && previous !== undefined);
  useBrowserBack(goBack, options.onGoBack !== undefined && isClosable);

  // Must stay below the hooks: React needs them in the same order on each render, and a hidden
  // header still has to register its back handling.
  if (hidden) return null;

  // The empty views hold the places of a missing arrow or cross, so that `space-between` still
  // pushes what follows to the right edge.
  return (
    <View style={[styles.bar, { paddingTop: insets.top }]}>
      <Row style={styles.row}>
        {hasWayBack && !isSingleHeader ? (
          <ThrottledPressable
            aria-label="뒤로가기"
            hitSlop={15}
            style={[styles.button, styles.back]}
            onPress={goBack}
          >
            <VectorIcon name="arrow-back" />
          </ThrottledPressable>
        ) : (
          <View />
        )}
        {typeof headerTitle === 'function' ? (
          <View
            style={options.containerPosition === 'absolute' ? StyleSheet.absoluteFill : styles.fit}
          >
            {headerTitle({ tintColor: headerTintColor, children: title })}
          </View>
        ) : (
          <View style={[styles.title, { paddingHorizontal: side }]} pointerEvents="none">
            {!!(headerTitle ?? title) && (
              <Text role="heading" aria-level={1} numberOfLines={1} style={styles.titleText}>
                {headerTitle ?? title}
              </Text>
            )}
          </View>
        )}
        {hasWayBack && (isSingleHeader || hasCross) ? (
          <ThrottledPressable aria-label="닫기" hitSlop={15} style={styles.button} onPress={goBack}>
            <VectorIcon name="close" />
          </ThrottledPressable>
        ) : (
          <View />
        )}
        {headerRight && (
          <Row
            ref={buttons}
            pointerEvents={touches}
            style={styles.right}
            onLayout={({ nativeEvent }) => setButtonsWidth(nativeEvent.layout.width)}
          >
            {headerRight({ tintColor: headerTintColor, canGoBack: navigation.canGoBack() })}
          </Row>
        )}
      </Row>
    </View>
  );
}

const SPACE = ThemeDefaults.Space.MainPadding;
const GAP = 12;
/**
 * Least padding on both sides of a text title. Buttons 80 wide ask for 80 + SPACE + 12, which
 * exceeds 56 and wins; without buttons it is 56.
 */
const LEAST_SIDE = 56;

const styles = StyleSheet.create({
  bar: { backgroundColor: Color.White },
  row: {
    height: ThemeDefaults.Size.HeaderHeight,
    paddingHorizontal: SPACE,
    justifyContent: 'space-between',
  },
  // Above a title box that covers the row.
  button: { zIndex: 100 },
  back: { marginRight: GAP },
  fit: { flex: 1 },
  title: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleText: Style({ t: 'h2-m' }),
  right: { marginLeft: GAP, justifyContent: 'flex-end' },
});
