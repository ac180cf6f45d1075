/*
 * Draws one found town as a pressable row: the state's name plain, then the names of the city and
 * the town with the keyword to be marked in them. A press hands the whole address back through
 * `onPress`.
 */
import { memo } from 'react';

import type { Address } from '@/records/codes';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';

interface Props {
  address: Address;
  keyword: string;
  /**
   * Should stay the same function between renders, or `memo` draws each row again.
   */
  onPress: (address: Address) => void;
}

const row = Style({ mx: 8, px: 12, py: 16, bb: 1, bColor: Color.Grayscale_2 });
const name = Style({ t: 'b1-r', tColor: Color.Grayscale_6 });
const marked = { color: Color.ZuzodiRizuz };

/**
 * The list makes its row elements inline, yet a row whose three props are unchanged is skipped.
 */
export const TownResult = memo(function TownResult({ address, keyword, onPress }: Props) {
  const { state, city, town } = address;
  return (
    <Row style={row} onPress={() => onPress(address)}>
      <Text style={[name, { flex: 1 }]}>
        {state.name}{' '}
        <HighlightText
          text={city.name}
          highlight={keyword}
          style={name}
          hightlihgtStyle={marked}
          numberOfLines={0}
        />{' '}
        <HighlightText
          text={town.name}
          highlight={keyword}
          style={name}
          hightlihgtStyle={marked}
          numberOfLines={0}
        />
      </Text>
      <VectorIcon name="checkmark" size={18} color={Color.Grayscale_3} />
    </Row>
  );
});
