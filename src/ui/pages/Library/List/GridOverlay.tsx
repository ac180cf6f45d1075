import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { Color, Layout } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';

import type { LibraryEntry } from '../params';
import { CategorySelectorView } from '../shared/CategorySelectorView';

interface Props {
  onSelectCategory: (entry: LibraryEntry) => void;
  close: () => void;
}

/** All lists of the store, over the one that is open. */
export function GridOverlay({ onSelectCategory, close }: Props) {
  useBackKey(close);
  // Also over the room that the page leaves for the system's bar.
  const bottom = -useSafeAreaInsets().bottom;
  return (
    <View style={[layer, { bottom }]}>
      <CategorySelectorView onSelectCategory={onSelectCategory} close={close} />
      <ThrottledPressable aria-label="닫기" style={Layout.fit} onPress={close} />
    </View>
  );
}

const layer = [StyleSheet.absoluteFill, { backgroundColor: Color.Scrim_50 }];
