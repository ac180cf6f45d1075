/*
 * Draws a horizontal bar filled to a share of its width, and tells screen readers the same share
 * as a whole percentage. The track stretches over the row and clips the filled part to its rounded
 * ends.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Radius } from '@/theme';

import { Row } from '../layout/Row';

interface Props {
  /** The filled share, 0 to 1. */
  rate?: number;
  height?: number;
  bgColor?: string;
  barColor?: string;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

const styles = StyleSheet.create({
  track: { flex: 1, borderRadius: Radius.xl, overflow: 'hidden' },
  filled: { height: '100%', borderRadius: Radius.xl },
});

export function ProgressBar({
  rate,
  height = 10,
  bgColor = Color.Grayscale_1,
  barColor = Color.ZuzodiRizuz,
  style,
  'aria-label': label,
}: Props) {
  // Missing and NaN become 0, and the rest is held within 0 to 1: 0.4 fills 40%, 1.2 fills 100%.
  const share = Math.min(1, Math.max(0, rate || 0));
  return (
    <Row style={style}>
      <View
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={[styles.track, { height, backgroundColor: bgColor }]}
      >
        <View style={[styles.filled, { width: `${share * 100}%`, backgroundColor: barColor }]} />
      </View>
    </Row>
  );
}
