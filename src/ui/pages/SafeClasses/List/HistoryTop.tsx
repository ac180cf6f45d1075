/*
 * Holds the controls above the history list: a description for parents, a picker for the
 * counterpart, and chips for the sub-tabs. None of them keeps the selection itself; each gets the
 * current value as a prop and reports a choice through onSelected, so the tab that owns the state
 * stays the single source.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { EscrowHistory } from '@/state/atoms/escrow';
import type { Missing } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { useOpenLoaded } from '@/ui/components/loaders/useOpenLoaded';
import { Text } from '@/ui/components/native';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { LabelSelectorItemWithBadge } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import type { SubTab } from '@/ui/hooks/goMyLessonListPage';

import { chipsOf } from './historyRows';

export const ParentLine = () => (
  <View style={styles.description}>
    <Text style={styles.text}>결제한 수업료를 수업 완료 후</Text>
    <Text style={styles.text}>회차별로 나누어 선생님께 정산하는 수업 목록</Text>
  </View>
);

interface PickerProps {
  /**
   * Partial, so it may lack an id; the tab then treats it as no particular counterpart.
   */
  selected?: Partial<Member>;
  targets?: Member[];
  missing?: Missing;
  onSelected: (user: Partial<Member>) => void;
}

/** With whom the lessons are that the lists show. */
export function CounterpartPicker({ selected, targets, missing, onSelected }: PickerProps) {
  const navigation = useAppNavigation();
  // An empty array counts as loaded, since !![] is true, whereas undefined does not.
  const open = useOpenLoaded(!!targets, missing, () => {
    // Loaded but without anyone to choose from, the sheet stays closed.
    if (!targets?.length) return;
    navigation.navigate('SelectEscrowTargetUserBottomSheetModal', {
      selectedUser: selected,
      targetUserList: targets,
      onSelectedUser: onSelected,
    });
  });
  // Without a selection, or with one that has no nickname, the button reads "전체".
  return (
    <View style={styles.picker}>
      <PickerButton value={selected?.nickname ?? '전체'} onPress={open} />
    </View>
  );
}

interface ChipsProps {
  history: EscrowHistory | undefined;
  isTutor: boolean;
  subTab: SubTab;
  onSelected: (subTab: SubTab) => void;
}

export function SubTabChips({ history, isTutor, subTab, onSelected }: ChipsProps) {
  // Adds the selected flag to copies of the chips. With subTab "finished", the chip of that code
  // is selected and the rest are not. History is a dependency because chipsOf builds the chips
  // from it.
  const chips = useMemo(
    () => chipsOf(isTutor, history).map((chip) => ({ ...chip, selected: chip.code === subTab })),
    [isTutor, history, subTab],
  );
  return (
    <ChipLine style={styles.chips}>
      <RadioButtonContainer
        items={chips}
        itemProvider={LabelSelectorItemWithBadge}
        itemContainerStyle={styles.chipRow}
        onItemSelected={({ code }) => onSelected(code)}
      />
    </ChipLine>
  );
}

const styles = {
  description: Style({ px: 16, py: 12, bgColor: Color.White }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  picker: Style({ px: 16, py: 8, bgColor: Color.White }),
  chips: Style({ my: 8 }),
  chipRow: Style({ layout: ['row'], px: 11 }),
};
