/*
 * Lets the user pick one request from a list and hands it back to the opener. `requestRows` turns
 * the requests into rows when the sheet first renders, the radio container reports the picked row,
 * and its `request` is kept in `chosen` until the bottom button is pressed. The sheet then goes
 * back and calls `onComplete` after a short delay, so the opener gets the whole record and not
 * just an id.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';

import { type RequestRow, requestRows } from './requestRows';

/**
 * Milliseconds between going back and calling `onComplete`. A callback that navigates at once
 * would do so while the sheet is still on its way out.
 */
const DELAY_OF_ANSWER = 150;

/**
 * Later entries of a style array win: a row that is both selected and disabled keeps the chosen
 * border but takes the grey background and half opacity.
 */
function RequestItem({ name, subjects, marks, selected, disabled }: RequestRow) {
  return (
    <Row style={[styles.row, selected && styles.chosen, disabled && styles.disabled]}>
      <View style={styles.texts}>
        <Text style={styles.title}>{name}</Text>
        {!!subjects && <Text style={styles.subjects}>{subjects}</Text>}
        {marks.length > 0 && (
          <Row style={styles.marks}>
            {marks.map((mark) => (
              <Label key={mark} title={mark} />
            ))}
          </Row>
        )}
      </View>
      <RadioButton selected={selected} disabled={disabled} />
    </Row>
  );
}

/** Which of the own requests a consultation is about. */
export default function SelectLessonRequestModal() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const {
    title,
    description,
    buttonName = '확인',
    requests = [],
    fromTutorDetail,
    onComplete,
  } = useCheckedParams<'SelectLessonRequestModal'>('title', 'description', 'buttonName');
  // Undefined until the first pick, which keeps the bottom button disabled; no row is chosen in
  // advance.
  const [chosen, setChosen] = useState<LessonRequest>();
  // The initializer runs once, so the rows keep their identity while `chosen` changes, and later
  // changes of the params or the user don't reach them. Without a `title`, `isForOffer` is true
  // and a request that has an offer is disabled; with one, the same request can be picked.
  const [items] = useState(() =>
    requestRows(requests, {
      isForOffer: !title,
      showsConsulting: !fromTutorDetail,
      hasEscrowRequest: user?.hasEscrowRequest,
    }),
  );

  const answer = () => {
    // The focus test drops a second tap made while the sheet closes, which would otherwise go back
    // twice and answer twice.
    if (!chosen || !navigation.isFocused()) return;
    navigation.goBack();
    setTimeout(() => onComplete?.(chosen), DELAY_OF_ANSWER);
  };
  return (
    <ScrollBottomSheet
      title={title || '어떤 공고로 상담을 진행할까요?'}
      description={requests.some(({ offer }) => offer) ? description : undefined}
      contentContainerStyle={styles.body}
      bottomButton={
        <TextButton title={buttonName} disabled={!chosen} style={styles.button} onPress={answer} />
      }
    >
      <RadioButtonContainer
        items={items}
        itemProvider={RequestItem}
        itemContainerStyle={styles.rows}
        onItemSelected={({ request }) => setChosen(request)}
      />
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, mt: 20 }),
  rows: Style({ g: 12 }),
  row: Style({ p: 16, g: 12, b: 1, r: 8, bgColor: Color.White }),
  chosen: { borderColor: Color.ZuzodiRizuz, backgroundColor: Color.ZuzodiRizuz_L3 },
  disabled: { opacity: 0.5, backgroundColor: Color.Grayscale_1 },
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  subjects: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  marks: Style({ wrap: true, g: 4, mt: 4 }),
  button: Style({ mx: 16, mt: 24, mb: 16 }),
};
