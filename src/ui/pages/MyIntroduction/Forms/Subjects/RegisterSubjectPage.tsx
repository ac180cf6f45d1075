/*
 * Sends a request for a new subject, made of a name and one category. The name starts as the
 * keyword of the search before, and the button stays disabled until both parts are there. After a
 * success the page waits a moment, then closes and calls the opener's onComplete; after a refusal
 * no closing is scheduled.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { layMainPageBeneath, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { AdminApiService } from '@/services/AdminApiService';
import { useSystemCode } from '@/state/codes';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { LineInput } from '@/ui/components/forms/LineInput';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';

import { categoriesOf } from './groups';

/**
 * Used as the item provider of the radio buttons. The colours come after the spread, so they win
 * over colours an item might bring.
 */
const Chip = (item: SelectorItem) => (
  <LabelSelectorItem
    {...item}
    selectLabelColor={Color.ZuzodiRizuz}
    selectColor={Color.White}
    unselectLabelColor={Color.Grayscale_1}
    unselectBorderColor={Color.Grayscale_1}
    unselectColor={Color.Grayscale_7}
  />
);

/** Asks for a subject that the lists lack. */
export default function RegisterSubjectPage() {
  const { searchKeyword = '', onComplete } =
    useCheckedParams<'RegisterSubjectPage'>('searchKeyword');
  const navigation = useAppNavigation();
  const { subjectGroups } = useSystemCode();
  const [name, setName] = useState(searchKeyword);
  // Holds the key of the one chosen category. Choosing another replaces it, and deselecting sets
  // it back to undefined, which disables the button again.
  const [key, setKey] = useState<string>();
  // Runs after the page has mounted, not on later renders. React takes whatever the function
  // returns as the cleanup.
  useEffect(layMainPageBeneath, []);

  const request = useSaveOnce('suggestSubject', async () => {
    // Repeats the condition of the button, and also narrows the key to a string for the call
    // below.
    if (!name || !key) return false;
    const answer = await AdminApiService.AddSubject(name, key);
    if (!answer.isSuccess) return sayRefusal(answer);
    // Only the closing waits; the save itself ends at once with true.
    setTimeout(() => navigation.answerAndClose(() => onComplete?.()), TIME_TO_READ);
    return true;
  });

  // The selected mark of each category is derived from the single key, so two can't be marked
  // unless they share a key. The check that a key is set keeps a group without a key from looking
  // chosen while nothing is.
  return (
    <PageView title="과목 신설 요청" withKeyboard>
      <ScrollView style={Layout.fit}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          신설을 요청할 과목명을 알려주세요
        </Text>
        <LineInput
          label="신설 요청 과목명"
          placeholder="신설 요청 과목명"
          value={name}
          onChangeText={setName}
        />
        <Text role="heading" aria-level={2} style={[styles.heading, styles.next]}>
          어떤 카테고리에 해당되는지 선택해주세요
        </Text>
        <RadioButtonContainer
          items={categoriesOf(subjectGroups).map((group) => ({
            code: group.key,
            name: group.name,
            selected: !!key && group.key === key,
          }))}
          itemProvider={Chip}
          itemContainerStyle={styles.chips}
          onItemSelected={({ code, selected }) => setKey(selected ? code : undefined)}
        />
      </ScrollView>
      <View style={styles.footer}>
        <TextButton title="신설 요청" disabled={!name || !key} onPress={() => request()} />
      </View>
    </PageView>
  );
}

const styles = {
  heading: Style({ t: 'h3-m', mb: 12, tColor: Color.Grayscale_9 }),
  next: { marginTop: 32 },
  // Each chip brings a margin.
  chips: Style({ layout: ['row'], wrap: true, mx: -5 }),
  footer: { paddingTop: 12 },
};
