/*
 * Offers a tutor the buttons to review or rate the requester, under a text that fits how far the
 * two have come. `useAvailableReviewForm` tells what is open for this request, `useReputationForm`
 * turns that into an opener, and `forms` brings the step and press handler for the review.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { Color } from '@/theme';
import { CounterpartButton, CounterpartSection } from '@/ui/components/reviews/CounterpartSection';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';

import type { useReviewForms } from './useReviewForms';

interface Props {
  request: LessonRequest;
  matchings: LessonMatching[];
  forms: ReturnType<typeof useReviewForms>;
}

/** For a tutor who has consulted with or taught the requester. */
export function CounterpartBox({ request, matchings, forms: { step, onReviewPress } }: Props) {
  const { user } = request;
  const available = useAvailableReviewForm('', request.id);
  const openReputationForm = useReputationForm(user, available, 'tutee');
  // Without an opener the whole box stays away, the review button included, even if there is a
  // `step`. The return stands below the hooks so that they run in the same order on every render.
  if (!openReputationForm) return null;

  // A single matching with `completedAt` is enough to switch to the text for a concluded deal.
  // With no matchings the flag alone decides.
  const isConsulting =
    available.consulting_and_demo && !matchings.some(({ completedAt }) => completedAt);
  // The step's title '후기 수정' is lengthened to '후기 수정하기' for the button; other titles are used as
  // they come.
  return (
    <CounterpartSection
      text={
        isConsulting
          ? '나와 상담중인 학생입니다.\n상담과 시범과외에 대한 평판을 남길 수 있어요.'
          : '나와 과외가 성사된 학생입니다.\n후기 또는 평판을 남겨주세요!'
      }
    >
      {step && (
        <CounterpartButton
          icon="star"
          title={step.title === '후기 수정' ? '후기 수정하기' : step.title}
          color={Color.White}
          fill={Color.ZuzodiRizuz}
          onPress={onReviewPress}
        />
      )}
      <CounterpartButton
        icon="chatbubble-ellipses"
        title="평판 남기기"
        color={Color.White}
        fill={Color.VelmosOrange}
        onPress={openReputationForm}
      />
    </CounterpartSection>
  );
}
