/*
 * Draws one member as a row of a radio group. The row takes the press and reports its checked
 * state, while the member line inside holds the nickname, one fact and the radio mark. It keeps no
 * state, so the caller decides what is selected.
 */
import type { Member } from '@/records/member';
import type { LoginUser } from '@/records/user';
import { nameInstead } from '@/rules/member';
import { Color, Layout, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { getStudiesText } from '@/utils/universityText';

interface Props {
  user: Member & Pick<LoginUser, 'tutors'>;
  selected: boolean;
  onPress: () => void;
}

/**
 * A text from nameInstead wins; when it gives null or undefined, a tutor gets the studies of the
 * first entry in tutors, and others get nothing. A blocked member is passed as that flag alone, so
 * no other property can change the text.
 */
const factsOf = (user: Props['user']) =>
  nameInstead(user.isBlock ? { isBlock: true } : user) ??
  (user.userRole === 'tutor' ? getStudiesText(user.tutors?.[0]?.univInfo) : undefined);

/** One of several members to choose from. */
export function ProfileCheckboxItem({ user, selected, onPress }: Props) {
  return (
    <Row
      role="radio"
      aria-checked={selected}
      style={[styles.row, selected && styles.chosen]}
      onPress={onPress}
    >
      <MemberLine user={user} name={user.nickname} facts={factsOf(user)} style={Layout.fit}>
        <RadioButton selected={selected} />
      </MemberLine>
    </Row>
  );
}

const styles = {
  row: Style({ minH: 64, px: 16, py: 10, g: 10, bb: 1, bColor: Color.Grayscale_2 }),
  chosen: Style({ bgColor: Color.ZuzodiRizuz_L2 }),
};
