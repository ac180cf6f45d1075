/*
 * Lets the user choose several subjects, either by browsing groups or by searching for a name, and
 * answers with the chosen list. Both ways feed one list of choices, so a subject found by search
 * stays chosen when the user returns to the groups. The footer removes single choices and the
 * header action removes all of them. The search runs over the same filtered groups that are shown
 * for browsing.
 */
import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color, Font, Space, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxSelectedFooter } from '@/ui/components/checkboxes/CheckBoxSelectedFooter';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { useSearch } from '@/ui/components/search/useSearch';
import { SearchForm } from '@/ui/components/text/SearchForm';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useInput } from '@/ui/components/forms/useInput';

import { NoSubject } from './subjects/NoSubject';
import { SubjectGroupList } from './subjects/SubjectGroupList';
import {
  choiceOf,
  groupsFor,
  searchSubjects,
  type SubjectChoice,
  without,
} from './subjects/subjectGroups';
import { SubjectList } from './subjects/SubjectList';

const styles = StyleSheet.create({
  page: { padding: 0 },
  search: { marginHorizontal: 15, marginBottom: 16 },
  fill: { flex: 1 },
  groups: Style({ layout: ['fit'], bt: 1, bColor: Color.Grayscale_3 }),
  button: Style({ px: 15, pb: Space.xl, bgColor: Color.White }),
});

export default function SelectMultipleSubjectPage() {
  const {
    userRole,
    lessonGradeId,
    excludeSubjectGroupNames,
    disabledSubjectIds,
    isRequired,
    initialValue,
    onComplete,
  } = useCheckedParams<'SelectMultipleSubjectPage'>('userRole');
  const { subjectGroups } = useSystemCode();
  const { answerAndClose } = useAnswer();
  const { toast, showToast } = usePageToast();
  const input = useInput();
  const [groupIndex, setGroupIndex] = useState(0);

  // The id takes the place of the code where there is one: an id of 7 with code 'A' becomes code
  // 7, and without an id it stays 'A'. The memo matters too, because the result is compared by
  // reference below.
  const initial = useMemo(
    () =>
      (initialValue ?? []).map(({ id, code, name }): SubjectChoice => ({ code: id ?? code, name })),
    [initialValue],
  );
  const [chosen, setChosen] = useState(initial);
  // Remembers which initial list the current choices started from.
  const [opened, setOpened] = useState(initial);
  // If the page gets another initial value while mounted, the choices restart from it. Setting
  // state during render makes React render again before it shows the old choices, and storing the
  // new list ends the repetition.
  if (opened !== initial) {
    setOpened(initial);
    setChosen(initial);
  }

  const groups = useMemo(
    () => groupsFor(subjectGroups, { userRole, lessonGradeId, excludeSubjectGroupNames }),
    [subjectGroups, userRole, lessonGradeId, excludeSubjectGroupNames],
  );
  // Changes only with the groups, so typing alone does not hand the search hook a new function.
  const search = useCallback((keyword: string) => searchSubjects(groups, keyword), [groups]);
  const results = useSearch(input.value, search);

  // The keyword to mark in the results may lag behind the input, which keeps typing responsive
  // while a long list renders.
  const marked = useDeferredValue(input.value);
  // An index beyond the filtered groups gives an empty list instead of an error.
  const subjects = useMemo(
    () => (groups[groupIndex]?.subjects ?? []).map(choiceOf),
    [groups, groupIndex],
  );
  // The item arrives with the state it is to have: selected appends it at the end, anything else
  // removes the entry with its code.
  const choose = useCallback(
    (item: SubjectChoice) =>
      setChosen((all) => (item.selected ? [...all, item] : without(all, item.code))),
    [],
  );

  // Results have three cases: none yet shows the groups, an empty list offers to request the
  // subject, and a filled one lists the matches. The group index is the key of the subject list,
  // so another group mounts a fresh list instead of reusing the old one's state.
  return (
    <PageView
      title="과목 선택"
      style={styles.page}
      withKeyboard
      toast={toast}
      toastPosition={{ b: 60 }}
    >
      <HeaderAction name="초기화" onPress={() => setChosen([])} />
      <SearchForm
        input={input}
        style={styles.search}
        placeholder="과목명으로 검색"
        autoFocus={false}
        autoSearch
        clearColor={Color.Grayscale_8}
        onClearPress={() => input.setValue('')}
      />
      {!results && (
        <View style={[styles.groups, { flexDirection: 'row' }]}>
          <SubjectGroupList groups={groups} chosen={groupIndex} onChoose={setGroupIndex} />
          <View style={styles.fill}>
            <SubjectList
              key={groupIndex}
              subjects={subjects}
              chosen={chosen}
              disabledIds={disabledSubjectIds}
              onChoose={choose}
            />
          </View>
        </View>
      )}
      {results && (
        <View style={styles.fill}>
          {results.length ? (
            <SubjectList subjects={results} chosen={chosen} keyword={marked} onChoose={choose} />
          ) : (
            <NoSubject
              keyword={input.value}
              onRequested={() => showToast('과목신설을 요청했습니다.')}
            />
          )}
        </View>
      )}
      {chosen.length > 0 && (
        <CheckBoxSelectedFooter
          selectedItems={chosen}
          onItemCanceled={({ code }) => setChosen(without(chosen, code))}
        />
      )}
      <TextButton
        title="선택 완료"
        textStyle={Font.style.Header3_M}
        style={[styles.button, { paddingTop: chosen.length ? 0 : 12 }]}
        disabled={isRequired && !chosen.length}
        onPress={() => answerAndClose(() => onComplete?.(chosen))}
      />
    </PageView>
  );
}
