/*
 * Lets the member choose one city: states on one side, the cities of the current state on the
 * other. The state being looked at and the ticked city are held apart, so looking through other
 * states doesn't lose the tick. The button hands the choice to `onComplete`.
 */
import { useCallback, useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { City, State } from '@/records/codes';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { TickColumns } from '@/ui/components/regions/TickColumns';
import { sameId } from '@/utils/ids';

/**
 * A single shared array keeps the `rows` memo valid when no addresses are passed; a new `[]` would
 * rebuild them at each render.
 */
const none: State[] = [];

/** One city of one state, of those in which there are academies. */
export default function SelectSingleCityAddressPage() {
  const {
    addresses = none,
    initialSelectedAddress: initial,
    onComplete,
  } = useCheckedParams<'SelectSingleCityAddressPage'>();
  const { answerAndClose } = useAnswer();
  const rows = useMemo(
    () => addresses.map((state) => ({ name: state.shortName || state.name, state })),
    [addresses],
  );
  const [current, show] = useState(
    () => rows.find(({ state }) => sameId(state.id, initial?.id)) ?? rows[0],
  );
  // The tick starts on the object from `addresses`, found by id, because `press` compares cities
  // by reference. Pressing the ticked city again removes the tick.
  const [chosen, setChosen] = useState(() => {
    const city = current?.state.cities.find(({ id }) => sameId(id, initial?.cities?.[0]?.id));
    return city && { state: current.state, city };
  });
  const state = current?.state;
  const press = useCallback(
    (city: City) => setChosen((held) => (held?.city === city ? undefined : { state, city })),
    [state],
  );

  const complete = () => {
    if (!chosen) return;
    const { id, name, shortName, orderSeq } = chosen.state;
    // The state goes back with this one city in place of its full list, as readers of `cities[0]`
    // expect.
    const cities = [{ id: chosen.city.id, name: chosen.city.name }];
    answerAndClose(() => onComplete?.({ id, name, shortName, orderSeq, cities }));
  };
  return (
    <PageView title="지역 선택" style={styles.page}>
      <TickColumns
        wholes={rows}
        current={current}
        onWholePress={show}
        parts={state?.cities ?? []}
        ticked={new Set(chosen && [chosen.city])}
        onPartPress={press}
      />
      <TextButton title="선택 완료" disabled={!chosen} style={styles.button} onPress={complete} />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  button: Style({ px: 15, py: 12 }),
};
