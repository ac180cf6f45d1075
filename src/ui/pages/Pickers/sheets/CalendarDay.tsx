/*
 * Draws one cell of the calendar grid, either a day that can be pressed or a blank. The caller
 * decides the look and this code maps it to a prepared pair of styles, so the rules about dates
 * stay outside. A press passes on the date whatever the look, and the caller judges it.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import type { Day } from './calendarMonths';

/**
 * A radius of 18 is half of 36 and makes the background a circle.
 */
const cell = (bgColor?: string) =>
  Style({ w: 36, h: 36, r: 18, flex: 'center', item: 'center', bgColor });
const text = (weight: 'r' | 'm', tColor: string) => Style({ t: `b1-${weight}`, tColor });

const looks = {
  /** Lies ahead where only the past can be chosen. */
  barred: { cell: cell(), text: text('r', Color.Grayscale_3) },
  picked: { cell: cell(Color.ZuzodiRizuz), text: text('r', Color.White) },
  previous: { cell: cell(Color.ZuzodiRizuz_L3), text: text('r', Color.ZuzodiRizuz) },
  today: { cell: cell(), text: text('m', Color.Grayscale_8) },
  plain: { cell: cell(), text: text('r', Color.Grayscale_6) },
};

interface Props {
  day?: Day;
  look: keyof typeof looks;
  onPress: (date: string) => void;
}

export function CalendarDay({ day, look, onPress }: Props) {
  // The blank is as large as a day, so the days after it stay under their weekday.
  if (!day) return <View style={looks.plain.cell} />;
  return (
    <ThrottledPressable
      role="button"
      aria-label={Parser.formatDate(day.date)}
      aria-selected={look === 'picked' || look === 'previous'}
      aria-disabled={look === 'barred'}
      style={looks[look].cell}
      onPress={() => onPress(day.date)}
    >
      <Text style={looks[look].text}>{day.number}</Text>
    </ThrottledPressable>
  );
}
