/*
 * Draws the subject groups as a column of tabs beside the subjects. It keeps no state: the parent
 * holds the chosen index and gets the pressed one through `onChoose`. Being wrapped in `memo`, it
 * skips a drawing while its props stay the same by reference.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import type { SubjectGroup } from '@/records/codes';
import { Color, Font, Space, Style } from '@/theme';
import { ScrollView, Text } from '@/ui/components/native';

interface Props {
  groups: readonly SubjectGroup[];
  /**
   * A place in `groups`, not an id; after the groups are filtered or reordered the same number
   * means another group.
   */
  chosen: number;
  onChoose: (index: number) => void;
}

/**
 * `first` comes after `chosen` in the style array and so overrides its top border: the chosen tab
 * at index 0 has no line above it.
 */
const styles = StyleSheet.create({
  column: Style({ w: 120, bgColor: Color.Grayscale_1 }),
  group: Style({ pl: 16, py: Space.xl, by: 1, bColor: Color.Grayscale_1 }),
  chosen: {
    backgroundColor: Color.White,
    borderTopColor: Color.Grayscale_3,
    borderBottomColor: Color.Grayscale_3,
  },
  first: { borderTopColor: Color.White },
});

/**
 * A new `groups` array or a new `onChoose` function at every drawing of the parent would undo the
 * memo.
 */
export const SubjectGroupList = memo(function SubjectGroupList({
  groups,
  chosen,
  onChoose,
}: Props) {
  return (
    <View role="tablist" style={styles.column}>
      <ScrollView>
        {groups.map(({ name }, index) => {
          const isChosen = index === chosen;
          const color = isChosen ? Color.Grayscale_9 : Color.Grayscale_5;
          return (
            <Pressable
              key={index}
              role="tab"
              aria-selected={isChosen}
              style={[styles.group, isChosen && styles.chosen, isChosen && !index && styles.first]}
              onPress={() => onChoose(index)}
            >
              <Text style={[Font.style.Body1_M, { color }]}>{name}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
});
