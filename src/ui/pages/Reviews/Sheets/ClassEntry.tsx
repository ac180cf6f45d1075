/*
 * Draws one lesson as a radio row with its title, subjects and a line of labels. Which labels
 * appear depends on the lesson itself and on where the list was opened from. The row keeps no
 * state: the parent says whether it is selected and handles the press.
 */
import { View } from 'react-native';

import type { EscrowClass } from '@/records/escrow';
import { Color, Layout, Radius, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { Parser } from '@/utils/Parser';

import type { SelectLessonClassParams } from '../params';
import { paymentLabel } from './classEntries';

/**
 * The two flags each hide one label: `fromTutorDetail` the one for an offer, `fromChat` the one
 * for the grade.
 */
interface Props extends Pick<SelectLessonClassParams, 'fromChat' | 'fromTutorDetail'> {
  entry: EscrowClass;
  hasEscrowRequest?: boolean;
  selected: boolean;
  onPress: () => void;
}

/**
 * The keys are the values that `paymentLabel` can return, so a new value there needs an entry
 * here.
 */
const payment = {
  direct: {
    title: '선생님에게 직접결제',
    color: Color.ZuzodiRizuz_L02,
    fontColor: Color.ZuzodiRizuz_D2,
  },
  escrow: {
    title: '벨모과외로 안심결제',
    color: Color.VelmosBlue_L02,
    fontColor: Color.VelmosBlue,
  },
};

/** One of several lessons with the same counterpart. */
export function ClassEntry({ entry, selected, onPress, ...place }: Props) {
  // The subjects are tested by `!!length`, because a bare 0 would be rendered as a child outside a
  // `Text`, which React Native does not allow.
  const { title, subjects, lessonType, matching, offer } = entry;
  const { fromChat, fromTutorDetail } = place;
  // A lesson may have no offer or an offer no request. The empty object keeps the destructuring
  // from throwing, and the grade and gender labels are then left out. Any gender other than 'M'
  // that is set gets the second wording.
  const { lessonGrade, gender } = offer?.request ?? {};
  // `place` also carries `hasEscrowRequest`, as it holds all props not taken out by name. A falsy
  // result means no payment label.
  const paid = paymentLabel(entry, place);
  return (
    <Row
      role="radio"
      aria-checked={selected}
      style={[styles.box, selected && styles.chosen]}
      onPress={onPress}
    >
      <View style={Layout.fit}>
        <Text style={styles.title}>{title}</Text>
        {!!subjects?.length && (
          <Text style={styles.subjects}>
            {Parser.convertSubjectToString(subjects, { size: 3 })}
          </Text>
        )}
        <View style={styles.labels}>
          {offer && !fromTutorDetail && (
            <Label title="상담중" color={Color.Grayscale_6} fontColor={Color.White} />
          )}
          {paid && <Label {...payment[paid]} />}
          <EscrowLessonTypeLabel lessonType={lessonType} shortLabel labelStyle={null} />
          {matching?.review && <Label title="후기 작성완료" />}
          {!fromChat && !!lessonGrade?.name && <Label title={lessonGrade.name} />}
          {!!gender && <Label title={gender === 'M' ? '남' : '여'} />}
        </View>
      </View>
      <RadioButton selected={selected} />
    </Row>
  );
}

/**
 * `chosen` comes after `box` in the style list, so its border colour replaces the grey one.
 */
const styles = {
  box: Style({ my: 6, p: 16, g: 12, b: 1, r: Radius.md, bColor: Color.Grayscale_3 }),
  chosen: Style({ bColor: Color.ZuzodiRizuz, bgColor: Color.ZuzodiRizuz_L3 }),
  title: Style({ t: 'b1-b', tColor: Color.Grayscale_9 }),
  subjects: Style({ t: 'b2-r', mt: 2, tColor: Color.Grayscale_7 }),
  labels: Style({ layout: ['row'], wrap: true, g: 4, mt: 10 }),
};
