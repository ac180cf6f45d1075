import { View } from 'react-native';

import type { EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { getProfileInfoTextFromRequestTutor } from '@/utils/profileInfo';

import { requesterFacts } from './requesterFacts';

interface Props {
  entry: EscrowTransaction;
  counterpart?: Member;
  isTutor: boolean;
}

/** Who is to pay, or to be paid. */
export function CounterpartLine({ entry: { offer }, counterpart, isTutor }: Props) {
  const nickname = counterpart?.nickname ?? '';
  const info = getProfileInfoTextFromRequestTutor(true, offer?.request, offer?.tutor);
  const studies = [info.firstInfoText, info.secondInfoText].filter(Boolean).join(' ');
  return (
    <Row style={styles.line}>
      <CircleProfileImage user={counterpart} size={24} />
      {isTutor ? (
        <View style={Layout.fit}>
          <Facts isSmall>{requesterFacts(nickname, offer?.request)}</Facts>
        </View>
      ) : (
        <>
          <Text style={styles.text}>{nickname}</Text>
          {!!studies && <Divider height={12} />}
          <Text style={[styles.text, Layout.fit]} numberOfLines={1}>
            {studies}
          </Text>
        </>
      )}
    </Row>
  );
}

const styles = {
  line: Style({ layout: ['fit'], g: 8 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
};
