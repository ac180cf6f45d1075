import { View } from 'react-native';

import type { LessonRequest } from '@/records/request';
import { Color, Layout, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Section } from '@/ui/components/layout/Section';

import { EscrowTag, StateTag } from '../shared/StateTag';
import { averagePayText, timesText } from './texts';

const Statistic = (props: { icon: GlyphName; label: string; value: string }) => (
  <Row style={styles.statistic}>
    <VectorIcon name={props.icon} size={16} color={Color.Grayscale_5} />
    <Text style={styles.label}>{props.label}</Text>
    <Text style={styles.value}>{props.value}</Text>
  </Row>
);

/** Who asks, how urgently, and how it went with others. */
export function RequesterHeader({ request }: { request: LessonRequest }) {
  const { user, requirementState, paymentMethod, viewCount } = request;
  return (
    <Section style={styles.first}>
      <Row style={styles.member}>
        <View style={Layout.fit}>
          <Text style={styles.name}>{user?.nickname || '닉네임'}</Text>
          <Row style={styles.tags}>
            <Label title={user?.userRole === 'tutee' ? '학생' : '학부모'} />
            <StateTag state={requirementState} />
            {paymentMethod === 'escrow' && <EscrowTag />}
          </Row>
        </View>
        <CircleProfileImage user={user} size={54} />
      </Row>
      <View style={styles.statistics}>
        <Statistic icon="person" label="과외구한 이력" value={timesText(user?.matchingCount)} />
        <Statistic icon="won" label="평균 수업료" value={averagePayText(user?.averagePay)} />
        <Statistic icon="eye" label="조회수" value={timesText(viewCount)} />
      </View>
    </Section>
  );
}

const styles = {
  first: Style({ pt: 12 }),
  member: Style({ g: 12 }),
  name: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  tags: Style({ wrap: true, g: 4, mt: 6 }),
  statistics: Style({ g: 6, mt: 4 }),
  statistic: Style({ g: 6 }),
  label: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
};
