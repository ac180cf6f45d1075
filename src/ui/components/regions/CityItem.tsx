/*
 * Draws one name as a tab whose fill and text colour follow `selected`. When that is missing, the
 * tab counts as not selected, also for screen readers.
 */
import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';

import { Text } from '../native';

interface Props {
  name: string;
  selected?: boolean;
  onPress: () => void;
}

const item = Style({ layout: ['center'], h: 54, px: 8, by: 1 });

/**
 * The border takes the colour of the fill, so it keeps its room in the layout without showing as a
 * line.
 */
const look = (selected?: boolean) => {
  const color = selected ? Color.White : Color.Grayscale_1;
  return [item, { backgroundColor: color, borderColor: color }];
};

/** A row of the narrow column that says what the wide one shows. */
export const CityItem = ({ name, selected, onPress }: Props) => (
  <Pressable role="tab" aria-selected={!!selected} style={look(selected)} onPress={onPress}>
    <Text
      style={Style({
        t: 'b1-r',
        tx: 'center',
        tColor: selected ? Color.Grayscale_9 : Color.Grayscale_5,
      })}
    >
      {name}
    </Text>
  </Pressable>
);
