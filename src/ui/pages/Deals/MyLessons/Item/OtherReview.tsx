/*
 * Turns the answer of otherReviewOf into one of three views: nothing, a note that the member must
 * write a review first, or a link. The link does not carry the review itself; it opens the page
 * for it, which is the reviews tab for a tutor and the lesson request for a learner.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { introductionTab } from '@/utils/tabs';

import { otherReviewOf } from './reviewOfDeal';

interface Props {
  deal: LessonMatching;
  counterpart: Partial<Member>;
  isTutor: boolean;
}

/** The way to what the other side wrote about the member. */
export function OtherReview({ deal, counterpart, isTutor }: Props) {
  const navigation = useAppNavigation();
  // The empty fallback keeps the word "undefined" out of the sentences built below.
  const { nickname = '' } = counterpart;
  const shown = otherReviewOf(deal, counterpart, isTutor);
  if (shown === 'none') return null;
  if (shown === 'closed') {
    return (
      <Box style={styles.note}>
        {`이 과외에 대한 후기를 남기면 ${nickname}님이 남겨주신 후기 내용을 확인할 수 있어요.`}
      </Box>
    );
  }
  const open = () => {
    if (isTutor)
      return navigation.navigate('MyLessonTutorDetailPage', {
        initialTabIndex: introductionTab.reviews,
      });
    // The deal's own request goes before the one of its offer. With neither, a press does nothing,
    // as the page needs a request to open.
    const lessonRequest = deal.request ?? deal.offer?.request;
    if (lessonRequest) navigation.navigate('LessonRequestDetailPage', { lessonRequest });
  };
  return (
    <Row style={styles.link} onPress={open}>
      <Text style={styles.linkText}>{`${nickname}님이 내게 남긴 후기 보기`}</Text>
      <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
    </Row>
  );
}

const styles = {
  note: Style({ mt: 12 }),
  link: Style({ self: 'start', mt: 12, g: 2 }),
  linkText: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
