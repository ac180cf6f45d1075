/*
 * Draws a class as a filled-in sample, using the same labelled boxes as the real form. No change
 * or press handlers are passed, so what is shown comes from the item alone, and the text inputs
 * are taken out of the tab order.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { LabeledPickerButtonBox } from '@/ui/components/forms/LabeledPickerButtonBox';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

interface Props {
  /** As it is shown, from 1. */
  index?: number;
  /**
   * Subjects come as one finished string, such as '문학, 확통'. A missing count or fee is shown as 0
   * rather than left blank.
   */
  item: { lessonSubjects: string; lessonCount?: number; lessonFee?: number };
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Also for the keyboard. */
const outOfReach = { tabIndex: -1 } as const;

/** A class as it would be entered. It only looks like a form. */
export const LessonFeeRequestItem = ({ index, item, disabled, style }: Props) => (
  <Column style={[styles.box, style]}>
    <Text style={styles.title}>{index === undefined ? '수업' : `수업 ${index}`}</Text>
    <LabeledPickerButtonBox
      labelText="수업 과목"
      labelStyle={styles.label}
      placeholder="과목 선택"
      value={item.lessonSubjects}
      disabled={disabled}
    />
    <LabeledTextInputBox
      labelText="수업 횟수"
      labelStyle={styles.label}
      unitLabel="회"
      value={String(item.lessonCount ?? 0)}
      textInputProps={outOfReach}
      disabled={disabled}
    />
    <LabeledTextInputBox
      labelText="수업료"
      labelStyle={styles.label}
      unitLabel="원"
      needNumFormat
      value={String(item.lessonFee ?? 0)}
      textInputProps={outOfReach}
      disabled={disabled}
    />
  </Column>
);

/**
 * pointerEvents 'none' on the box also covers the fields inside it, so none of them reacts to a
 * tap. The const assertion keeps 'none' a literal type instead of widening it to string.
 */
const styles = {
  box: {
    ...Style({ p: 16, g: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
    pointerEvents: 'none',
  },
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  label: { width: 64 },
} as const;
