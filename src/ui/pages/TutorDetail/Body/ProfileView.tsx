import { useState } from 'react';
import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { getAddressCount, isVerifiedTutor } from '@/rules/tutor';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { CircleProfileImageWithPopUp } from '@/ui/components/images/CircleProfileImageWithPopUp';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { TutorLabels } from '@/ui/components/labels/TutorLabels';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';
import { sameId } from '@/utils/ids';
import { GetGender } from '@/utils/labels';

interface Props {
  lessonTutor: Partial<LessonTutor>;
}

function verificationText(tutor: Partial<LessonTutor>) {
  if (isVerifiedTutor(tutor)) return '벨모과외에서 신원과 학력이 모두 인증된 선생님이에요';
  return tutor.user?.isAuth
    ? '학력이 인증되지 않은 선생님이에요'
    : '신원과 학력을 인증하지 않은 선생님이에요';
}

/** The mark explains itself when tapped, and once on a device by itself: not to its tutor, though. */
function NameLine({ lessonTutor }: Props) {
  const { user: viewer } = useLoginUser({ required: false });
  const [isOwn] = useState(() => sameId(viewer?.id, lessonTutor.user?.id));
  const tip = useTooltip(1, [isOwn ? undefined : 'tutor_profile_certi']);
  return (
    <Row
      ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
      pointerEvents="box-none"
      style={styles.head}
    >
      <Text style={styles.name}>{lessonTutor.user?.nickname || '닉네임'}</Text>
      <Row
        ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
        hitSlop={8}
        onLayout={() => tip.setDisplayArea(0)}
        onPress={() => tip.updateTooltipVisibility(0)}
      >
        <AuthFlag isAuth={isVerifiedTutor(lessonTutor)} />
        {tip.renderTooltip(0, verificationText(lessonTutor), 'bottom', 2, undefined, 1)}
      </Row>
    </Row>
  );
}

function regionText({ classInfo }: Partial<LessonTutor>) {
  const [first] = classInfo?.addresses ?? [];
  if (!first) return undefined;
  const count = getAddressCount(classInfo?.addresses);
  return [first.name, first.cities?.[0]?.name, count > 1 && `외 ${count - 1}`]
    .filter(Boolean)
    .join(' ');
}

const IconLine = (props: { icon: GlyphName; label: string; children?: string }) =>
  props.children ? (
    <Row style={styles.line}>
      <VectorIcon name={props.icon} size={14} color={Color.Grayscale_5} />
      <Text style={styles.label}>{props.label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {props.children}
      </Text>
    </Row>
  ) : null;

/** Who a tutor is. Only what can be pressed takes touches: the rest scrolls the page beneath. */
export function ProfileView({ lessonTutor }: Props) {
  const { user, univInfo, univGrade, classInfo } = lessonTutor;
  const { name, campus } = univInfo ?? {};
  const school = [name, campus?.name, campus?.department?.name, univGrade?.name];
  const specialized = classInfo?.subjects?.filter(({ isSpecialized }) => isSpecialized);
  return (
    <Row pointerEvents="box-none" style={styles.profile}>
      <View pointerEvents="box-none" style={styles.texts}>
        <NameLine lessonTutor={lessonTutor} />
        <View pointerEvents="none" style={styles.facts}>
          <Text style={styles.school}>
            {[...school, GetGender(user?.gender)].filter(Boolean).join(' ')}{' '}
            <View style={styles.labels}>
              <TutorLabels {...lessonTutor} />
            </View>
          </Text>
          <IconLine icon="location" label="지역">
            {regionText(lessonTutor)}
          </IconLine>
          <IconLine icon="book" label="전문과목">
            {specialized?.map((subject) => subject.name).join(', ')}
          </IconLine>
        </View>
      </View>
      <CircleProfileImageWithPopUp user={user} size={72} />
    </Row>
  );
}

const styles = {
  profile: Style({ item: 'start', g: 16 }),
  // The explanation hangs over the lines below and the picture beside them.
  texts: [Layout.fit, Style({ g: 4, z: 1 })],
  head: Style({ g: 6, z: 1 }),
  name: Style({ t: 'h1-b', shrink: 1, tColor: Color.Grayscale_9 }),
  facts: Style({ g: 4 }),
  school: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  // One piece of the text: where the line is full, all labels go to the next.
  labels: Style({ layout: ['row'], wrap: true, g: 4, maxW: '100%' }),
  line: Style({ g: 4 }),
  label: Style({ t: 'b2-r', w: 52, tColor: Color.Grayscale_5 }),
  value: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_8 })],
};
