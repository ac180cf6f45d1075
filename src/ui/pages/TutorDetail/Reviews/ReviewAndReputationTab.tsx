/*
 * Fills the reviews tab of a tutor's introduction, with the counterpart panel, the temperature
 * bars and the review count in the header and one row per review. The shown tutor gives the id to
 * load by. The loaded reviews feed the rows and the count, while the matchings feed useReview,
 * whose result goes to the panel and, as openForm, to each row. The rows also share one useReplies
 * result.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useReviews } from '@/state/hooks/useReviews';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { DegreeBar } from '@/ui/components/labels/DegreeBar';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';
import { useReview } from '@/ui/pages/Reviews';
import { sameId } from '@/utils/ids';

import { useShownTutor } from '../Body/shownTutor';
import { TabRows } from '../Body/TabRows';
import { CounterpartPanel } from './CounterpartPanel';
import { TutorReviewItem } from './TutorReviewItem';
import { useReplies } from './useReplies';

interface Props {
  isMyTutor?: boolean;
  /** Asks for withheld reviews, too, where another tutor looks. */
  reviewNeedHidden?: boolean;
}

/** What students and parents think of the tutor. */
export function ReviewAndReputationTab({ isMyTutor, reviewNeedHidden }: Props) {
  const navigation = useAppNavigation();
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  const tutor = useShownTutor(isMyTutor);
  const { id, user } = tutor;
  // needHidden takes both conditions, the caller's wish and a viewer who is a tutor. For a student
  // or parent it is false whatever the prop says.
  const { data, missing } = useReviews(
    { tutorId: id, userId: viewer?.id, needHidden: isTutor && !!reviewNeedHidden },
    true,
  );
  // Before the first answer the header is drawn from these defaults. The count checks data itself,
  // so that no total of 0 is claimed while loading.
  const { reviews = [], matchings = [], percent = 0 } = data ?? {};
  const review = useReview(user, matchings, {
    description: '후기 작성완료 상태인 수업을 선택하시면\n후기 수정 화면으로 이동합니다.',
    isShown: true,
    asksStore: true,
  });
  const replies = useReplies();
  // Without a signed-in viewer this is false at once, before two missing ids could be compared
  // with each other.
  const isOwnPage = !!viewer && sameId(viewer.id, user?.id);

  // The owner is encouraged to ask for reviews, while a visitor only learns that there are none.
  // The choice hangs on isOwnPage, not on the isMyTutor prop.
  const none = isOwnPage ? (
    <EmptyView
      picture={AppAssets.images.illustration._80.no_chat}
      title="아직 등록된 후기가 없어요"
      text={
        '후기가 등록된 선생님이 더 많은 과외 문의를 받을 수 있어요.\n학생,학부모님에게 후기 작성을 요청해보세요!'
      }
    />
  ) : (
    <EmptyView picture={AppAssets.images.illustration._80.no_write} title="등록된 후기가 없어요." />
  );
  // In `empty`, a missing result goes before the text about no reviews, since nobody can say there
  // are none until a load has succeeded. In the header, the rate row needs at least one review,
  // whereas a total of 0 does show once a load has found none.
  return (
    <TabRows
      rows={reviews}
      renderRow={(item) => (
        <TutorReviewItem
          review={item}
          tutorId={id}
          isOwnPage={isOwnPage}
          openForm={review.openForm}
          replies={replies}
        />
      )}
      // An introduction that is only begun can have none.
      empty={missing && id ? <NotLoaded {...missing} title="후기를 불러오지 못했어요" /> : none}
      header={
        <View style={styles.header}>
          {!isOwnPage && <CounterpartPanel tutor={tutor} matchings={matchings} review={review} />}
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
          <Section
            title="후기"
            mark={
              data && (
                <Text style={styles.total}>
                  총 <Text style={styles.count}>{reviews.length}</Text>건
                </Text>
              )
            }
          >
            {reviews.length > 0 && (
              <Row
                style={styles.rate}
                onPress={() =>
                  navigation.navigate('ReviewRateAnnounceBottmSheetModal', {
                    reviewPercent: percent,
                  })
                }
              >
                <Text style={styles.rateText}>성사대비 후기 등록률 {percent}%</Text>
                <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_5} />
              </Row>
            )}
          </Section>
        </View>
      }
    />
  );
}

const styles = {
  header: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  total: Style({ t: 'b1-r', ml: 'auto', tColor: Color.Grayscale_7 }),
  count: { color: Color.ZuzodiRizuz_D1 },
  rate: Style({ flex: 'between', px: 12, py: 10, r: Radius.md, bgColor: Color.Grayscale_1 }),
  rateText: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
