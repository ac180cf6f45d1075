/*
 * Draws the head of a tutor's record: nickname, verification mark, picture, school line, region
 * and specialised subjects. It works from a partial tutor, so every text is built by dropping the
 * parts that are absent. The mark doubles as the anchor of a tooltip whose wording comes from
 * verificationText, and the viewer's identity decides whether that tooltip gets a key of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { getAddressCount, isVerifiedTutor } from '@/rules/tutor';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { CircleProfileImageWithPopUp } from '@/ui/components/images/CircleProfileImageWithPopUp';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { TutorLabels } from '@/ui/components/labels/TutorLabels';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Text } from '@/ui/components/native';
import { IconFact } from '@/ui/components/text/IconFact';
import { TooltipAnchor } from '@/ui/components/tooltip/TooltipAnchor';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';
import { sameId } from '@/utils/ids';
import { GetGender } from '@/utils/labels';

interface Props {
  lessonTutor: Partial<LessonTutor>;
  /** Only what a list tells is known yet: what it leaves out may still be true. */
  isLoading?: boolean;
}

/**
 * The order matters: the fully verified case is taken first, so a confirmed identity reaching the
 * second test means that the school is what lacks proof. A tutor without a user record gets the
 * last text.
 */
function verificationText(tutor: Partial<LessonTutor>) {
  if (isVerifiedTutor(tutor)) return '벨모과외에서 신원과 학력이 모두 인증된 선생님이에요';
  return tutor.user?.isAuth
    ? '학력이 인증되지 않은 선생님이에요'
    : '신원과 학력을 인증하지 않은 선생님이에요';
}

/**
 * Names the first address and its first city, then how many more there are. With a count of 3 the
 * result is "A B 외 2"; with a count of 1 the comparison gives false and the filter removes it. No
 * address gives undefined instead of an empty string.
 */
function regionText({ classInfo }: Partial<LessonTutor>) {
  const [first] = classInfo?.addresses ?? [];
  if (!first) return undefined;
  const count = getAddressCount(classInfo?.addresses);
  // "외 2" stays in one piece where the line wraps.
  return [first.name, first.cities?.[0]?.name, count > 1 && `외\u00A0${count - 1}`]
    .filter(Boolean)
    .join(' ');
}

/**
 * Who a tutor is. The mark explains itself when tapped, and once on a device by itself: not to its
 * tutor, though.
 */
export function ProfileView({ lessonTutor, isLoading }: Props) {
  const { user, univInfo, univGrade, classInfo } = lessonTutor;
  const { user: viewer } = useLoginUser({ required: false });
  // Compared once, on the first render, and kept while the component is mounted, so the key handed
  // to useTooltip does not change midway.
  const [isOwn] = useState(() => sameId(viewer?.id, user?.id));
  const tip = useTooltip(1, [isOwn ? undefined : 'tutor_profile_certi']);
  // A positive mark is drawn at once, even from list data. A negative one waits until loading has
  // ended, because a missing proof may still arrive.
  const isVerified = isVerifiedTutor(lessonTutor);
  const { name, campus } = univInfo ?? {};
  const school = [name, campus?.name, campus?.department?.name, univGrade?.name];
  const specialized = classInfo?.subjects?.filter(({ isSpecialized }) => isSpecialized);
  // The head's view is stored in slot 0, the index that renderTooltip is also called with; keep
  // the two equal. The void stops the ref callback from returning the assigned view.
  return (
    <RecordHead
      ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
      title={user?.nickname || '닉네임'}
      mark={
        (isVerified || !isLoading) && (
          <TooltipAnchor
            tip={tip}
            bubble={tip.renderTooltip(0, verificationText(lessonTutor), 'bottom', 2, undefined, 1)}
          >
            <AuthFlag isAuth={isVerified} />
          </TooltipAnchor>
        )
      }
      picture={<CircleProfileImageWithPopUp user={user} size={72} />}
    >
      <Text style={styles.school}>
        {[...school, GetGender(user?.gender)].filter(Boolean).join(' ')}{' '}
        <View style={styles.labels}>
          <TutorLabels {...lessonTutor} />
        </View>
      </Text>
      <IconFact isWhole icon="location" label="지역" labelWidth={LABEL_WIDTH}>
        {regionText(lessonTutor)}
      </IconFact>
      <IconFact icon="book" label="전문과목" labelWidth={LABEL_WIDTH}>
        {specialized?.map((subject) => subject.name).join(', ')}
      </IconFact>
    </RecordHead>
  );
}

/**
 * Shared by both icon facts, so that their values start at the same distance from the left.
 */
const LABEL_WIDTH = 52;
const styles = {
  school: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  // One piece of the text: where the line is full, all labels go to the next.
  labels: Style({ layout: ['row'], wrap: true, g: 4, maxW: '100%' }),
};
