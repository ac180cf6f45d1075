/*
 * Draws one member as a radio row, with picture, nickname and, where there is something to say, a
 * second line. The choice is held by the parent: the row only shows selected and reports a press.
 */
import type { Member } from '@/records/member';
import type { LoginUser } from '@/records/user';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { getStudiesText } from '@/utils/universityText';

interface Props {
  /**
   * The tutors are added to the member's fields because the second line reads the studies from
   * them.
   */
  user: Member & Pick<LoginUser, 'tutors'>;
  selected: boolean;
  onPress: () => void;
}

/**
 * The first match wins, so a member both blocked and deleted reads as blocked. A tutor is
 * described by the first tutor record alone; other roles give an empty text, for which the line is
 * left out.
 */
function subtitleOf({ isBlock, deletedAt, userRole, tutors }: Props['user']) {
  if (isBlock) return '차단한 회원';
  if (deletedAt) return '탈퇴한 회원';
  return userRole === 'tutor' ? getStudiesText(tutors?.[0]?.univInfo) : '';
}

/** One of several members to choose from. */
export function ProfileCheckboxItem({ user, selected, onPress }: Props) {
  const subtitle = subtitleOf(user);
  return (
    <Row
      role="radio"
      aria-checked={selected}
      style={[styles.row, selected && styles.chosen]}
      onPress={onPress}
    >
      <CircleProfileImage user={user} size={40} />
      <Column style={Layout.fit}>
        <Text style={styles.name}>{user.nickname}</Text>
        {!!subtitle && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </Column>
      <RadioButton selected={selected} />
    </Row>
  );
}

/**
 * The minimum height keeps a row without a second line from becoming too low.
 */
const styles = {
  row: Style({ minH: 64, px: 16, py: 10, g: 10, bb: 1, bColor: Color.Grayscale_2 }),
  chosen: Style({ bgColor: Color.ZuzodiRizuz_L2 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  subtitle: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
