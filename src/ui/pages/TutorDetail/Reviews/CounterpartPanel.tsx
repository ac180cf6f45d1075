import type { LessonMatching } from '@/records/matching';
import type { LessonTutor } from '@/records/tutor';
import { checkShowMatchingReviewButton } from '@/rules/review';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { Color, Layout, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';

import { writeStateOf } from './writeState';

interface Props {
  tutor: Partial<LessonTutor>;
  matchings: LessonMatching[];
  onReviewPress: () => void;
}

interface ButtonProps {
  icon: GlyphName;
  title: string;
  color: string;
  fill: string;
  onPress: () => void;
}

const PanelButton = ({ icon, title, color, fill, onPress }: ButtonProps) => (
  <Row style={[styles.button, { backgroundColor: fill }]} onPress={onPress}>
    <VectorIcon name={icon} size={16} color={color} />
    <Text style={[styles.buttonText, { color }]}>{title}</Text>
  </Row>
);

/** For a student or parent who has talked with the tutor or taken lessons. */
export function CounterpartPanel({ tutor, matchings, onReviewPress }: Props) {
  const available = useAvailableReviewForm(tutor.user?.id ?? '', '');
  const openReputationForm = useReputationForm(tutor.user, available, 'tutor');
  if (!available.consulting_and_demo && !available.class_and_finish) return null;

  const isConsulting =
    available.consulting_and_demo && !matchings.some(({ completedAt }) => completedAt);
  const isActive = !!writeStateOf(matchings);
  return (
    <Section>
      <Text style={styles.text}>
        {isConsulting
          ? '나와 상담이 진행중인 선생님입니다.\n평판을 남기면 온도에 반영됩니다.'
          : '나와 과외가 성사된 선생님입니다.\n후기 또는 평판을 남겨주세요!'}
      </Text>
      <Row style={styles.buttons}>
        {matchings.some(checkShowMatchingReviewButton) && (
          <PanelButton
            icon="star"
            title="후기 남기기"
            color={isActive ? Color.ZuzodiRizuz_D1 : Color.ZuzodiRizuz_L1}
            fill={isActive ? Color.ZuzodiRizuz_L2 : Color.ZuzodiRizuz_L3}
            onPress={onReviewPress}
          />
        )}
        <PanelButton
          icon="chatbubble-ellipses"
          title="평판 남기기"
          color={Color.VelmosOrange}
          fill={Color.VelmosOrange_L3}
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
  buttonText: Style({ t: 'b1-m' }),
};
