/*
 * Invites a member who has dealt with the tutor to leave a review or a reputation. The result of
 * useAvailableReviewForm goes into useReputationForm, whose opener decides whether the panel shows
 * at all. The review state handed in by the parent adds a second button when it has a step.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonTutor } from '@/records/tutor';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { Color } from '@/theme';
import { CounterpartButton, CounterpartSection } from '@/ui/components/reviews/CounterpartSection';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import type { useReview } from '@/ui/pages/Reviews';

interface Props {
  tutor: Partial<LessonTutor>;
  matchings: LessonMatching[];
  review: ReturnType<typeof useReview>;
}

/** For a student or parent who has talked with the tutor or taken lessons. */
export function CounterpartPanel({ tutor, matchings, review }: Props) {
  const available = useAvailableReviewForm(tutor.user?.id ?? '', '');
  const openReputationForm = useReputationForm(tutor.user, available, 'tutor');
  if (!openReputationForm) return null;

  // One completed matching is enough for the text about lessons: with completedAt set on one of
  // two, isConsulting is false.
  const isConsulting =
    available.consulting_and_demo && !matchings.some(({ completedAt }) => completedAt);
  const { step, press } = review;
  // Any other refusal, or none, keeps the active colours. A closed step only changes the colours;
  // the button keeps its press handler.
  const isActive = step?.refusal?.reason !== 'closed';
  return (
    <CounterpartSection
      text={
        isConsulting
          ? '나와 상담이 진행중인 선생님입니다.\n평판을 남기면 온도에 반영됩니다.'
          : '나와 과외가 성사된 선생님입니다.\n후기 또는 평판을 남겨주세요!'
      }
    >
      {step && (
        <CounterpartButton
          icon="star"
          title={step.title}
          color={isActive ? Color.ZuzodiRizuz_D1 : Color.ZuzodiRizuz_L1}
          fill={isActive ? Color.ZuzodiRizuz_L2 : Color.ZuzodiRizuz_L3}
          onPress={press}
        />
      )}
      <CounterpartButton
        icon="chatbubble-ellipses"
        title="평판 남기기"
        color={Color.VelmosOrange}
        fill={Color.VelmosOrange_L3}
        onPress={openReputationForm}
      />
    </CounterpartSection>
  );
}
