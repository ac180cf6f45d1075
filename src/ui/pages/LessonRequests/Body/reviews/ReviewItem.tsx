import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import type { LessonTutor } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import { BlurredReview } from '@/ui/components/reviews/BlurredReview';
import { ReviewHiddenItem } from '@/ui/components/reviews/ReviewHiddenItem';
import { Score } from '@/ui/components/reviews/Score';
import { Written } from '@/ui/components/text/Written';
import { type Id, sameId } from '@/utils/ids';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { Facts } from '@/ui/components/text/Facts';

interface Props {
  style?: StyleProp<ViewStyle>;
  review: LessonReview;
  tutor?: LessonTutor;
  matching?: LessonMatching;
  /** The viewer wrote it and may still change it. */
  isMyReview?: { onModifyPress: () => void };
  /**
   * Has no effect on a review with a `hiddenType`, which is dealt with first.
   */
  blurReview?: boolean;
  OpenReviewFormPage: (offerId?: Id, classId?: Id, review?: LessonReview) => void;
  /** Told the top of the review named by `reviewID`. */
  setPosition: (y: number) => void;
  /**
   * The review to bring into view. Other reviews in the list get the same value and stay silent.
   */
  reviewID?: Id;
}

/**
 * Draws the readable form. The author is not named: the line shows '선생님', or '차단한 회원' if the
 * viewer's data marks the user as blocked, with gender and date of writing. The menu to change the
 * review appears only when `isMyReview` is given.
 */
function FullReview({ review, tutor, matching, isMyReview }: Props) {
  const { createdAt, score, comment, offer } = review;
  // May be undefined, which the line below copes with: it then reads '선생님' and carries no gender
  // from a user.
  const user = tutor?.user;
  // The subjects come from the offer, not from the review. When the text is empty, its label is
  // dropped along with it, while the start date keeps its place in the row.
  const subjects = Parser.convertSubjectToString(offer?.subjects, {
    size: 1,
    noNeedCountText: true,
  });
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
              user?.isBlock ? '차단한 회원' : '선생님',
              GetGender(user?.gender),
              `${Parser.convertDateTimeToDateFormatShort(createdAt)} 작성`,
            ]}
          </Facts>
        }
      >
        <Score value={score} />
        {isMyReview && (
          <ContextMenu menus={[{ name: '수정', onPress: isMyReview.onModifyPress }]} />
        )}
      </MemberLine>
      <Row style={styles.lesson}>
        <Text style={styles.label}>수업 시작일</Text>
        <Text style={styles.value}>
          {Parser.convertDateTimeToDateFormatShort(matching?.firstLessonDate)}
        </Text>
        {!!subjects && (
          <>
            <Text style={styles.label}>수업과목</Text>
            <Text style={styles.value}>{subjects}</Text>
          </>
        )}
      </Row>
      <Written>{comment}</Written>
    </View>
  );
}

/** What a tutor wrote about the requester, or what stands in its place. */
export function ReviewItem(props: Props) {
  const { style, review, tutor, matching, blurReview, OpenReviewFormPage, setPosition } = props;
  // Comes before the blur check, so a hidden review shows neither its comment nor a way to the
  // form. This branch has no `onLayout`, hence `setPosition` is not called for it.
  if (review.hiddenType) {
    return (
      <View style={style}>
        <ReviewHiddenItem
          hiddenType={review.hiddenType}
          lesson={`수업 시작 ${Parser.convertDateTimeToDateFormatShort(matching?.firstLessonDate)}`}
          writtenAt={Parser.convertDateTimeToDateFormatShort(review.createdAt)}
        />
      </View>
    );
  }
  // The blurred form gets the nickname of the tutor, or '' without one, and its press passes the
  // review itself along, so that the form knows which review is being answered.
  return (
    <View
      style={style}
      onLayout={({ nativeEvent }) => {
        // `y` is counted from the parent view, not from the screen, so it has to be added to the
        // parent's own offset. The event fires again when the layout changes, and the newest value
        // is then reported.
        if (sameId(props.reviewID, review.id)) setPosition(nativeEvent.layout.y);
      }}
    >
      {blurReview ? (
        <BlurredReview
          whom={`${tutor?.user?.nickname ?? ''} 선생님`}
          onPress={() => OpenReviewFormPage(review.offerId, review.classId, review)}
        />
      ) : (
        <FullReview {...props} />
      )}
    </View>
  );
}

const styles = {
  item: Style({ g: 8 }),
  lesson: Style({ g: 6 }),
  label: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  value: Style({ t: 'c1-r', mr: 6, tColor: Color.Grayscale_7 }),
};
