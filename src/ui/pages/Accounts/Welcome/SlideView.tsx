/*
 * Draws one slide: a picture, a heading and a text with some parts coloured. The text is split
 * into runs by textRuns, and the runs are nested in one Text so that they wrap as a single
 * paragraph. The picture's size is decided by the owner.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { textRuns } from '@/ui/components/text/textRuns';

import type { Slide } from './slides';

interface Props extends Slide {
  pictureSize: number;
}

export const SlideView = ({ picture, title, text, marked = [], pictureSize }: Props) => (
  <View style={styles.slide}>
    <SizedImage source={picture} size={pictureSize} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>
      {textRuns(text, marked, [styles.marked]).map((run, index) => (
        <Text key={index} style={run.style}>
          {run.text}
        </Text>
      ))}
    </Text>
  </View>
);

/**
 * Four lines of 22 reserve a height of 88; a longer text would still grow past it.
 */
const LINES = 4;

const styles = {
  slide: Style({ layout: ['center'] }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 24, tColor: Color.Grayscale_9 }),
  // Room for the longest text, so that the dots stay where they are.
  text: Style({ t: 'b1-r', tx: 'center', mt: 12, minH: LINES * 22, tColor: Color.Grayscale_6 }),
  marked: { color: Color.ZuzodiRizuz_D1 },
};
