/*
 * Lets the member pick an opening and a closing hour, or round-the-clock opening, and hands the
 * result to the callback from the navigation params. The range is held here until the footer
 * button is pressed. Each chosen hour narrows the other list, so a start at or after the end
 * cannot be picked; choosing 24 hours empties both lists.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { Color, Layout, Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { Picker } from '@/ui/components/dropdown/Picker';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { FilterButtonFooter } from '@/ui/components/search/FilterButtonFooter';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { closingHours, type HourRange, openingHours } from './hours';

interface PickerProps {
  label: string;
  hours: SelectorItem<number>[];
  /**
   * Read as the initial choice of the picker, not as a value that drives it later.
   */
  chosen?: number;
  onChange: (hour?: number) => void;
}

/**
 * With no hours to offer the picker is disabled: for both when 24 hours is checked, and for the
 * start when the end is 1.
 */
const HourPicker = ({ label, hours, chosen, onChange }: PickerProps) => (
  <Column style={styles.hour}>
    <Text style={styles.label}>{label}</Text>
    <Picker
      items={hours}
      initialItemCode={chosen}
      placeholder="선택"
      disabled={hours.length === 0}
      onItemSelected={({ code }) => onChange(code)}
    />
  </Column>
);

/** Asks during which hours a place is to be open. */
export default function SelectHourRangeModal() {
  const { title, initialValue, onComplete } = useCheckedParams<'SelectHourRangeModal'>('title');
  const { closeAndAnswerLater } = useAnswer();
  // Hours and 24-hour opening exclude each other, so hours that come along with isOpen24Hours are
  // dropped at the start.
  const [range, setRange] = useState<HourRange>(() => {
    const { start, end, isOpen24Hours = false } = initialValue ?? {};
    return isOpen24Hours ? { isOpen24Hours } : { start, end, isOpen24Hours };
  });
  // The lists keep what was chosen in them: another round begins with empty ones.
  const [round, setRound] = useState(0);
  // Forgets both hours, whichever way the 24-hour choice turns. The new round changes the key of
  // the row, which remounts the pickers; without it they would still show the old hours while the
  // range is empty.
  const clear = (isOpen24Hours: boolean) => {
    setRange({ isOpen24Hours });
    setRound(round + 1);
  };
  const { start, end, isOpen24Hours = false } = range;
  // Each list depends on the other end: with start 9, the closing hours run from 10 to 24; with
  // end 10, the opening hours run from 1 to 9.
  const from = useMemo(() => openingHours({ end, isOpen24Hours }), [end, isOpen24Hours]);
  const to = useMemo(() => closingHours({ start, isOpen24Hours }), [start, isOpen24Hours]);

  return (
    <BottomSheet
      title={title ?? '영업시간 선택'}
      contentContainerStyle={styles.body}
      footer={
        <FilterButtonFooter
          title="선택 완료"
          onReset={() => clear(false)}
          onPress={() => closeAndAnswerLater(() => onComplete?.({ start, end, isOpen24Hours }))}
        />
      }
    >
      <Row key={round} style={styles.row}>
        <HourPicker
          label="시작시간"
          hours={from}
          chosen={start}
          onChange={(hour) => setRange((held) => ({ ...held, start: hour }))}
        />
        <HourPicker
          label="종료시간"
          hours={to}
          chosen={end}
          onChange={(hour) => setRange((held) => ({ ...held, end: hour }))}
        />
      </Row>
      <CheckRow
        name="24시간 영업"
        isChecked={isOpen24Hours}
        onPress={() => clear(!isOpen24Hours)}
      />
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pt: 20, pb: 8, g: 16 }),
  row: Style({ g: 12 }),
  hour: [Layout.fit, Style({ g: 8 })],
  label: Style({ t: 'b2-m', tColor: Color.Grayscale_7 }),
};
