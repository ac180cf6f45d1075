/*
 * Lets the user tick cities state by state and hands the list of entries to the opener. The chips
 * choose which state is shown, the rows are its cities under one row for the whole state, and the
 * rules for ticking live in regionEntries. Entries of other states stay held while one state is on
 * show. Nothing reaches the opener until the button at the bottom is pressed.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxSelectedFooter } from '@/ui/components/checkboxes/CheckBoxSelectedFooter';
import { PageView } from '@/ui/components/layout/PageView';
import { StateChips } from '@/ui/components/regions/StateChips';
import { TickList } from '@/ui/components/regions/TickList';
import { TownItem } from '@/ui/components/regions/TownItem';
import { sameId } from '@/utils/ids';

import {
  isCityChosen,
  isWholeChosen,
  type RegionEntry,
  toggleCity,
  toggleWhole,
} from './regionEntries';

const none: RegionEntry[] = [];
const nothing = () => {};

/** Without an id it stands for the whole state. */
interface Row {
  name: string;
  id?: number;
}

/** Several cities, or whole states. */
export default function SearchFilterJobOfferAddressPage() {
  const { initialValue = none, onComplete } = useCheckedParams<'SearchFilterJobOfferAddressPage'>();
  const { answerAndClose } = useAnswer();
  const { states } = useSystemCode();
  const [entries, setEntries] = useState(initialValue);
  // Opens on the state of the first entry; with no entries, the first state of the list is taken
  // below.
  const [stateId, show] = useState(initialValue[0]?.state.id);
  // Undefined only while there are no states. The chips are then left out and the rows are empty,
  // so no row can be pressed without a state.
  const state = states.find(({ id }) => sameId(id, stateId)) ?? states[0];
  const chips = useMemo(() => states.map((one) => ({ ...one, shortName: one.name })), [states]);
  // These same row objects go into the ticked set below, which compares them by identity.
  const rows = useMemo(
    () => (state ? [{ name: `${state.name} 전체`, id: undefined }, ...state.cities] : []),
    [state],
  );
  // The updater receives the held entries, so the callback changes only with the state and not
  // with each tick.
  const press = useCallback(
    ({ id }: Row) =>
      setEntries((held) =>
        id === undefined ? toggleWhole(held, state) : toggleCity(held, state, id),
      ),
    [state],
  );
  const isTicked = ({ id }: Row) =>
    id === undefined ? isWholeChosen(entries, state) : isCityChosen(entries, state, id);
  return (
    <PageView title="지역 선택" style={styles.page}>
      {state && <StateChips states={chips} stateId={state.id} onSelect={show} />}
      <View style={Layout.fit}>
        <TickList<Row>
          topOf={state?.id}
          rows={rows}
          ticked={new Set(rows.filter(isTicked))}
          item={TownItem}
          onPress={press}
        />
      </View>
      {entries.length > 0 && (
        <CheckBoxSelectedFooter
          selectedItems={entries.map(({ state: { id, name }, city }) => ({
            code: city?.id ?? id,
            name: city?.name ?? name,
          }))}
          onItemCanceled={nothing}
        />
      )}
      <TextButton
        title="선택 완료"
        style={styles.button}
        onPress={() => answerAndClose(() => onComplete?.(entries))}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  button: Style({ px: 15, py: 12 }),
};
