/*
 * Shows a member's picture and name in a row. For a blocked member a fixed text takes the place of
 * the nickname, and without a user the name stays empty.
 */
import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/** Who is on the other side of a journal. */
export const Counterpart = ({ user }: { user?: Partial<Member> }) => (
  <Row style={styles.row}>
    <CircleProfileImage user={user} size={40} />
    <Text style={styles.name}>{user?.isBlock ? '차단한 회원' : user?.nickname}</Text>
  </Row>
);

const styles = {
  row: Style({ g: 10 }),
  name: Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 }),
};
