/*
 * Opens a bottom sheet with one card for each lesson found in the navigation params. The number of
 * lessons sets both the rows of the list and the height of the body, and both footer buttons go
 * back.
 */
import { View } from 'react-native';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { List } from '@/ui/components/lists/List';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { LessonLogCheckboxItem } from './LessonLogCheckboxItem';

/**
 * Multiplied by the number of lessons to give the body height: three lessons make 378, none makes
 * 0. A change to the height of a card or of the gap has to be weighed here too.
 */
const ROW_HEIGHT = 126;
const Gap = () => <View style={styles.gap} />;

/** Shows the lessons that a journal could be about. */
export default function SelectLessonLogBottomSheetModal() {
  const navigation = useAppNavigation();
  // The default covers params without a list, so that requests.length below can be read.
  const { requests = [] } = useCheckedParams<'SelectLessonLogBottomSheetModal'>();
  return (
    <BottomSheet
      title="어떤 수업의 일지를 작성할까요?"
      backButtonEnabled={false}
      bodyHeight={ROW_HEIGHT * requests.length}
      footer={
        <ButtonRow style={styles.buttons}>
          <TextButton title="닫기" {...quiet} style={styles.close} onPress={navigation.goBack} />
          <TextButton title="선택 완료" style={Layout.fit} onPress={navigation.goBack} />
        </ButtonRow>
      }
    >
      <List
        data={requests}
        keyExtractor={(_, index) => `lesson_log_item-${index}`}
        ItemSeparatorComponent={Gap}
        renderItem={({ item }) => <LessonLogCheckboxItem isSelected request={item} />}
      />
    </BottomSheet>
  );
}

const styles = {
  gap: Style({ h: 12 }),
  buttons: Style({ g: 8, px: 16, pt: 12, pb: 16 }),
  close: Style({ w: 100 }),
};
