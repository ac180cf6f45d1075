import { StyleSheet, View } from 'react-native';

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
  return (
    <View style={layer}>
      <CategorySelectorView onSelectCategory={onSelectCategory} close={close} />
      <ThrottledPressable aria-label="닫기" style={Layout.fit} onPress={close} />
    </View>
  );
}

const layer = [StyleSheet.absoluteFill, { backgroundColor: Color.Scrim_50 }];
