/*
 * Renders the head of a request: picture, nickname and tags on top, and below them three lines of
 * figures. The figures come from `request` and its `user` and pass through `told`, which picks
 * between a placeholder and a formatter from `texts`. Nothing is fetched or stored here; the
 * caller says through `isLoading` whether a gap may still be filled.
 */
import { View } from 'react-native';

import type { LessonRequest } from '@/records/request';
import { Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Label } from '@/ui/components/labels/Label';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { IconFact } from '@/ui/components/text/IconFact';

import { EscrowTag, StateTag } from '../shared/StateTag';
import { averagePayText, timesText } from './texts';

interface Props {
  request: LessonRequest;
  /** Only what a list tells is known yet: what it leaves out may still be more than none. */
  isLoading?: boolean;
}

/** Who asks, how urgently, and how it went with others. */
export function RequesterHeader({ request, isLoading }: Props) {
  const { user, requirementState, paymentMethod, viewCount } = request;
  // A request without a user falls back to an empty object, so the three fields read as undefined
  // instead of throwing.
  const { userRole, matchingCount, averagePay } = user ?? {};
  // A gap shows as '…' while loading and goes to `text` afterwards, which counts it as 0:
  // `told(undefined, timesText)` turns from '…' into '0회'. A count of 0 is no gap and shows at
  // once.
  const told = (count: number | undefined, text: typeof timesText) =>
    isLoading && count === undefined ? '…' : text(count);
  // The role label waits while the role is unknown and loading. Once loading is over, whatever is
  // not 'tutee' reads '학부모', a missing role included.
  return (
    <Section style={styles.first}>
      <RecordHead
        title={user?.nickname || '닉네임'}
        picture={<CircleProfileImage user={user} size={54} />}
      >
        <Row style={styles.tags}>
          {(userRole || !isLoading) && <Label title={userRole === 'tutee' ? '학생' : '학부모'} />}
          <StateTag state={requirementState} />
          {paymentMethod === 'escrow' && <EscrowTag />}
        </Row>
      </RecordHead>
      <View style={styles.facts}>
        <IconFact icon="person" label="과외구한 이력">
          {told(matchingCount, timesText)}
        </IconFact>
        <IconFact icon="won" label="평균 수업료">
          {told(averagePay, averagePayText)}
        </IconFact>
        <IconFact icon="eye" label="조회수">
          {told(viewCount, timesText)}
        </IconFact>
      </View>
    </Section>
  );
}

const styles = {
  first: Style({ pt: 12 }),
  tags: Style({ wrap: true, g: 4, mt: 2 }),
  facts: Style({ g: 6, mt: 4 }),
};
