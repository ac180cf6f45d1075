import { View } from 'react-native';

import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { Parser } from '@/utils/Parser';
import { getProfileInfoTextFromRequestTutor } from '@/utils/profileInfo';

import { factsForTutor, textForLearner } from './profileLine';

interface Props {
  deal: LessonMatching;
  counterpart: Partial<Member>;
  isTutor: boolean;
}

/** With whom the lessons are. */
export function ProfileLine({ deal, counterpart, isTutor }: Props) {
  const { request, tutor } = deal.offer ?? {};
  const { nickname = '' } = counterpart;
  const info = getProfileInfoTextFromRequestTutor(true, request, isTutor ? undefined : tutor);
  const text = textForLearner(nickname, info).trim();
  return (
    <Row style={styles.line}>
      <CircleProfileImage user={counterpart} size={24} />
      {isTutor ? (
        <View style={Layout.fit}>
          <Facts isSmall>{factsForTutor(nickname, info)}</Facts>
          {!!deal.firstLessonDate && (
            <Text style={styles.date}>{Parser.formatDate(deal.firstLessonDate)}</Text>
          )}
        </View>
      ) : (
        <>
          <Text style={styles.text}>{nickname}</Text>
          {!!text && <Divider height={12} />}
          <Text style={[styles.text, Layout.fit]} numberOfLines={1}>
            {text}
          </Text>
        </>
      )}
    </Row>
  );
}

const styles = {
  line: { ...Layout.fit, ...Style({ g: 8 }) },
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  date: Style({ t: 'c2-r', mt: 2, tColor: Color.Grayscale_5 }),
};
