/*
 * A bottom sheet for ticking the kinds of salary. The ticked codes are the only state: the items
 * are derived from them, and a press replaces the codes with those of the items now chosen. The
 * opener hears of it only through the footer button.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { ScrollView } from '@/ui/components/native';
import { FilterButtonFooter } from '@/ui/components/search/FilterButtonFooter';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { GetJobOfferSalaryType, JobOfferSalaryTypes } from '@/utils/jobOfferLabels';

const list = Style({ mx: 15, mt: 24, mb: 18 });
const row = Style({ bb: 1, bColor: Color.Grayscale_2 });

export default function SelectJobOfferSalaryTypeModal() {
  const { initialValue = JobOfferSalaryTypes, onComplete } =
    useCheckedParams<'SelectJobOfferSalaryTypeModal'>();
  const { closeAndAnswer } = useAnswer();
  // A copy, because the parameter is read-only while onComplete takes a plain array.
  const [codes, setCodes] = useState([...initialValue]);
  const items = useMemo(
    () =>
      JobOfferSalaryTypes.map((code) => ({
        code,
        name: GetJobOfferSalaryType(code),
        selected: codes.includes(code),
      })),
    [codes],
  );
  // The codes go back as ticked, 'ALL' included; the picker in the criteria turns that into an
  // empty list.
  return (
    <BottomSheet
      title="급여"
      footer={
        <FilterButtonFooter
          title="선택 완료"
          onPress={() => closeAndAnswer(() => onComplete?.(codes))}
        />
      }
    >
      <ScrollView>
        <CheckBoxContainer
          items={items}
          itemContainerStyle={list}
          itemWrapperStyle={row}
          onItemSelected={(chosen) => setCodes(chosen.map(({ code }) => code))}
        />
      </ScrollView>
    </BottomSheet>
  );
}
