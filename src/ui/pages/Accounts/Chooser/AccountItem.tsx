/*
 * Draws one account of the login chooser, with its details on the left and a radio button on the
 * right. It keeps no state: the parent says whether the row is selected, and both callbacks hand
 * back the very item object that came in. The role label and the verification mark are worked out
 * from the account by the helpers in profile.
 */
import { View } from 'react-native';

import type { LoginAccount } from '@/records/account';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Fact } from '@/ui/components/text/Fact';
import { Parser } from '@/utils/Parser';

import { isVerified, roleText } from './profile';

interface Props {
  item: LoginAccount;
  /**
   * Decides the row's background, the icon and the state told to screen readers, so the three
   * cannot disagree.
   */
  selected: boolean;
  onSelected: (account: LoginAccount) => void;
  onPressProfile: (account: LoginAccount) => void;
}

/**
 * The row itself has no press handler: choosing goes through the radio button, and the profile
 * button leaves the choice as it is. A missing matchingCount is shown as 0건. The radio button
 * holds just an icon, so its spoken label is put together from nickname and role.
 */
export const AccountItem = ({ item, selected, onSelected, onPressProfile }: Props) => (
  <Row style={[styles.row, { backgroundColor: selected ? Color.ZuzodiRizuz_L3 : Color.White }]}>
    <View style={styles.account}>
      <MemberLine
        user={item}
        name={item.nickname}
        hasBoldName
        size={24}
        mark={
          <>
            <Label title={roleText(item)} />
            <AuthFlag isAuth={isVerified(item)} />
          </>
        }
      />
      <TextButton {...outline} isSmall title="프로필 보기" onPress={() => onPressProfile(item)} />
      <Fact label="과외 성사">{`${item.matchingCount ?? 0}건`}</Fact>
      <Fact label="최종 접속일">{Parser.convertDateTimeToDateFormat(item.accessedAt)}</Fact>
    </View>
    <ThrottledPressable
      role="radio"
      aria-checked={selected}
      aria-label={`${item.nickname ?? ''} ${roleText(item)}`}
      style={styles.radio}
      onPress={() => onSelected(item)}
    >
      <VectorIcon
        name={selected ? 'radio-on' : 'radio-off'}
        color={selected ? Color.ZuzodiRizuz : Color.Grayscale_4}
      />
    </ThrottledPressable>
  </Row>
);

/**
 * The radio's padding of 16 and margin of -16 cancel out, so it takes no more room than its icon.
 * The area to press still grows by 16 on each side, which is exactly the row's own gap and
 * padding.
 */
const styles = {
  row: Style({ px: 16, py: 16, g: 16, bb: 1, bColor: Color.Grayscale_1 }),
  account: Style({ layout: ['fit'], g: 6 }),
  // Easier to hit than its picture is big.
  radio: Style({ p: 16, m: -16 }),
};
