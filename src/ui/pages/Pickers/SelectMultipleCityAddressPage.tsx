/*
 * Lets the user tick several cities, or whole states, and answers with the selection. The chips
 * choose which state's rows are listed, and pressing a row toggles it in the selection. The
 * selection is the single source for the ticks, the removable members below and the final answer,
 * and it covers all states, so switching chips loses nothing.
 */
import { useCallback, useMemo, useReducer, useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { City } from '@/records/codes';
import type { RegionSelection } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Font, Layout } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { StateChips } from '@/ui/components/regions/StateChips';
import { TickList } from '@/ui/components/regions/TickList';
import { sameId } from '@/utils/ids';

import { CityRow } from './regions/CityRow';
import {
  cityMembersOf,
  isCityTicked,
  opened,
  toggleCity,
  toggleState,
} from './regions/citySelection';
import { pageStyles } from './regions/pageStyles';
import { SelectedRegions } from './regions/SelectedRegions';
import {
  find,
  isWholeState,
  type Member,
  wholeStateName,
  withoutMember,
} from './regions/selection';
import { useHasOpened } from './useHasOpened';

/**
 * One shared array keeps the default and the reset value the same reference between renders.
 */
const none: RegionSelection = [];

/** Without a city it stands for the whole state. */
interface Row {
  name: string;
  city?: City;
}

export default function SelectMultipleCityAddressPage() {
  const {
    title,
    isRequired,
    initialValue = none,
    onComplete,
  } = useCheckedParams<'SelectMultipleCityAddressPage'>('title');
  const hasOpened = useHasOpened();
  const { states } = useSystemCode();
  const { answerAndClose } = useAnswer();
  // The initial value is converted once, in the lazy initializer, so a later change of the
  // parameter does not overwrite what the user has ticked.
  const [selection, setSelection] = useState(() => opened(initialValue));
  // Each press on a chip counts, also on the current one: the list returns to its top.
  const [current, show] = useReducer((_: { id?: string }, id: string) => ({ id }), {
    id: initialValue[0]?.id,
  });

  // Without an id, or with one that is not in the list, the first state is shown. It is undefined
  // while the list is empty, and then neither chips nor rows are drawn.
  const state = states.find(({ id }) => sameId(id, current.id)) ?? states[0];
  const members = useMemo(() => cityMembersOf(selection), [selection]);
  // The updater form reads the latest selection, so this callback needs no dependencies and keeps
  // its identity.
  const remove = useCallback(
    (member: Omit<Member, 'name'>) => setSelection((all) => withoutMember(all, member)),
    [],
  );

  // The row for the whole state comes first, so a state with three cities gives four rows.
  // Memoizing keeps the row objects the same until the state changes, and the set of ticked rows
  // holds these very objects.
  const rows = useMemo(
    (): Row[] =>
      state
        ? [
            { name: wholeStateName(state) },
            ...state.cities.map((city) => ({ name: city.name, city })),
          ]
        : [],
    [state],
  );
  // Must follow the shown state, since a row carries only its city and the toggles need the state
  // as well.
  const press = useCallback(
    ({ city }: Row) =>
      setSelection((all) => (city ? toggleCity(all, state, city) : toggleState(all, state))),
    [state],
  );
  const isTicked = ({ city }: Row) =>
    city ? isCityTicked(selection, state, city) : isWholeState(find(selection, state));

  return (
    <PageView title={title} style={pageStyles.page}>
      <HeaderAction name="초기화" onPress={() => setSelection(none)} />
      <View style={Layout.fit}>
        {state && hasOpened && (
          <>
            <StateChips states={states} stateId={state.id} onSelect={show} />
            <View style={Layout.fit}>
              <TickList
                topOf={current}
                rows={rows}
                ticked={new Set(rows.filter(isTicked))}
                item={CityRow}
                onPress={press}
              />
            </View>
          </>
        )}
      </View>
      {hasOpened && <SelectedRegions members={members} onRemove={remove} />}
      <TextButton
        title="선택 완료"
        textStyle={Font.style.Header3_M}
        style={pageStyles.button}
        disabled={isRequired && !selection.length}
        onPress={() => answerAndClose(() => onComplete?.(selection))}
      />
    </PageView>
  );
}
