/*
 * Shows a bottom sheet with one choice for everybody and one for each target user, and gives the
 * pressed one back to the page that opened it. The current choice and the callback come in as
 * navigation params; nothing is kept here, as a press both answers and closes.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { sameId } from '@/utils/ids';

import { ProfileCheckboxItem } from './ProfileCheckboxItem';

const HEIGHT = 256;
/**
 * Has no id on purpose: the missing id is what marks everybody as chosen when this object comes
 * back as selectedUser.
 */
const everybody = { nickname: '전체' };

/** Asks with whom the classes are that the list shows. */
export default function SelectEscrowTargetUserBottomSheetModal() {
  const {
    selectedUser,
    targetUserList = [],
    onSelectedUser,
  } = useCheckedParams<'SelectEscrowTargetUserBottomSheetModal'>();
  const { isTutor } = useLoginUser();
  const { answerAndClose } = useAnswer();
  // The callback is handed to answerAndClose rather than run here. It may be missing, and then a
  // press just closes the sheet.
  const pick = (user: Partial<Member>) => answerAndClose(() => onSelectedUser?.(user));
  // True without a selected user and for one without an id. The member rows check it before they
  // compare ids, so none of them is marked along with everybody.
  const isAll = selectedUser?.id === undefined;

  return (
    <BottomSheet
      title={`${isTutor ? '학부모' : '선생님'} 선택`}
      bodyHeight={targetUserList.length ? HEIGHT : undefined}
    >
      <ScrollView showsVerticalScrollIndicator>
        <Row
          role="radio"
          aria-checked={isAll}
          style={[styles.all, isAll && styles.chosen]}
          onPress={() => pick(everybody)}
        >
          <Text style={[Layout.fit, styles.name]}>전체</Text>
          <RadioButton selected={isAll} />
        </Row>
        {targetUserList.map((user) => (
          <ProfileCheckboxItem
            key={user.id}
            user={user}
            selected={!isAll && sameId(user.id, selectedUser?.id)}
            onPress={() => pick(user)}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = {
  all: Style({ h: 64, px: 16, bb: 1, bColor: Color.Grayscale_2 }),
  chosen: Style({ bgColor: Color.ZuzodiRizuz_L3 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
};
