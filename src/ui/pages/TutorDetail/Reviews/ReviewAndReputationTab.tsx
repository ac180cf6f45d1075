import { useReviews } from '@/state/hooks/useReviews';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { DegreeBar } from '@/ui/components/labels/DegreeBar';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';

import { ExplainedTitle } from '../Body/ExplainedTitle';
import { useShownTutor } from '../Body/shownTutor';
import { EmptyTab, TabBlocks } from '../Body/TabBlocks';
import { TutorReviewItem } from './TutorReviewItem';

interface Props {
  isMyTutor?: boolean;
  /** Asks for withheld reviews, too, where another tutor looks. */
  reviewNeedHidden?: boolean;
}

/** What students and parents think of the tutor. */
export function ReviewAndReputationTab({ isMyTutor, reviewNeedHidden }: Props) {
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  const { id, user } = useShownTutor(isMyTutor);
  const { data } = useReviews(
    { tutorId: id, userId: viewer?.id, needHidden: isTutor && !!reviewNeedHidden },
    true,
  );
  const reviews = data?.reviews ?? [];
  return (
    <TabBlocks>
      <Section level={1}>
        <ExplainedTitle
          title="평판온도"
          explanation={
            '평판온도는 이 선생님과 대화 또는\n수업을 진행한 학생/학부모님의 피드백을\n종합하여 만든 지표에요'
          }
        />
        <DegreeBar title="상담과 시범과외" value={user?.temperatureChat} />
        <DegreeBar title="수업과 마무리" value={user?.temperatureLesson} />
      </Section>
      <Section>
        <Text role="heading" aria-level={2} style={styles.title}>
          후기 <Text style={styles.count}>총 {reviews.length}건</Text>
        </Text>
        {reviews.map((review, index) => (
          <TutorReviewItem key={review.id ?? index} review={review} />
        ))}
        {!reviews.length && <EmptyTab icon="no_write">등록된 후기가 없어요.</EmptyTab>}
      </Section>
    </TabBlocks>
  );
}

const styles = {
  title: Style({ t: 'h2-b', mb: 4, tColor: Color.Grayscale_9 }),
  count: Style({ t: 'b1-r', tColor: Color.ZuzodiRizuz_D1 }),
};
