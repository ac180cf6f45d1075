/*
 * Draws one month as a grid and reports the pressed day as a YYYY-MM-DD string. The shown month is
 * held as a single count of months, from which `calendarMonths` derives the title, the weeks and
 * the arrows at every drawing. A press runs from `CalendarDay` to `pick`, which refuses a barred
 * day or answers, marks it and closes. The opener's earlier choice stays apart from the new pick,
 * so both can show at once.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { formatWith } from '@/utils/date';
import { Utility } from '@/utils/Utility';

import { CalendarDay } from './CalendarDay';
import { arrowsOf, firstShownMonth, monthTitle, weeksOf } from './calendarMonths';

/** The chosen day shows its mark meanwhile. */
const DELAY_BEFORE_CLOSING = 100;
const WEEKDAYS = ['일', '월', '화', '수', '목', '금', '토'];

/** Asks for one day: the first pick closes it. */
export default function CalendarBottomSheetModal() {
  const navigation = useAppNavigation();
  const { onSelected, prevSelected, disableFutureSelect } =
    useScreenParams<'CalendarBottomSheetModal'>();
  const now = new Date();
  // Zero-padded strings of this form sort as their dates do: '2027-01-09' < '2027-01-15'. That is
  // why days are compared below without parsing.
  const today = formatWith(now, 'YYYY-MM-DD');
  // Opens on the month of the earlier choice, or on today's. Adding 1 crosses a year by itself:
  // December 2026 is 2026 * 12 + 11 = 24323, and 24324 is January 2027.
  const [month, setMonth] = useState(() => firstShownMonth(now, prevSelected));
  const [picked, setPicked] = useState<string>();
  const arrows = arrowsOf(month, { today: now, disableFutureSelect });

  function pick(date: string) {
    // `CalendarDay` hands over the press of a barred day too, so the refusal has to happen here,
    // before anything is answered. Today itself can be chosen.
    if (disableFutureSelect && date > today) {
      Utility.NormalToast('오늘 이후 날짜는 선택할 수 없습니다.');
      return;
    }
    // The opener hears of the day at once, while the sheet is still up; without a callback the
    // pick merely closes.
    if (typeof onSelected === 'function') onSelected(date);
    setPicked(date);
    setTimeout(navigation.goBack, DELAY_BEFORE_CLOSING);
  }

  // The first match wins. A day picked again shows as picked rather than previous, and an earlier
  // choice that is also today shows as previous.
  function lookOf(date: string) {
    if (disableFutureSelect && date > today) return 'barred';
    if (date === picked) return 'picked';
    if (date === prevSelected) return 'previous';
    return date === today ? 'today' : 'plain';
  }

  return (
    <BottomSheet contentContainerStyle={styles.body}>
      <Row style={styles.header}>
        <Arrow isBack isOn={arrows.canGoBack} onPress={() => setMonth(month - 1)} />
        <Text role="heading" aria-level={1} aria-live="polite" style={styles.title}>
          {monthTitle(month)}
        </Text>
        {arrows.hasForward ? (
          <Arrow isOn={arrows.canGoForward} onPress={() => setMonth(month + 1)} />
        ) : (
          <View style={styles.arrow} />
        )}
      </Row>
      <Row style={styles.week}>
        {WEEKDAYS.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </Row>
      <View style={styles.weeks}>
        {weeksOf(month).map((week, index) => (
          <Row key={index} style={styles.week}>
            {week.map((day, weekday) => (
              <CalendarDay
                key={weekday}
                day={day}
                look={day ? lookOf(day.date) : 'plain'}
                onPress={pick}
              />
            ))}
          </Row>
        ))}
      </View>
    </BottomSheet>
  );
}

/**
 * With `isOn` false the arrow keeps its place but turns paler and loses its handler.
 */
interface ArrowProps {
  isBack?: boolean;
  isOn: boolean;
  onPress: () => void;
}

/**
 * Where there is no way forward at all, an empty view in the same style stands in for it, so the
 * title does not shift.
 */
const Arrow = ({ isBack, isOn, onPress }: ArrowProps) => (
  <ThrottledPressable
    role="button"
    aria-label={isBack ? '이전 달' : '다음 달'}
    aria-disabled={!isOn}
    style={styles.arrow}
    onPress={isOn ? onPress : undefined}
  >
    <VectorIcon
      name={isBack ? 'chevron-back' : 'chevron-forward'}
      size={18}
      color={isOn ? Color.Grayscale_8 : Color.Grayscale_5}
    />
  </ThrottledPressable>
);

/**
 * Six rows of 36 and five gaps of 6 make the 246 of `weeks`. The weekday names are 36 wide like
 * the day cells, which keeps the columns aligned.
 */
const styles = {
  body: Style({ px: 16, pt: 8, pb: 16 }),
  header: Style({ flex: 'between', mb: 12 }),
  title: Style({ t: 'h2-m', tColor: Color.Grayscale_9 }),
  arrow: Style({ w: 44, h: 44, flex: 'center', item: 'center' }),
  week: Style({ flex: 'around' }),
  weekday: Style({ t: 'b1-r', w: 36, tx: 'center', tColor: Color.Grayscale_7 }),
  // As high as six weeks, so that the arrows stay under the finger.
  weeks: Style({ mt: 8, g: 6, minH: 246 }),
};
