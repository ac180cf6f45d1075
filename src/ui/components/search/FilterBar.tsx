import { type PrimitiveAtom, useAtom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SearchBar } from '@/state/atoms/searchFilters';
import { Style } from '@/theme';

import { ChipLine } from '../selectors/ChipLine';
import { useTooltip } from '../tooltip/useTooltip';
import { SearchButton } from './BarButtons';
import { FilterButton, FilterSelector } from './FilterSelector';
import { KeywordForm } from './KeywordForm';

export interface FilterChip {
  /** The value, or what it is a filter of. */
  name: string;
  selected: boolean;
  /** Need not be seen to know why a list is short. */
  isOrder?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

interface Props {
  /** Holds the keyword that is being typed. */
  barAtom: PrimitiveAtom<SearchBar>;
  /** The one that was searched for. */
  keyword: string | undefined;
  chips: readonly FilterChip[];
  /** Stands before everything else. */
  first?: ReactNode;
  /** The chip that opens the page with all filters. */
  hasFilters?: boolean;
  onFilterPress: () => void;
  /** Shown once on a device, under the name that it is remembered by. */
  hint?: { key: string; text: string; isShown: boolean };
  placeholder: string;
  /** Whoever opens the field can type at once. */
  opensToType?: boolean;
  /** An empty keyword ends the search for one. */
  onSearch: (keyword: string) => void;
  /** Where a cleared field does not search at once. */
  onClear?: () => void;
}

/**
 * The bar above a list: what opens the search and all filters stands still beside a chip for each
 * filter, and a field for a keyword opens below.
 */
export function FilterBar({
  barAtom,
  keyword,
  chips,
  first,
  hasFilters,
  onFilterPress,
  hint,
  placeholder,
  opensToType,
  onSearch,
  onClear = () => onSearch(''),
}: Props) {
  const [bar, setBar] = useAtom(barAtom);
  const tip = useTooltip(1, [hint?.key]);
  const isHintShown = hint?.isShown && tip.getTooltipVisibility(0);
  const change = (changes: Partial<SearchBar>) => setBar((held) => ({ ...held, ...changes }));

  return (
    <View>
      <View style={styles.bar}>
        <View style={styles.still}>
          {first}
          <SearchButton
            isOpened={bar.isOpened}
            hasKeyword={!!keyword}
            onPress={() =>
              change({ isOpened: !bar.isOpened, isFocused: opensToType || bar.isFocused })
            }
          />
          <View
            ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
            style={[styles.anchor, isHintShown && styles.roomForHint]}
          >
            <View
              ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
              onLayout={() => tip.setDisplayArea(0)}
            >
              <FilterSelector
                name="필터"
                icon="options-outline"
                selected={hasFilters}
                onPress={onFilterPress}
              />
              {hint?.isShown && tip.renderTooltip(0, hint.text, 'bottom', -0.3, 1.2, 2.2)}
            </View>
          </View>
        </View>
        <ChipLine
          isStill={isHintShown}
          onMove={() => isHintShown && tip.updateTooltipVisibility(0, false)}
          contentContainerStyle={styles.chips}
        >
          {chips.map((chip, index) => (
            <FilterButton key={index} {...chip} style={index === 0 && styles.firstChip} />
          ))}
        </ChipLine>
      </View>
      {bar.isOpened && (
        <KeywordForm
          keyword={bar.keyword}
          placeholder={placeholder}
          isFocused={bar.isFocused}
          onFocusChange={(isFocused) => change({ isFocused })}
          onChangeText={(keyword) => change({ keyword })}
          onSearchPress={() => onSearch(bar.keyword.trim())}
          onClearPress={() => {
            change({ keyword: '' });
            onClear();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  // Its hint lies over the chips.
  still: { ...Style({ pl: 12, pr: 4, py: 12 }), flexDirection: 'row', zIndex: 1 },
  // The gap before it stays while the chips move.
  firstChip: { marginLeft: 0 },
  chips: Style({ py: 12, pr: 12 }),
  anchor: { zIndex: 1 },
  roomForHint: { marginBottom: 50 },
});
