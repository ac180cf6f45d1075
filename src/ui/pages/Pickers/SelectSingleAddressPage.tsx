/*
 * Lets the user pick one region and passes it to the caller together with a function that closes
 * the page. The shown state and city only steer which rows are listed, while the picked value
 * changes when a row is pressed. Browsing to another state therefore keeps the earlier pick, and
 * the button confirms it even if its row is out of sight.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { layMainPageBeneath, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { RegionChoice } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { RegionColumns } from '@/ui/components/regions/RegionColumns';
import { StateChips } from '@/ui/components/regions/StateChips';

import { choiceRows, isSameChoice } from './regions/regionChoice';
import { useShownRegion } from './regions/useShownRegion';
import { useHasOpened } from './useHasOpened';

const flat = { padding: 0 };
const footer = Style({ px: 15, py: 12, bgColor: Color.White });

export default function SelectSingleAddressPage() {
  const { initialValue, onComplete } = useCheckedParams<'SelectSingleAddressPage'>();
  const navigation = useAppNavigation();
  // The empty dependency list makes this run after mounting, not after each render.
  useEffect(layMainPageBeneath, []);
  const hasOpened = useHasOpened();
  const { states } = useSystemCode();
  const [value, setValue] = useState<RegionChoice | undefined>(initialValue);
  // Opens at the region of the initial value, so that its row can be seen ticked.
  const { state, city, showState, showCity } = useShownRegion(states, {
    stateId: initialValue?.state?.id,
    cityId: initialValue?.city?.id,
  });
  // Each row carries the complete choice it stands for. That is why the press handler needs
  // neither state nor city, and why ticks are found by comparing choices.
  const rows = useMemo(() => (state ? choiceRows(state, city) : []), [state, city]);
  const choose = useCallback(({ choice }: (typeof rows)[number]) => setValue(choice), []);

  // The caller decides whether to close, so the page may stay open after an answer and the button
  // may then answer again.
  return (
    <PageView title="지역 선택" style={flat}>
      <View style={Layout.fit}>
        {state && hasOpened && (
          <>
            <StateChips
              states={states}
              stateId={state.id}
              selectColor={Color.ZuzodiRizuz}
              onSelect={showState}
            />
            <RegionColumns
              stateId={state.id}
              cities={state.cities}
              city={city}
              onCityPress={showCity}
              towns={rows}
              ticked={new Set(rows.filter(({ choice }) => isSameChoice(value, choice)))}
              onTownPress={choose}
            />
          </>
        )}
      </View>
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
