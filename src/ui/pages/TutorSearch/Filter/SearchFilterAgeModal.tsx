/*
 * Lets the user pick a lowest and a highest age in a bottom sheet. Each pick passes through
 * rangeOf together with the other bound, and the resulting pair is held locally. The caller hears
 * of it only through the completion button.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Picker } from '@/ui/components/dropdown/Picker';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import type { AgeRange } from '../params';
import { greatestAges, isWholeRange, leastAges, rangeOf } from './ages';

export default function SearchFilterAgeModal() {
  const { initialValue, onComplete } = useCheckedParams<'SearchFilterAgeModal'>();
  const { closeAndAnswerLater } = useAnswer();
  // Copies just the two bounds, once, on the first render. Without an initial value both are
  // undefined, which leaves the range open.
  const [age, setAge] = useState<AgeRange>(() => ({
    min: initialValue?.min,
    max: initialValue?.max,
  }));
  const { min } = age;
  // The choices for the highest age depend on the lowest one. Memoizing on min alone keeps the
  // same array when only max changes.
  const upTo = useMemo(() => greatestAges({ min }), [min]);

  return (
    <BottomSheet title="나이" contentContainerStyle={styles.body}>
      <Row style={styles.row}>
        <Picker
          items={leastAges}
          initialItemCode={age.min}
          placeholder="최소 나이"
          style={Layout.fit}
          onItemSelected={({ code }) => setAge(({ max }) => rangeOf({ min: code, max }))}
        />
        <Text style={styles.text}>~</Text>
        <Picker
          items={upTo}
          initialItemCode={age.max}
          placeholder="최대 나이"
          disabled={isWholeRange(age)}
          style={Layout.fit}
          onItemSelected={({ code }) => setAge(({ min }) => rangeOf({ min, max: code }))}
        />
      </Row>
      <TextButton title="선택 완료" onPress={() => closeAndAnswerLater(() => onComplete?.(age))} />
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pt: 28, pb: 12, g: 24 }),
  row: Style({ g: 8 }),
  text: Style({ t: 'b1-r' }),
};
