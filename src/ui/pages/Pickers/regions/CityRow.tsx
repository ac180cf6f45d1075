/*
 * A checkbox row that keeps no state: `selected` comes from the parent, and a press only calls
 * `onPress`. The Pressable carries the role and checked state for screen readers.
 */
import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import { CheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';

interface Props {
  name: string;
  selected: boolean;
  onPress: () => void;
}

const row = Style({ bb: 1, bColor: Color.Grayscale_2 });

export const CityRow = ({ name, selected, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-label={name}
    aria-checked={selected}
    style={row}
    onPress={onPress}
  >
    <CheckBoxItem name={name} selected={selected} />
  </Pressable>
);
