/*
 * Lists the tutor's settings as one row per entry of `tutorSettings`, followed by the safe payment
 * switch. A press opens a sheet of radio buttons, and the choice goes to `modifyTutor`. The rows
 * read their values from `useIntroduction`, so they follow the record and hold nothing themselves.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { ownTutor } from '@/state/changes/saveTutor';
import { modifyTutor } from '@/state/changes/tutors';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';
import { ShowRadioButtonBottomSheet } from '@/ui/components/sheets/openers';
import { type TabBodyProps, TabScrollView } from '@/ui/layouts/TabView';

import { useIntroduction } from '../shared/introduction';
import { LabelItem } from './LabelItem';
import { SafePaymentSwitch } from './SafePaymentSwitch';
import { type Setting, tutorSettings } from './settings';

/** How students, parents and academies meet the tutor. */
export function ProfileSettingTab({ showToast }: TabBodyProps) {
  const navigation = useAppNavigation();
  const tutor = useIntroduction();

  // Where a setting has no `shownOf`, what is sent is also what shows. The search state differs:
  // 'not_needed' also shows `lessonRecruitmentCount` 0, while `toPatch` sends the state alone.
  const choose = ({ title, items, codeOf, patchOf, shownOf = patchOf }: Setting) =>
    ShowRadioButtonBottomSheet(navigation, {
      title,
      items,
      selectedItemCode: codeOf(tutor),
      // `ownTutor()` is called when the choice is made, not when the sheet opens. The cast is
      // needed because the list mixes settings with different code types, so the compiler can't
      // check that `items` and `patchOf` of one setting agree.
      onItemSelected: ({ code }) =>
        void modifyTutor(ownTutor(), shownOf(code as never), {
          toPatch: () => patchOf(code as never),
        }),
    });
  return (
    <TabScrollView contentContainerStyle={styles.tab}>
      <Text style={styles.notice}>학생/학부모님은 확인할 수 없는 탭입니다.</Text>
      <View style={styles.settings}>
        {tutorSettings.map((setting) => (
          <LabelItem
            key={setting.title}
            labelTitle={setting.title}
            items={setting.items}
            selectedCode={setting.codeOf(tutor)}
            disabled={setting.isOff?.(tutor)}
            onPress={() => choose(setting)}
          />
        ))}
        <SafePaymentSwitch showToast={showToast} />
      </View>
    </TabScrollView>
  );
}

const styles = {
  tab: { backgroundColor: Color.White },
  notice: Style({
    t: 'b2-r',
    tx: 'center',
    px: 16,
    py: 12,
    bgColor: Color.Grayscale_1,
    tColor: Color.Grayscale_6,
  }),
  settings: Style({ p: 16, pb: 32, g: 12 }),
};
