/*
 * Shows the guide for writing reviews and records that it was confirmed. Pressing the button hands
 * `confirm` to `closeAndAnswerLater`, which takes care of closing the sheet. `confirm` then stores
 * the agreement and afterwards calls the opener's `onPressConfirm`, if one was given.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { LessonService } from '@/storage/LessonService';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { NumberBadge } from '@/ui/components/labels/NumberBadge';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';
import { DotText } from '@/ui/components/text/DotText';

/**
 * Numbered from 1 in this order. The last rule points to the items below it, so it has to stay
 * last.
 */
const rules = [
  '실제 내 경험을 토대로 후기를 작성해주세요.',
  '구체적으로 작성해주실수록 다른 사람에게 더 도움을 줄 수 있어요.',
  '아래 항목에 해당하는 후기는 타인의 권리 침해 소지가 있어 관련 법률에 따라 블라인드 처리되거나 삭제될 수 있어요.',
];
/**
 * Shown as dotted lines in the box under the numbered rules. As there, each text doubles as its
 * React key and must be unique.
 */
const withheld = [
  '허위 사실을 기재하거나 사실을 왜곡해서 과장한 후기',
  '상대방의 인격을 모독하는 발언, 폭언, 모욕적인 후기, 근거없는 비방, 악의적인 후기, 보복성 후기 등',
  '상대방의 신상을 파악할 수 있는 실명, 휴대폰번호, 주소 등 개인정보 또는 사생활이 침해될 수 있는 후기',
];

/** How to write a review. Confirmed once, it no longer comes before the forms on this device. */
export default function LessonReviewGuideBottomSheetModal() {
  // The opener may rename and recolour the button. Without a name the sheet uses its own longer
  // wording.
  const { onPressConfirm, buttonName, buttonColor, buttonTextColor } =
    useCheckedParams<'LessonReviewGuideBottomSheetModal'>(
      'buttonName',
      'buttonColor',
      'buttonTextColor',
    );
  const { closeAndAnswerLater } = useAnswer();
  const { user } = useLoginUser({ required: false });

  // Waits for the storage attempt before calling back, so an opener that reads the agreement in
  // `onPressConfirm` comes after the write.
  const confirm = async () => {
    // The user may be absent, as login is not required here. The fallback keeps the id from
    // becoming the text "undefined".
    const id = String(user?.id ?? '');
    // A failed write is only logged. The member still gets on to the next step, but the agreement
    // is then not recorded.
    await LessonService.saveLessonStroage({ id, lessonReviewGuideAgreed: true }).catch(
      (error: unknown) => console.log('review guide', error),
    );
    onPressConfirm?.();
  };
  return (
    <ScrollBottomSheet
      title="후기 작성가이드"
      backButtonEnabled={false}
      canClose
      contentContainerStyle={styles.body}
      bottomButton={
        <TextButton
          title={buttonName ?? '위 내용을 확인했어요'}
          buttonColor={buttonColor}
          textColor={buttonTextColor}
          style={styles.button}
          onPress={() => closeAndAnswerLater(() => void confirm())}
        />
      }
    >
      {rules.map((rule, index) => (
        <Row key={rule} style={[styles.rule, index > 0 && styles.next]}>
          <NumberBadge number={index + 1} isLarge />
          <Text style={styles.text}>{rule}</Text>
        </Row>
      ))}
      <Box style={styles.box}>
        {withheld.map((kind) => (
          <DotText key={kind}>{kind}</DotText>
        ))}
      </Box>
    </ScrollBottomSheet>
  );
}

/**
 * `next` draws the line between rules and is applied from the second rule on, so none appears
 * above the first.
 */
const styles = {
  body: Style({ mx: 16, mt: 20 }),
  rule: Style({ g: 12, py: 12 }),
  next: Style({ bt: 1, bColor: Color.Grayscale_2 }),
  text: { ...Layout.fit, ...Style({ t: 'b1-r', tColor: Color.Grayscale_8 }) },
  box: Style({ mt: 8 }),
  button: Style({ mx: 16, mt: 16, mb: 20 }),
};
