import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { GetUserRole } from '@/utils/labels';

export const BookmarkingMemberItem = (member: Member) => (
  <Row style={styles.card}>
    <CircleProfileImage user={member} size={40} />
    <Text numberOfLines={1} style={styles.name}>
      {member.nickname}
    </Text>
    <Label title={GetUserRole(member.userRole)} />
  </Row>
);

const styles = {
  card: Style({ mx: 12, my: 4, p: 14, g: 10, r: 8, bgColor: Color.White }),
  name: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_9 }),
};
