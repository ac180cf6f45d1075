/*
 * Offers the report types that fit the roles of the reporter and of the reported member. Choosing
 * a radio button just stores its name; the answer goes out when the button in the footer is
 * pressed, which also closes the sheet.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ScrollView } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { ReportTypeOptions } from './reportTypes';

/**
 * Sizes the sheet by its rows, up to two thirds of the screen. At a height of 780 the limit is
 * 520: eight rows take 480 and fit, nine would take 540 and scroll.
 */
const ROW_HEIGHT = 60;

/** Asks for what a member is reported. */
export default function ReportTypeSelectBottomSheetModal() {
  const { targetUserType, onTypeSelected } =
    useCheckedParams<'ReportTypeSelectBottomSheetModal'>('targetUserType');
  // A login is not demanded here, so `reporterType` may be `undefined` and goes into the options
  // as such.
  const { user } = useLoginUser({ required: false });
  const { answerAndClose } = useAnswer();
  const { height } = useScreenSize();
  // Starts empty, so the button is disabled until something is chosen.
  const [chosen, setChosen] = useState<string>();
  const reporterType = user?.userRole;
  // Keeps the same array while both roles stay the same, so a choice does not build the items
  // anew.
  const items = useMemo(
    () => ReportTypeOptions(reporterType, targetUserType),
    [reporterType, targetUserType],
  );
  return (
    <BottomSheet
      closeBtnEnable
      title="신고 유형 선택"
      backButtonEnabled={false}
      bodyHeight={Math.min(items.length * ROW_HEIGHT, (height * 2) / 3)}
      footer={
        <TextButton
          title="선택 완료"
          disabled={!chosen}
          style={styles.button}
          onPress={() => chosen && answerAndClose(() => onTypeSelected?.(chosen))}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.list}>
        <RadioButtonContainer items={items} onItemSelected={({ name }) => setChosen(name)} />
      </ScrollView>
    </BottomSheet>
  );
}

const styles = {
  list: Style({ px: 8 }),
  button: Style({ mx: 16, my: 8 }),
};
