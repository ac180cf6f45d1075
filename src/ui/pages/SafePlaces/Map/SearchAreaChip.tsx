/*
 * Draws a centred refresh button over the map and hands its press to `onPress`. It keeps no state:
 * the parent mounts and unmounts it, which starts the fades of 200 ms.
 */
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /** The filter bar above has its keyword field open. */
  isLower: boolean;
  onPress: () => void;
}

/** Offers to search what the map shows, once it has been moved. */
export const SearchAreaChip = ({ isLower, onPress }: Props) => (
  <Animated.View
    entering={FadeIn.duration(200)}
    exiting={FadeOut.duration(200)}
    pointerEvents="box-none"
    style={[styles.line, { top: isLower ? 120 : 70 }]}
  >
    <Row style={styles.chip} onPress={onPress}>
      <VectorIcon name="refresh" size={16} color={Color.ZuzodiRizuz_D1} />
      <Text style={styles.text}>현 지도에서 검색</Text>
    </Row>
  </Animated.View>
);

/**
 * `line` spans the full width to centre the chip; being `box-none`, it lets touches beside the
 * chip through to the map.
 */
const styles = {
  line: Style({ position: { l: 0, r: 0 }, item: 'center' }),
  chip: [
    Style({ g: 6, h: 36, px: 14, r: 18, bgColor: Color.White }),
    { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)' },
  ],
  text: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
