/*
 * Shows a member's temperature as a number, a face and a filled bar, with a marker over the place
 * where everybody starts. `degreesOf` settles the value and its band, the band picks the look, and
 * `degreeRate` turns the degrees into the share that `ProgressBar` fills.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Font, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { VectorIcon } from '../icons/VectorIcon';
import { SizedImage } from '../images/SizedImage';
import { Text } from '../native';
import { type Band, degreeRate, degreesOf } from './degrees';
import { ProgressBar } from './ProgressBar';

interface Props {
  title?: string;
  /** In degrees. A member without reviews stands at 36.5. */
  value?: number;
  style?: StyleProp<ViewStyle>;
}

type Face = 'smile_good' | 'smile' | 'smile_bad';

/**
 * Keyed by `Band`, so a new band doesn't compile until it has a look here.
 */
const looks: Record<Band, { bar: string; text: string; face: Face }> = {
  high: { bar: Color.VelmosOrange, text: Color.VelmosOrange, face: 'smile_good' },
  middle: { bar: Color.ZuzodiRizuz, text: Color.ZuzodiRizuz_D1, face: 'smile' },
  low: { bar: Color.Grayscale_5, text: Color.Grayscale_5, face: 'smile_bad' },
};

/**
 * The 55% of `start` comes from `degreeRate`: (36.5 - 20) / 30 = 0.55, so it must change with that
 * scale. `marker` is 80 wide and reaches 40 beyond the right end of `start`, which puts its
 * middle, and the arrow, on that point. `minWidth` 40 keeps its left half from sticking out on a
 * narrow bar.
 */
const styles = StyleSheet.create({
  title: { ...Font.style.Body2_R, color: Color.Grayscale_7 },
  head: Style({ layout: ['row'], flex: 'between' }),
  value: Style({ layout: ['row'], self: 'end', item: 'end' }),
  number: { ...Font.style.Badge_R, marginRight: 4 },
  face: { marginBottom: 2 },
  // Its right end is the place of 36.5 degrees on the bar.
  start: { width: '55%', minWidth: 40, height: 0, marginTop: 12 },
  marker: Style({ layout: ['col'], position: { r: -40, b: 0 }, w: 80, py: 2 }),
  caption: { ...Font.style.Badge_R, color: Color.Grayscale_5 },
});

export function DegreeBar({ title, value, style }: Props) {
  // With 42.3 the band is `high` and the bar fills to about 74%. Degrees outside 20 to 50 give a
  // rate outside 0 to 1, which `ProgressBar` clamps.
  const { degrees, band } = degreesOf(value);
  const look = looks[band];
  return (
    <View style={style}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.value}>
          <Text style={[styles.number, { color: look.text }]}>{`${degrees.toFixed(1)}℃`}</Text>
          <SizedImage
            source={AppAssets.images.icons.ic12[look.face]}
            width={12}
            height={17}
            fit="contain"
            style={styles.face}
          />
        </View>
      </View>
      <View style={styles.start}>
        <View style={styles.marker}>
          <Text style={styles.caption} numberOfLines={1}>
            첫 온도 36.5℃
          </Text>
          <VectorIcon name="caret-down-sharp" size={10} color={Color.Grayscale_5} />
        </View>
      </View>
      <ProgressBar aria-label={title} rate={degreeRate(degrees)} barColor={look.bar} />
    </View>
  );
}
