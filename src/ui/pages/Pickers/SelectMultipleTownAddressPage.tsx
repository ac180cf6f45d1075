/*
 * Lets the user tick towns, whole cities or whole states, and answers with the sorted selection.
 * The shown state and city decide which rows appear and what pressing one toggles, while the
 * selection is kept apart from them and spans all regions. Ticks and the removable members below
 * are derived from that selection. Sorting happens only on completion, so entries are not
 * reordered by this page while the user is choosing.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { Town } from '@/records/codes';
import type { RegionSelection } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Font, Layout } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { RegionColumns } from '@/ui/components/regions/RegionColumns';
import { StateChips } from '@/ui/components/regions/StateChips';

import { pageStyles } from './regions/pageStyles';
import { SelectedRegions } from './regions/SelectedRegions';
import {
  find,
  isWholeState,
  type Member,
  membersOf,
  wholeStateName,
  withoutMember,
} from './regions/selection';
import {
  isTownTicked,
  isWholeCity,
  sorted,
  toggleCity,
  toggleState,
  toggleTown,
} from './regions/townSelection';
import { useShownRegion } from './regions/useShownRegion';
import { useHasOpened } from './useHasOpened';

/** Without a town it stands for the whole city or, while none is current, the whole state. */
interface Row {
  name: string;
  town?: Town;
}

/**
 * Shared by the default and the reset, so both are the same reference on each render.
 */
const none: RegionSelection = [];

export default function SelectMultipleTownAddressPage() {
  const { initialValue = none, onComplete } = useCheckedParams<'SelectMultipleTownAddressPage'>();
  const hasOpened = useHasOpened();
  const { states } = useSystemCode();
  const { answerAndClose } = useAnswer();
  const [selection, setSelection] = useState(initialValue);
  // The city can be undefined while a state is shown; rows, presses and ticks each handle that
  // case.
  const { state, city, showState, showCity } = useShownRegion(states);
  const members = useMemo(() => membersOf(selection), [selection]);
  // Works on the latest selection through the updater, so it never needs to be recreated.
  const remove = useCallback(
    (member: Omit<Member, 'name'>) => setSelection((all) => withoutMember(all, member)),
    [],
  );

  // A city with two towns gives three rows, the first for the whole city. With only a state there
  // is a single row for all of it, and with neither there is none.
  const rows = useMemo((): Row[] => {
    if (city)
      return [
        { name: `${city.name} 전체` },
        ...city.towns.map((town) => ({ name: town.name, town })),
      ];
    return state ? [{ name: wholeStateName(state) }] : [];
  }, [state, city]);
  // Rebuilt with the shown state and city, because a row without a town says nothing about which
  // region it stands for.
  const press = useCallback(
    ({ town }: Row) =>
      setSelection((all) => {
        // This has to come first: a row without a town means the whole state here, but the whole
        // city once one is shown.
        if (!city) return toggleState(all, state);
        return town ? toggleTown(all, state, city, town) : toggleCity(all, state, city);
      }),
    [state, city],
  );
  // Mirrors the branches of the press handler, so that a tick shows on the very row whose press
  // toggles it.
  const isTicked = ({ town }: Row) => {
    // The state's entry is looked up once and passed to whichever check applies.
    const entry = find(selection, state);
    if (!city) return isWholeState(entry);
    return town ? isTownTicked(entry, city, town) : isWholeCity(entry, city);
  };

  return (
    <PageView title="지역 선택" style={pageStyles.page}>
      <HeaderAction name="초기화" onPress={() => setSelection(none)} />
      <View style={Layout.fit}>
        {state && hasOpened && (
          <>
            <StateChips states={states} stateId={state.id} onSelect={showState} />
            <RegionColumns
              stateId={state.id}
              cities={state.cities}
              city={city}
              onCityPress={showCity}
              towns={rows}
              ticked={new Set(rows.filter(isTicked))}
              onTownPress={press}
            />
          </>
        )}
      </View>
      {hasOpened && <SelectedRegions members={members} onRemove={remove} wraps />}
      <TextButton
        title="선택 완료"
        textStyle={Font.style.Header3_M}
        style={pageStyles.button}
        onPress={() => answerAndClose(() => onComplete?.(sorted(selection)))}
      />
    </PageView>
  );
}
