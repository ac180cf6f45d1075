import { useEffect, useState } from 'react';

import { layMainPageBeneath, useAppNavigation } from '@/platform/navigation';
import type { RegionChoice } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { RegionColumns } from '@/ui/components/regions/RegionColumns';
import { StateChips } from '@/ui/components/regions/StateChips';
import { useSheetParams } from '@/ui/components/sheets/useSheetParams';
import { sameId } from '@/utils/ids';

import { choiceRows } from './regions/regionChoice';

const flat = { padding: 0 };
const footer = Style({ px: 15, py: 12, bgColor: Color.White });

export default function SelectSingleAddressPage() {
  const { initialValue, onComplete } = useSheetParams<'SelectSingleAddressPage'>();
  const navigation = useAppNavigation();
  useEffect(layMainPageBeneath, []);
  const { states } = useSystemCode();
  const [value, setValue] = useState<RegionChoice | undefined>(initialValue);
  const [stateId, setStateId] = useState(initialValue?.state?.id);
  const [cityId, setCityId] = useState(initialValue?.city?.id);

  const state = states.find(({ id }) => sameId(id, stateId)) ?? states[0];
  const city = state?.cities.find(({ id }) => sameId(id, cityId));

  return (
    <PageView title="지역 선택" style={flat}>
      <StateChips
        states={states}
        stateId={state?.id}
        selectColor={Color.ZuzodiRizuz}
        onSelect={(id) => {
          setStateId(id);
          setCityId(undefined);
        }}
      />
      {state && (
        <RegionColumns
          stateId={state.id}
          cities={state.cities}
          cityId={city?.id}
          onCityPress={(next) => setCityId(next?.id)}
          towns={choiceRows(value, state, city)}
          onTownPress={(row) => setValue(row.choice)}
        />
      )}
      <TextButton
        title="선택 완료"
        style={footer}
        disabled={!value}
        onPress={() => {
          // The press after the one that closed the page belongs to nobody.
          if (value && navigation.isFocused()) onComplete?.(value, navigation.goBack);
        }}
      />
    </PageView>
  );
}
