/*
 * Shows a box that asks for a review, or offers to change the one already written. A missing
 * didReview counts as not written yet. Each button hands the words for after saving to its parent,
 * so that they fit what was pressed.
 */
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

interface Props {
  didReview?: boolean;
  /** Gets what is said once the review is saved. */
  onWrite: (notice: string) => void;
}

/** Invites who has the file to write about it. */
export const OwnReview = ({ didReview, onWrite }: Props) => (
  <Box style={styles.box}>
    <Text style={styles.text}>
      {didReview
        ? '작성한 후기는 언제든지 수정할 수 있어요'
        : '이 자료를 구매하셨나요?\n후기를 남겨주세요.'}
    </Text>
    {didReview ? (
      <TextButton
        title="후기 수정"
        isOutline
        buttonColor={Color.ZuzodiRizuz_D1}
        onPress={() => onWrite('후기가 수정되었습니다.')}
      />
    ) : (
      <TextButton
        title="후기 남기기"
        icon="star"
        onPress={() => onWrite('후기가 등록되었습니다.')}
      />
    )}
  </Box>
);

const styles = {
  box: Style({ m: 16 }),
  text: Style({ t: 'b1-m', tx: 'center' }),
};
