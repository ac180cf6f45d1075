/*
 * Wraps the entries of a `react-native-popup-menu` menu in a focusable box. On mount it takes the
 * focus and starts listening for the back key, which closes the menu through `ctx`.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { type MenuContext, withMenuContext } from 'react-native-popup-menu';

import { backKey } from '@/platform/backKey';
import { focusOn } from '@/platform/focus';

interface Props {
  ctx: MenuContext;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds the entries of an open menu. The back key closes the menu, not the page beneath. */
export const MenuList = withMenuContext(function MenuList({ ctx, style, children }: Props) {
  const list = useRef<ViewInstance>(null);
  const close = useEffectEvent(() => {
    void ctx.menuActions.closeMenu();
    return true;
  });
  // Registers once, on mount; the effect event still reads the latest `ctx`. What `listen` returns
  // serves as the cleanup.
  useEffect(() => backKey.listen(close), []);
  useEffect(() => focusOn(list.current), []);
  return (
    <View ref={list} role="menu" tabIndex={-1} style={[styles.list, style]}>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flexShrink: 1, alignSelf: 'stretch', outlineWidth: 0 },
});
