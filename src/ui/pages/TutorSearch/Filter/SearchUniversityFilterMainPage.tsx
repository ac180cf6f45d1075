/*
 * Gathers all university conditions of the tutor search in one local filter. University, major and
 * admission are picked on pages of their own, whose answers are merged in here, while the flags
 * are toggled in place. The caller receives the whole filter on completion, and a reset empties
 * it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { ListButton } from '@/ui/components/forms/ListButton';
import { Text } from '@/ui/components/native';
import { FilterPage } from '@/ui/components/search/FilterPage';

import type { UniversityFilter } from '../params';
import { flags, toggleFlag } from './universityFilter';
import { passcaseText } from './universityTexts';

export default function SearchUniversityFilterMainPage() {
  const navigation = useAppNavigation();
  const { initialValue, onComplete } = useCheckedParams<'SearchUniversityFilterMainPage'>();
  const { closeAndAnswer } = useAnswer();
  // Without an initial value the filter starts as an empty object, so the fields can be read
  // without a check.
  const [filter, setFilter] = useState<UniversityFilter>(initialValue ?? {});
  // Merges a patch into the newest filter. A key given as undefined overwrites the held value,
  // which is how the delete buttons clear a field: { university: undefined } removes the
  // university and leaves the rest.
  const change = (changes: UniversityFilter) => setFilter((held) => ({ ...held, ...changes }));
  const { university, universityMajor, passcaseCategory, passcaseType } = filter;

  // A university without a campus joins to its name plus a space, as in "한국대학교 ", hence the trim.
  // The major row is disabled while the medical or the education flag is set, and a flag is
  // disabled while the one named in its excludedBy is on.
  return (
    <FilterPage
      title="대학정보 필터"
      onReset={() => setFilter({})}
      onComplete={() => closeAndAnswer(() => onComplete?.(filter))}
    >
      <Text style={styles.note}>
        선택하신 <Text style={styles.marked}>모든 조건을 충족</Text>하는 선생님을 검색합니다
      </Text>
      <ListButton
        title="대학"
        description={university && [university.name, university.campus?.name].join(' ').trim()}
        onPressValueDelete={() => change({ university: undefined })}
        onPress={() =>
          navigation.navigate('SearchUniversityFilterPage', {
            // An answer without a university is ignored, so the held one stays.
            onComplete: (chosen) => chosen.university && change({ university: chosen.university }),
          })
        }
      />
      <ListButton
        title="학과"
        description={universityMajor?.name}
        disabled={!!(filter.onlyMedicalSchool || filter.onlyEducationRelated)}
        onPressValueDelete={() => change({ universityMajor: undefined })}
        onPress={() =>
          navigation.navigate('SearchMajorFilterPage', {
            // Choosing a major clears the same two flags that disable this row, so the merged
            // filter does not hold a major beside either of them.
            onComplete: (chosen) =>
              change({
                universityMajor: chosen.universityMajor,
                onlyEducationRelated: undefined,
                onlyMedicalSchool: undefined,
              }),
          })
        }
      />
      <ListButton
        title="전형"
        description={passcaseText(filter)}
        onPressValueDelete={() => change({ passcaseCategory: undefined, passcaseType: undefined })}
        onPress={() =>
          navigation.navigate('SearchPasscaseFilterPage', {
            initialValue: { passcaseCategory, passcaseType },
            onComplete: change,
          })
        }
      />
      <View style={styles.flags}>
        {flags.map(({ flag, name, excludedBy }) => (
          <CheckRow
            key={flag}
            name={name}
            isChecked={filter[flag]}
            disabled={excludedBy && filter[excludedBy]}
            style={styles.flag}
            onPress={() => setFilter((held) => toggleFlag(held, flag))}
          />
        ))}
      </View>
    </FilterPage>
  );
}

const styles = {
  note: Style({ t: 'b2-r', px: 16, py: 12, bgColor: Color.Grayscale_1 }),
  marked: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  flags: Style({ py: 12 }),
  flag: Style({ px: 16, py: 10 }),
};
