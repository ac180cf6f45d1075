import { useAppNavigation } from '@/platform/navigation';
import { TOO_EARLY_TO_REVIEW } from '@/rules/review';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';

import type { ChatRoomSettingProps } from './ChatRoomSettingModal';
import { reviewStep, reviewTitle } from './reviewButton';

interface Props extends ChatRoomSettingProps {
  showToast: ShowToast;
}

export function MenuReviews({
  chatRoom: { lessonOffer = {} as NonNullable<ChatRoomSettingProps['chatRoom']['lessonOffer']> },
  close,
  onReviewPress,
  onReputationPress,
  showToast,
}: Props) {
  const navigation = useAppNavigation();
  if (!onReviewPress && !onReputationPress) return null;

  const review = () => {
    const step = reviewStep(lessonOffer);
    if (step === 'tooEarly') return showToast(TOO_EARLY_TO_REVIEW);
    close();
    if (step === 'write') onReviewPress?.();
    else void checkShowReviewGuide(navigation, () => onReviewPress?.());
  };
  const note = () => {
    close();
    onReputationPress?.();
  };
  const button = (title: string, onPress: () => void) => (
    <TextButton
      title={title}
      isOutline
      buttonColor={Color.Grayscale_3}
      textColor={Color.Grayscale_7}
      style={styles.button}
      onPress={onPress}
    />
  );
  return (
    <Row style={styles.row}>
      {onReviewPress && button(reviewTitle(lessonOffer), review)}
      {onReputationPress && button('평판 남기기', note)}
    </Row>
  );
}

const styles = {
  row: Style({ g: 8 }),
  button: Style({ layout: ['fit'] }),
};
