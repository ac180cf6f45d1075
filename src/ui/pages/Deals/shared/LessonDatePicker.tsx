import { useMemo } from 'react';

import { Style } from '@/theme';
import { Picker } from '@/ui/components/dropdown/Picker';
import { Row } from '@/ui/components/layout/Row';
import { type DateParts, daysOf } from '@/ui/hooks/dateRange';

interface Props {
  date: DateParts;
  /** Told each choice. A day that its month does not have is gone from it. */
  onChange: (date: DateParts) => void;
}

const itemsOf = (values: number[], unit: string) =>
  values.map((code) => ({ code, name: `${code}${unit}` }));

const months = itemsOf(
  Array.from({ length: 12 }, (_, index) => index + 1),
  '월',
);

/** When the lessons began, or will begin: from last year to the next. */
export function LessonDatePicker({ date, onChange }: Props) {
  const { y, m } = date;
  const thisYear = new Date().getFullYear();
  const range = useMemo(
    () => ({
      start: { y: thisYear - 1, m: 1, d: 1 },
      end: { y: thisYear + 1, m: 12, d: 31 },
    }),
    [thisYear],
  );
  const years = useMemo(() => itemsOf([thisYear - 1, thisYear, thisYear + 1], '년'), [thisYear]);
  const days = useMemo(() => itemsOf(daysOf(range, { y, m }), '일'), [range, y, m]);
  // The month may come before the year.
  const choose = (part: DateParts) => {
    const next = { ...date, ...part };
    // A list also tells what it begins with.
    if (next.y === y && next.m === m && next.d === date.d) return;
    const hasDay = !!next.d && daysOf(range, next).includes(next.d);
    onChange(hasDay ? next : { ...next, d: undefined });
  };

  return (
    <Row style={styles.row}>
      <Picker
        items={years}
        initialItemCode={y}
        // A year that is no longer offered still shows.
        defaultValue={y ? `${y}년` : undefined}
        placeholder="년"
        style={styles.year}
        containerStyle={styles.field}
        onItemSelected={({ code }) => choose({ y: code })}
      />
      <Picker
        items={months}
        initialItemCode={m}
        placeholder="월"
        style={styles.part}
        containerStyle={styles.field}
        onItemSelected={({ code }) => choose({ m: code })}
      />
      <Picker
        items={days}
        initialItemCode={date.d}
        placeholder="일"
        style={styles.part}
        containerStyle={styles.field}
        onItemSelected={({ code }) => choose({ d: code })}
      />
    </Row>
  );
}

const styles = {
  row: Style({ g: 8 }),
  year: { flex: 4 },
  part: { flex: 3 },
  field: { paddingHorizontal: 12 },
};
