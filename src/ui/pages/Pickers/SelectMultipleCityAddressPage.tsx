import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import type { City } from '@/records/codes';
import type { RegionSelection } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Color, Font, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { HeaderTextButton } from '@/ui/components/header/HeaderTextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { TopList } from '@/ui/components/layout/TopList';
import { StateChips } from '@/ui/components/regions/StateChips';
import { useAnswer } from '@/ui/components/sheets/useAnswer';
import { useSheetParams } from '@/ui/components/sheets/useSheetParams';
import { sameId } from '@/utils/ids';

import {
  cityMembersOf,
  isCityTicked,
  opened,
  toggleCity,
  toggleState,
} from './regions/citySelection';
import { pageStyles } from './regions/pageStyles';
import { SelectedRegions } from './regions/SelectedRegions';
import { find, isWholeState, type Member, withoutMember } from './regions/selection';

const none: RegionSelection = [];
const row = Style({ bb: 1, bColor: Color.Grayscale_2 });

export default function SelectMultipleCityAddressPage() {
  const {
    title,
    isRequired,
    initialValue = none,
    onComplete,
  } = useSheetParams<'SelectMultipleCityAddressPage'>('title');
  const { states } = useSystemCode();
  const { answerAndClose } = useAnswer();
  const [selection, setSelection] = useState(() => opened(initialValue));
  const [stateId, setStateId] = useState(initialValue[0]?.id);

  const state = states.find(({ id }) => sameId(id, stateId)) ?? states[0];
  const members = useMemo(() => cityMembersOf(selection), [selection]);
  const remove = useCallback(
    (member: Omit<Member, 'name'>) => setSelection((all) => withoutMember(all, member)),
    [],
  );

  const rowOf = (city?: City) =>
    city
      ? { name: city.name, selected: isCityTicked(selection, state, city) }
      : {
          name: `${state.shortName || state.name} 전체`,
          selected: isWholeState(find(selection, state)),
        };
  const press = (city?: City) =>
    setSelection((all) => (city ? toggleCity(all, state, city) : toggleState(all, state)));

  return (
    <PageView title={title} style={pageStyles.page}>
      <HeaderRight>
        <HeaderTextButton name="초기화" onPress={() => setSelection(none)} />
      </HeaderRight>
      <StateChips states={states} stateId={state?.id} onSelect={setStateId} />
      <View style={Layout.fit}>
        {state && (
          <TopList
            topOf={state.id}
            data={[undefined, ...state.cities]}
            extraData={selection}
            renderItem={({ item: city }) => {
              const item = rowOf(city);
              return (
                <Pressable
                  role="checkbox"
                  aria-label={item.name}
                  aria-checked={item.selected}
                  style={row}
                  onPress={() => press(city)}
                >
                  <CheckBoxItem {...item} />
                </Pressable>
              );
            }}
          />
        )}
      </View>
      <SelectedRegions members={members} onRemove={remove} />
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
