/*
 * Lets a user pick weekdays, or any day at all, and write a free note about the schedule. The form
 * owns both values: the days in its own state, the note in `useInput`. Chips, checkbox, typing and
 * the guide just set that state, and one layout effect reports it to the caller. Props flow back
 * in during rendering and are taken over only where they differ from what was last given, so a
 * caller may echo the reports without disturbing the user.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import type { WeekCode } from '@/records/schedule';
import { Color, Style } from '@/theme';
import { useInput } from '@/ui/components/forms/useInput';
import { WeekSchedules } from '@/utils/format/lessons';

import { GuideButton } from '../buttons/GuideButton';
import { CheckBoxContainer } from '../checkboxes/CheckBoxContainer';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { LabelSelectorItem, type LabelSelectorItemProps } from '../selectors/LabelSelectorItem';
import { SelectorIcon } from '../selectors/SelectorIcon';
import { CTextInput } from '../text/CTextInput';

interface Props {
  weekSchedule?: readonly WeekCode[];
  extraSchedule?: string;
  align?: 'center' | 'start';
  /** Told the schedule when the form first shows, and after every change. */
  onChanged: (weekSchedule: WeekCode[], extraSchedule: string) => void;
  /** Opens a writing guide, for tutors only. */
  onGuidePress?: (navigation: AppNavigation, setText: (text: string) => void) => void;
  isTutor?: boolean;
  onFocusTextInput?: () => void;
}

const everyDay = WeekSchedules.map(({ code }) => code);
/**
 * A key that tells whether two lists hold the same days, whatever their order, since the codes are
 * always joined in the order of `WeekSchedules`. No list gives undefined, an empty list gives '',
 * so the two stay distinct.
 */
const daysOf = (codes?: readonly WeekCode[]) =>
  codes && everyDay.filter((code) => codes.includes(code)).join();

const DayChip = (day: LabelSelectorItemProps) => (
  <LabelSelectorItem
    {...day}
    selectLabelColor={Color.ZuzodiRizuz}
    unselectLabelColor={Color.Grayscale_1}
    selectColor={Color.White}
    unselectColor={Color.Grayscale_7}
    textStyle={styles.dayText}
    style={styles.day}
  />
);

export function LessonScheduleForm({
  weekSchedule,
  extraSchedule,
  align = 'center',
  onChanged,
  onGuidePress,
  isTutor,
  onFocusTextInput,
}: Props) {
  const navigation = useAppNavigation();
  // A copy, as the prop is readonly and may be missing.
  const [days, setDays] = useState<WeekCode[]>([...(weekSchedule ?? [])]);
  const text = useInput(extraSchedule, { onFocus: onFocusTextInput });
  const { value, setValue } = text;

  // Callers hand every report back, often as a new list of the same days.
  const given = daysOf(weekSchedule);
  const [followed, setFollowed] = useState({ given, extraSchedule });
  // Takes over props that really changed. After the first report a caller may turn undefined into
  // []: the key goes from undefined to '', which equals that of the form's own empty days, so
  // nothing is set. An empty list that arrives later does clear the days, whereas a missing list
  // or an empty note leaves what the user entered.
  if (followed.given !== given || followed.extraSchedule !== extraSchedule) {
    setFollowed({ given, extraSchedule });
    if (weekSchedule && followed.given !== given && given !== daysOf(days))
      setDays([...weekSchedule]);
    if (extraSchedule && followed.extraSchedule !== extraSchedule) setValue(extraSchedule);
  }

  // Calls the latest `onChanged` without making it a dependency of the effect below. Callers may
  // pass a new function on each render, and as a dependency it would report again after every
  // render, without end where the caller stores the report.
  const report = useEffectEvent(onChanged);
  // Before the next key: a report that comes back later would undo it.
  useLayoutEffect(() => report(days, value), [days, value]);

  // Any day is not stored apart: it means that all days are in the list, so picking the last
  // missing chip by hand turns it on too. The comparison of lengths relies on a list without
  // repeated codes.
  const isAnyDay = days.length === everyDay.length;
  const justifyContent = align === 'center' ? 'center' : 'flex-start';
  // While any day is on, the chips are drawn unselected and disabled, though `days` holds every
  // code. Pressing the checkbox again empties the list and doesn't bring back the earlier choice.
  // The guide receives `setValue`, so the text it puts in is reported like typed text.
  return (
    <View>
      <CheckBoxContainer
        items={WeekSchedules.map((day) => ({
          ...day,
          selected: !isAnyDay && days.includes(day.code),
          disabled: isAnyDay,
        }))}
        itemProvider={DayChip}
        itemContainerStyle={[styles.days, { justifyContent }]}
        onItemSelected={(items) => setDays(items.map(({ code }) => code))}
      />
      <Row
        role="checkbox"
        aria-checked={isAnyDay}
        aria-label="요일 무관"
        style={[styles.anyDay, { alignSelf: align === 'center' ? 'center' : 'flex-start' }]}
        onPress={() => setDays(isAnyDay ? [] : everyDay)}
      >
        <SelectorIcon icon="md-square-outline" selectIcon="md-checkbox" selected={isAnyDay} />
        <Text style={styles.caption}>요일 무관</Text>
      </Row>
      <Text style={[styles.caption, styles.extra]}>수업 가능 일정 안내 (선택)</Text>
      <View style={styles.box}>
        <CTextInput
          {...text.props}
          multiline
          aria-label="수업 가능 일정 안내"
          placeholder={
            '수업 가능한 시간이나 추가로 안내할 내용이 있다면 입력해주세요.\n\n예시) 평일 8시 이후, 토요일 2시부터 4시까지 가능합니다.'
          }
          placeholderTextColor={Color.Grayscale_4}
          style={styles.input}
        />
      </View>
      {onGuidePress && isTutor && (
        <GuideButton style={styles.guide} onPress={() => onGuidePress(navigation, setValue)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Each chip brings a margin.
  days: Style({ layout: ['row'], wrap: true, mx: -5 }),
  day: { borderWidth: 0, paddingHorizontal: 12, paddingVertical: 5 },
  dayText: Style({ t: 'c1-r' }),
  anyDay: { marginTop: 20 },
  caption: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  extra: { marginTop: 40 },
  box: Style({ h: 226, mt: 10, px: 16, py: 12, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  input: { ...Style({ layout: ['fit'], t: 'b1-r' }), textAlignVertical: 'top' },
  guide: { marginTop: 10, alignSelf: 'flex-start' },
});
