/*
 * The two small buttons of a search bar, one for the keyword field and one for the layout of the
 * results. They hold no state: the caller passes what is current and changes it on a press. Both
 * call onPress without the press event, so a handler with optional parameters doesn't receive it
 * by mistake.
 */
import { StyleSheet } from 'react-native';

import { Color, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';

const styles = StyleSheet.create({
  square: Style({ layout: ['center'], w: 32, h: 32 }),
  search: Style({ r: 8, mr: 4 }),
  mode: { marginRight: 8 },
});

/**
 * Either flag lights the button, but aria-expanded follows isOpened alone, so a closed field with
 * a keyword is lit and still announced as collapsed.
 */
interface SearchButtonProps {
  /** Whether the keyword field is open. */
  isOpened?: boolean;
  /** Also behind a closed field a keyword goes on counting. */
  hasKeyword?: boolean;
  onPress: () => void;
}

export const SearchButton = ({ isOpened, hasKeyword, onPress }: SearchButtonProps) => (
  <ThrottledPressable
    aria-label="검색어 입력"
    aria-expanded={!!isOpened}
    style={[
      styles.square,
      styles.search,
      { backgroundColor: isOpened || hasKeyword ? Color.ZuzodiRizuz_L2 : Color.Grayscale_1 },
    ]}
    onPress={() => onPress()}
  >
    <VectorIcon
      name="search-outline"
      size={18}
      color={isOpened || hasKeyword ? Color.ZuzodiRizuz_D1 : Color.Grayscale_8}
    />
  </ThrottledPressable>
);

/**
 * The icon shows the current layout, while the label names the one a press leads to.
 */
interface ViewModeButtonProps {
  isGridView?: boolean;
  onPress: () => void;
}

/** Switches the results between cards and rows. */
export const ViewModeButton = ({ isGridView, onPress }: ViewModeButtonProps) => (
  <ThrottledPressable
    aria-label={isGridView ? '목록으로 보기' : '격자로 보기'}
    style={[styles.square, styles.mode]}
    onPress={() => onPress()}
  >
    <VectorIcon name={isGridView ? 'grid' : 'list'} size={32} />
  </ThrottledPressable>
);
