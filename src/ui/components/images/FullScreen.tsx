import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Modal, StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { useBrowserBack } from '@/platform/backKey/useBrowserBack';
import { keyboard } from '@/platform/keyboard';
import { whenPageChanges } from '@/platform/navigation';
import { Color } from '@/theme';

interface Props {
  onClose: () => void;
  children: ReactNode;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.Black } });

/** A black screen over everything. Gestures need a root of their own inside a modal. */
export function FullScreen({ onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  useLayoutEffect(() => keyboard.makeWay(), []);
  const close = useEffectEvent(onClose);
  useEffect(() => whenPageChanges(() => close()), []);
  // In a browser the key and the arrow would close the page beneath, too.
  useBackKey(onClose);
  useBrowserBack(onClose, true);
  return (
    <Modal
      visible
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <StatusBar barStyle="light-content" />
      <GestureHandlerRootView style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        {children}
      </GestureHandlerRootView>
    </Modal>
  );
}
