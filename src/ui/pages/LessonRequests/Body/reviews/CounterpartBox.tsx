import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { Color, Layout, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';

import { Section } from '@/ui/components/layout/Section';
import { isConsultationOnly, reviewButtonTitle } from './rules';

interface Props {
  request: LessonRequest;
  matchings: LessonMatching[];
  onReviewPress: () => void;
}

const IconButton = (props: {
  icon: GlyphName;
  title: string;
  color: string;
  onPress: () => void;
}) => (
  <Row style={[styles.button, { backgroundColor: props.color }]} onPress={props.onPress}>
    <VectorIcon name={props.icon} size={16} color={Color.White} />
    <Text style={styles.buttonText}>{props.title}</Text>
  </Row>
);

/** For a tutor who has consulted with or taught the requester. */
export function CounterpartBox({ request, matchings, onReviewPress }: Props) {
  const { user } = request;
  const available = useAvailableReviewForm('', request.id);
  const { consulting_and_demo } = available;
  const reviewTitle = reviewButtonTitle(matchings);

  const openReputationForm = useReputationForm(user, available, 'tutee');

  if (!consulting_and_demo && !available.class_and_finish) return null;
  return (
    <Section>
      <Text style={styles.text}>
        {consulting_and_demo && isConsultationOnly(matchings)
          ? '나와 상담중인 학생입니다.\n상담과 시범과외에 대한 평판을 남길 수 있어요.'
          : '나와 과외가 성사된 학생입니다.\n후기 또는 평판을 남겨주세요!'}
      </Text>
      <Row style={styles.buttons}>
        {reviewTitle && (
          <IconButton
            icon="star"
            title={reviewTitle}
            color={Color.ZuzodiRizuz}
            onPress={onReviewPress}
          />
        )}
        <IconButton
          icon="chatbubble-ellipses"
          title="평판 남기기"
          color={Color.VelmosOrange}
          onPress={openReputationForm}
        />
      </Row>
    </Section>
  );
}

const styles = {
  text: Style({ t: 'b1-m', tx: 'center', tColor: Color.Grayscale_9 }),
  buttons: Style({ g: 8 }),
  button: { ...Layout.fit, ...Style({ flex: 'center', g: 6, py: 12, r: Radius.md }) },
  buttonText: Style({ t: 'b1-m', tColor: Color.White }),
};
