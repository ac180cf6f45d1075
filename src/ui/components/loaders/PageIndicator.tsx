import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout, Size } from '@/theme';

import { LoadingPicture } from './LoadingPicture';

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 10, elevation: 10, pointerEvents: 'none' },
  page: { flex: 1, marginTop: Size.HeaderHeight, marginBottom: Size.TabBarHeight },
});

/** Lies over a whole page while it loads; the page beneath can still be used. */
export function PageIndicator() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.overlay, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={[styles.page, Layout.center]}>
        <LoadingPicture />
      </View>
    </View>
  );
}
