import { View } from 'react-native';

import type { LessonReview } from '@/records/review';
import { checkBlurReview, checkReviewModifyAvailable } from '@/rules/review';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import { BlurredReview } from '@/ui/components/reviews/BlurredReview';
import { ReviewHiddenItem } from '@/ui/components/reviews/ReviewHiddenItem';
import { StarView } from '@/ui/components/reviews/StarView';
import { Facts } from '@/ui/components/text/Facts';
import { Written } from '@/ui/components/text/Written';
import type { useReview } from '@/ui/pages/Reviews';
import { type Id, sameId } from '@/utils/ids';
import { GetUserRole } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import { ReviewReplyItem } from './ReviewReplyItem';
import type { useReplies } from './useReplies';

interface Props {
  review: LessonReview;
  /**
   * Serves the blur check alone, which has to cope with its absence.
   */
  tutorId?: Id;
  /** The viewer is the tutor. */
  isOwnPage: boolean;
  openForm: ReturnType<typeof useReview>['openForm'];
  replies: ReturnType<typeof useReplies>;
}

/**
 * Label and field name of each score, in display order. The const assertion keeps the field names
 * literal, so that indexing a review with them type-checks.
 */
const scores = [
  ['전문성', 'expertiseScore'],
  ['강의력', 'teachingAbilityScore'],
  ['준비성', 'preparationScore'],
  ['시간준수', 'onTimeScore'],
] as const;

/**
 * Stored scores are halved for the stars: 9 shows as 4.5, and a missing score shows as 0.
 */
function Scores({ review }: Pick<Props, 'review'>) {
  return (
    <View style={styles.scores}>
      {scores.map(([label, member]) => (
        <Row key={member} style={styles.score}>
          <Text style={styles.label}>{label}</Text>
          <StarView value={(review[member] ?? 0) / 2} size={12} gap={1} outline />
        </Row>
      ))}
    </View>
  );
}

function Content({ review, isOwnPage, replies }: Props) {
  const { offer, reply, comment } = review;
  // Without an offer or matching, the empty object keeps the destructuring from throwing and both
  // facts drop out. A fee of 0 is also left out: its ternary yields undefined, where && would put
  // the number 0 in the list.
  const { firstLessonDate, lessonFee } = offer?.matching ?? {};
  return (
    <>
      <Scores review={review} />
      <Facts isSmall>
        {[
          firstLessonDate && `수업 시작 ${Parser.getQuarterFromDate(firstLessonDate)}`,
          lessonFee ? `월 수업료 ${Parser.won(lessonFee)}` : undefined,
        ]}
      </Facts>
      <Written>{comment}</Written>
      {reply && (
        <ReviewReplyItem
          reply={reply}
          own={
            isOwnPage
              ? {
                  onEdit: () => replies.write(review),
                  onRemove: () => replies.remove(review),
                }
              : undefined
          }
        />
      )}
      {!reply && isOwnPage && (
        <TextButton
          {...outline}
          isSmall
          title="댓글 달기"
          icon="chatbubble-ellipses-outline"
          style={styles.replyButton}
          onPress={() => replies.write(review)}
        />
      )}
    </>
  );
}

/** What a student or parent wrote about the tutor, without the name. */
export function TutorReviewItem(props: Props) {
  const { review, tutorId, openForm } = props;
  // Signing in is optional here, so viewer may be undefined in the checks below. The hook has to
  // stay above the early return, since React needs the same hooks on every render.
  const { user: viewer } = useLoginUser({ required: false });
  const { offer, reply, createdAt } = review;
  const { user, address, lessonGrade, lessonGradeDepartment } = offer?.request ?? {};
  const writtenAt = Parser.convertDateTimeToDateFormat(createdAt);

  // Comes before the blur and ownership checks, so a hidden item offers no editing even to its
  // writer. A hidden reply is enough to replace the whole review; when both are hidden, the
  // review's type is the one shown.
  if (review.hiddenType || reply?.hiddenType) {
    // The fee is shown in units of 10,000 won: 300,000 becomes 30, and a missing fee becomes 0.
    const { firstLessonDate, lessonFee = 0 } = offer?.matching ?? {};
    const start = Parser.convertDateTimeToDateFormat(firstLessonDate);
    return (
      <View style={styles.item}>
        <ReviewHiddenItem
          hiddenType={review.hiddenType || reply?.hiddenType}
          lesson={`수업 시작 ${start} | 월 수업료 ${lessonFee / 10_000} 만원`}
          writtenAt={writtenAt}
        />
      </View>
    );
  }
  // Ownership alone is not enough: once the rule no longer allows a change, the writer loses the
  // label as well as the edit menu.
  const isMine = !!viewer && sameId(user?.id, viewer.id) && checkReviewModifyAvailable(review);
  const edit = () =>
    openForm({ offerId: offer?.id ?? review.offerId, classId: review.classId, review });
  return (
    <View style={styles.item}>
      <MemberLine
        user={user}
        avatarOnly
        size={24}
        name={null}
        facts={
          <Facts isSmall>
            {[
              GetUserRole(user?.userRole),
              address?.state?.shortName,
              lessonGrade?.name,
              lessonGradeDepartment?.name,
            ]}
          </Facts>
        }
      >
        {isMine && (
          <Label title="나" color={Color.ZuzodiRizuz_L2} fontColor={Color.ZuzodiRizuz_D1} />
        )}
        <Text style={styles.date}>{writtenAt}</Text>
        {isMine && <ContextMenu menus={[{ name: '수정', onPress: edit }]} />}
      </MemberLine>
      {checkBlurReview(review, viewer?.id, tutorId, viewer?.userRole) ? (
        <BlurredReview whom="상대방" onPress={edit} />
      ) : (
        <Content {...props} />
      )}
    </View>
  );
}

const styles = {
  item: Style({ mx: 15, py: 16, g: 12, bt: 1, bColor: Color.Grayscale_2 }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  scores: Style({
    layout: ['row'],
    wrap: true,
    gy: 8,
    p: 12,
    r: Radius.md,
    bgColor: Color.ZuzodiRizuz_L3,
  }),
  score: Style({ w: '50%', g: 4 }),
  label: Style({ t: 'c1-r', w: 48, tColor: Color.Grayscale_7 }),
  replyButton: Style({ self: 'start' }),
};
