/*
 * Draws a member as a white card on a grey ground, with the nickname and a label for the role.
 */
import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { GetUserRole } from '@/utils/labels';

export const BookmarkingMemberItem = (member: Member) => (
  <Column style={styles.row}>
    <MemberLine
      user={member}
      name={member.nickname}
      mark={<Label title={GetUserRole(member.userRole)} />}
      style={styles.card}
    />
  </Column>
);

/**
 * The row's padding shows as the grey gap between cards: 4 below one and 4 above the next make 8.
 */
const styles = {
  row: Style({ px: 12, py: 4, bgColor: Color.Grayscale_1 }),
  card: Style({ p: 14, r: 8, bgColor: Color.White }),
};
