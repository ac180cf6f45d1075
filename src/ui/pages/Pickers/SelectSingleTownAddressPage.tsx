/*
 * Searches towns by name and answers with the one that is pressed, without a separate confirming
 * button. The typed text feeds a search over the known addresses, and its outcome selects what is
 * shown: a hint while there are no results yet, a notice when the list is empty, or the matches.
 */
import { useCallback, useDeferredValue } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { Address } from '@/records/codes';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';
import { NothingFound } from '@/ui/components/search/NothingFound';
import { useSearch } from '@/ui/components/search/useSearch';
import { SearchForm } from '@/ui/components/text/SearchForm';
import { useInput } from '@/ui/components/forms/useInput';

import { searchTowns } from './searchTowns';
import { TownResults } from './TownResults';

/**
 * In milliseconds, handed to the search hook.
 */
const DELAY = 600;

const flat = { padding: 0 };
const form = { margin: 15 };
const hint = Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6, mt: 105 });

export default function SelectSingleTownAddressPage() {
  const { onComplete } = useCheckedParams<'SelectSingleTownAddressPage'>();
  const { addresses } = useSystemCode();
  const { answerAndClose } = useAnswer();
  const input = useInput('', { focused: true });
  // Keeps its identity until the addresses change, so a keystroke alone gives the hook no new
  // function.
  const search = useCallback((keyword: string) => searchTowns(addresses, keyword), [addresses]);
  // Marking the keyword in the results can trail behind, so that the input itself stays quick.
  const marked = useDeferredValue(input.value);
  const results = useSearch(input.value, search, DELAY);
  const choose = useCallback(
    (address: Address) => answerAndClose(() => onComplete?.(address)),
    [answerAndClose, onComplete],
  );

  return (
    <PageView title="지역검색" style={flat} withKeyboard>
      <SearchForm
        input={input}
        style={form}
        placeholder="읍/면/동으로 검색 / (예시 : 서초, 논현)"
        autoSearch
        onClearPress={() => {
          input.setValue('');
          // Focus is set again so that the user can type the next name straight after clearing.
          input.setFocused(true);
        }}
      />
      {!results && <Text style={hint}>서초, 논현 등의 동이름으로 검색해보세요.</Text>}
      {results?.length === 0 && (
        <NothingFound
          top={17}
          title="일치하는 지역이 없어요."
          text="입력하신 지역명이 맞는지 확인해보세요."
        />
      )}
      {!!results?.length && <TownResults addresses={results} keyword={marked} onPress={choose} />}
    </PageView>
  );
}
