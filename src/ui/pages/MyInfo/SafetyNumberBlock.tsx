/*
 * Shows a tutor's safety number, or a way to get one. What useSafetyNumberSteps returns picks one
 * of four outcomes: nothing, a retry, an offer that opens the guide, or the number with its copy
 * and change buttons. The hook supplies the actions too, so this component keeps no state of its
 * own, and the toast for copying belongs to the page around it.
 */
import { View } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { outline, restingOutline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';
import { useSafetyNumberSteps } from '@/ui/hooks/useSafetyNumberSteps';

const TITLE = '벨모과외 안심번호';

/** A tutor's number that leads to their own. */
export function SafetyNumberBlock({ showToast }: { showToast: ShowToast }) {
  // dDay drives the row for changing the number: 3 gives the label "D-3" and a resting button,
  // while 0 or undefined gives the label that a change is possible. The press calls change in both
  // cases.
  const { safetyNumber, dDay, missing, refetch, openGuide, change } = useSafetyNumberSteps();
  const copy = useCopyText(showToast);

  // Draws nothing while the answer is out and has not failed. This must come before the next
  // check, or the offer of a free number would flash up for a tutor who may already have one.
  if (missing && !missing.hasFailed) return null;
  // A number at hand wins over a failure: the retry shows only when there is none to display.
  if (!safetyNumber) {
    // At this point missing can only mean a failed load, which offers a retry; otherwise the tutor
    // has no number yet and is led to the guide. as const keeps each branch a tuple, so text,
    // title and press have their own types when taken apart.
    const [text, title, press] = missing
      ? (['안심번호를 불러오지 못했어요.', '다시 시도', () => void refetch()] as const)
      : ([
          '벨모과외 안심번호를 무료로 발급받고, 안전하게 과외 상담을 진행해보세요!',
          '무료로 발급받기',
          openGuide,
        ] as const);
    return (
      <Box>
        <Row style={styles.line}>
          <Text style={styles.title}>{TITLE}</Text>
          <TextButton {...outline} isSmall title={title} onPress={press} />
        </Row>
        <Text style={styles.note}>{text}</Text>
      </Box>
    );
  }
  // The title row reopens the guide, and a press on the digits copies them. The pressable carries
  // its own aria-label, because the copy icon alone doesn't tell a screen reader what a press
  // does.
  return (
    <View style={styles.box}>
      <Row style={styles.line} onPress={openGuide}>
        <Text style={styles.title}>{TITLE}</Text>
        <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_5} />
      </Row>
      <ExplainedTitle
        title="내 안심번호"
        value=""
        icon="help-circle-outline"
        explanation={'안심번호는 회원가입 시 등록한\n번호와 연결됩니다.'}
      >
        <ThrottledPressable
          aria-label={`${safetyNumber} 복사`}
          hitSlop={8}
          style={styles.number}
          onPress={() => void copy(safetyNumber, '내 안심번호를 복사했어요.')}
        >
          <Text style={styles.digits}>{safetyNumber}</Text>
          <VectorIcon name="copy" size={16} color={Color.Grayscale_6} />
        </ThrottledPressable>
      </ExplainedTitle>
      <Row style={styles.line}>
        <View style={styles.texts}>
          <Row style={styles.head}>
            <Text style={styles.label}>안심번호 변경</Text>
            {dDay ? (
              <Label
                title={`D-${dDay}`}
                color={Color.VelmosOrange_L3}
                fontColor={Color.VelmosOrange}
              />
            ) : (
              <Label title="변경가능" color={Color.VelmosBlue_L3} fontColor={Color.VelmosBlue} />
            )}
          </Row>
          <Text style={styles.note}>안심번호는 7일에 한 번씩 변경 할 수 있어요.</Text>
        </View>
        <TextButton {...(dDay ? restingOutline : outline)} isSmall title="변경" onPress={change} />
      </Row>
    </View>
  );
}

/**
 * Layout.fit goes on the texts that share a row with a button or icon.
 */
const styles = {
  box: Style({ g: 12, p: 16, b: 1, r: Radius.md, bColor: Color.Grayscale_3 }),
  line: Style({ g: 12 }),
  title: [Layout.fit, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })],
  number: Style({ layout: ['row'], g: 6 }),
  digits: Style({ t: 'b1-m', tLine: 'underline', tColor: Color.Grayscale_8 }),
  texts: [Layout.fit, Style({ g: 4 })],
  head: Style({ g: 6 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  note: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
