/*
 * Draws a name with a check box, either as a row to press or as a plain one. The content is a
 * memoized component that doesn't get `onPress`, so a new handler alone doesn't draw the name and
 * the box again.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';

import { CheckBox } from '../checkboxes/CheckBox';
import { Text } from '../native';

interface Props {
  name: string;
  selected?: boolean;
  selectColor?: string;
  /** Missing where a list takes the press. */
  onPress?: () => void;
}

const row = Style({
  layout: ['row'],
  h: 54,
  px: 27,
  bgColor: Color.White,
  bb: 1,
  bColor: Color.Grayscale_1,
});
const chosen = Style({ layout: ['fit'], t: 'b1-m', tColor: Color.Grayscale_8 });
const other = Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_6 });

const Content = memo(function Content({ name, selected, selectColor }: Omit<Props, 'onPress'>) {
  return (
    <>
      <Text style={selected ? chosen : other}>{name}</Text>
      <CheckBox selected={selected} selectColor={selectColor} />
    </>
  );
});

/**
 * `town` holds the props without `onPress`. They are spread into strings and a boolean, which
 * `memo` compares by value, though `town` itself is a new object each time.
 */
export function TownItem({ onPress, ...town }: Props) {
  const { name, selected } = town;
  const content = <Content {...town} />;
  // The plain View has no role, label or checked state of its own.
  if (!onPress) return <View style={row}>{content}</View>;
  return (
    <Pressable
      role="checkbox"
      aria-label={name}
      aria-checked={!!selected}
      style={row}
      onPress={onPress}
    >
      {content}
    </Pressable>
  );
}
