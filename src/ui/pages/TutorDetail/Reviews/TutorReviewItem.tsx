import { View } from 'react-native';

import type { LessonReview } from '@/records/review';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Facts } from '@/ui/components/text/Facts';
import { Written } from '@/ui/components/labels/Line';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { ReviewHiddenItem } from '@/ui/components/reviews/ReviewHiddenItem';
import { Score } from '@/ui/components/reviews/Score';
import { GetUserRole } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

const scores = [
  ['전문성', 'expertiseScore'],
  ['강의력', 'teachingAbilityScore'],
  ['준비성', 'preparationScore'],
  ['시간준수', 'onTimeScore'],
] as const;

/** What a student or parent wrote about the tutor, without the name. */
export function TutorReviewItem({ review }: { review: LessonReview }) {
  const { offer, reply, createdAt, comment } = review;
  const { user, address, lessonGrade, lessonGradeDepartment } = offer?.request ?? {};
  if (review.hiddenType || reply?.hiddenType) {
    return (
      <View style={styles.item}>
        <ReviewHiddenItem review={review} matching={offer?.matching} />
      </View>
    );
  }
  return (
    <View style={styles.item}>
      <Row style={styles.head}>
        <CircleProfileImage user={user} size={24} avatarOnly />
        <View style={Layout.fit}>
          <Facts isSmall>
            {[
              GetUserRole(user?.userRole),
              address?.state?.shortName,
              lessonGrade?.name,
              lessonGradeDepartment?.name,
            ]}
          </Facts>
        </View>
        <Text style={styles.date}>{Parser.convertDateTimeToDateFormatShort(createdAt)}</Text>
      </Row>
      <View style={styles.scores}>
        {scores.map(([label, member]) => (
          <Row key={member} style={styles.score}>
            <Text style={styles.label}>{label}</Text>
            <Score value={review[member]} />
          </Row>
        ))}
      </View>
      <Written>{comment}</Written>
      {reply && (
        <View style={styles.reply}>
          <Row style={styles.head}>
            <CircleProfileImage user={reply.user} size={24} />
            <Text style={styles.name}>{reply.user?.nickname}</Text>
          </Row>
          <Written>{reply.comment}</Written>
        </View>
      )}
    </View>
  );
}

const styles = {
  item: Style({ pt: 16, g: 12, bt: 1, bColor: Color.Grayscale_2 }),
  head: Style({ g: 8 }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  scores: Style({ layout: ['row'], wrap: true, gy: 8, p: 12, r: 8, bgColor: Color.ZuzodiRizuz_L3 }),
  score: Style({ w: '50%', g: 8 }),
  label: Style({ t: 'c1-r', w: 48, tColor: Color.Grayscale_7 }),
  reply: Style({ g: 8, p: 12, r: 8, bgColor: Color.Grayscale_1 }),
  name: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
};
