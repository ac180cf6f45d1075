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

import { choiceRows } from './regions/regionChoice';
import { useShownRegion } from './regions/useShownRegion';

const flat = { padding: 0 };
const footer = Style({ px: 15, py: 12, bgColor: Color.White });

export default function SelectSingleAddressPage() {
  const { initialValue, onComplete } = useSheetParams<'SelectSingleAddressPage'>();
  const navigation = useAppNavigation();
  useEffect(layMainPageBeneath, []);
  const { states } = useSystemCode();
  const [value, setValue] = useState<RegionChoice | undefined>(initialValue);
  const { state, city, showState, showCity } = useShownRegion(states, {
    stateId: initialValue?.state?.id,
    cityId: initialValue?.city?.id,
  });

  return (
    <PageView title="지역 선택" style={flat}>
      <StateChips
        states={states}
        stateId={state?.id}
        selectColor={Color.ZuzodiRizuz}
        onSelect={showState}
      />
      {state && (
        <RegionColumns
          stateId={state.id}
          cities={state.cities}
          cityId={city?.id}
          onCityPress={showCity}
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
