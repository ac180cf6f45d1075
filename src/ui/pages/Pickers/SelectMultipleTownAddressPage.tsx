import { useCallback, useMemo, useState } from 'react';

import type { Town } from '@/records/codes';
import type { RegionSelection } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Font } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { HeaderTextButton } from '@/ui/components/header/HeaderTextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { RegionColumns } from '@/ui/components/regions/RegionColumns';
import { StateChips } from '@/ui/components/regions/StateChips';
import { useAnswer } from '@/ui/components/sheets/useAnswer';
import { useSheetParams } from '@/ui/components/sheets/useSheetParams';

import { pageStyles } from './regions/pageStyles';
import { SelectedRegions } from './regions/SelectedRegions';
import { find, isWholeState, type Member, membersOf, withoutMember } from './regions/selection';
import {
  isTownTicked,
  isWholeCity,
  sorted,
  toggleCity,
  toggleState,
  toggleTown,
} from './regions/townSelection';
import { useShownRegion } from './regions/useShownRegion';

const none: RegionSelection = [];

export default function SelectMultipleTownAddressPage() {
  const { initialValue = none, onComplete } = useSheetParams<'SelectMultipleTownAddressPage'>();
  const { states } = useSystemCode();
  const { answerAndClose } = useAnswer();
  const [selection, setSelection] = useState(initialValue);
  const { state, city, showState, showCity } = useShownRegion(states);
  const members = useMemo(() => membersOf(selection), [selection]);
  const remove = useCallback(
    (member: Omit<Member, 'name'>) => setSelection((all) => withoutMember(all, member)),
    [],
  );

  const rows = (): { name: string; selected: boolean; town?: Town }[] => {
    const entry = find(selection, state);
    if (!city)
      return [{ name: `${state.shortName || state.name} 전체`, selected: isWholeState(entry) }];
    return [
      { name: `${city.name} 전체`, selected: isWholeCity(entry, city) },
      ...city.towns.map((town) => ({
        name: town.name,
        selected: isTownTicked(entry, city, town),
        town,
      })),
    ];
  };
  const press = ({ town }: { town?: Town }) =>
    setSelection((all) => {
      if (!city) return toggleState(all, state);
      return town ? toggleTown(all, state, city, town) : toggleCity(all, state, city);
    });

  return (
    <PageView title="지역 선택" style={pageStyles.page}>
      <HeaderRight>
        <HeaderTextButton name="초기화" onPress={() => setSelection(none)} />
      </HeaderRight>
      <StateChips states={states} stateId={state?.id} onSelect={showState} />
      {state && (
        <RegionColumns
          stateId={state.id}
          cities={state.cities}
          cityId={city?.id}
          onCityPress={showCity}
          towns={rows()}
          onTownPress={press}
        />
      )}
      <SelectedRegions members={members} onRemove={remove} wraps />
      <TextButton
        title="선택 완료"
        textStyle={Font.style.Header3_M}
        style={pageStyles.button}
        onPress={() => answerAndClose(() => onComplete?.(sorted(selection)))}
      />
    </PageView>
  );
}
