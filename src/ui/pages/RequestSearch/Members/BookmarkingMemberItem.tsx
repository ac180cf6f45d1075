import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { GetUserRole } from '@/utils/labels';

export const BookmarkingMemberItem = (member: Member) => (
  <Column style={styles.row}>
    <Row style={styles.card}>
      <CircleProfileImage user={member} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {member.nickname}
      </Text>
      <Label title={GetUserRole(member.userRole)} />
    </Row>
  </Column>
);

const styles = {
  row: Style({ px: 12, py: 4, bgColor: Color.Grayscale_1 }),
  card: Style({ p: 14, g: 10, r: 8, bgColor: Color.White }),
  name: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_9 }),
};
