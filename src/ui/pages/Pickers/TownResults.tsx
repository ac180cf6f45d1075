import { memo } from 'react';
import { View } from 'react-native';

import type { Address } from '@/records/codes';
import { Layout } from '@/theme';
import { List } from '@/ui/components/lists/List';
import { rowsAtOnce } from '@/ui/components/lists/rowsAtOnce';

import { TownResult } from './TownResult';

interface Props {
  addresses: readonly Address[];
  keyword: string;
  onPress: (address: Address) => void;
}

/** Drawn anew only for other results or another keyword, so that typing does not wait for it. */
export const TownResults = memo(function TownResults({ addresses, keyword, onPress }: Props) {
  return (
    <View style={Layout.fit}>
      <List
        data={addresses}
        extraData={keyword}
        overrideProps={rowsAtOnce}
        renderItem={({ item }) => <TownResult address={item} keyword={keyword} onPress={onPress} />}
      />
    </View>
  );
});
