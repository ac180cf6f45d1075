/*
 * Draws a year picker beside a month picker for one end of a period, with the lists, values and
 * setters that usePeriod makes. It holds no choice itself; a pick goes straight to setYear or
 * setMonth. An empty month list disables the month picker, which is the case while a career is
 * ongoing.
 */
import { useMemo } from 'react';

import { Layout, Style } from '@/theme';
import { Picker } from '@/ui/components/dropdown/Picker';
import { Row } from '@/ui/components/layout/Row';

import { Field } from '../shared/Field';

interface Props {
  title: string;
  /** 0 is a year that has not come. */
  years: readonly number[];
  year?: number;
  setYear: (year: number) => void;
  months: readonly number[];
  month?: number;
  setMonth: (month: number) => void;
}

/**
 * Puts the unit behind the number, so 2021 with 년 gives 2021년, while 0 gives 진행중.
 */
const itemsOf = (numbers: readonly number[], unit: string) =>
  numbers.map((code) => ({ code, name: code ? `${code}${unit}` : '진행중' }));

/** A year and a month. */
export function MonthField({ title, years, year, setYear, months, month, setMonth }: Props) {
  // Stands for the contents of the list: the items are made again when a number in it changes, and
  // not when an equal list arrives as a new array.
  const yearKey = years.join();
  const monthKey = months.join();
  // The lists come anew with each drawing.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const yearItems = useMemo(() => itemsOf(years, '년'), [yearKey]);
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const monthItems = useMemo(() => itemsOf(months, '월'), [monthKey]);
  return (
    <Field title={title} isRequired>
      <Row style={styles.row}>
        <Picker
          placeholder="년"
          items={yearItems}
          initialItemCode={year}
          defaultValue={year ? `${year}년` : undefined}
          style={Layout.fit}
          onItemSelected={({ code }) => setYear(code)}
        />
        <Picker
          placeholder="월"
          items={monthItems}
          initialItemCode={month}
          disabled={months.length === 0}
          style={Layout.fit}
          onItemSelected={({ code }) => setMonth(code)}
        />
      </Row>
    </Field>
  );
}

const styles = { row: Style({ g: 8 }) };
