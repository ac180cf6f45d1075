/*
 * Draws a row of pressable buttons from plain data, so that each caller decides only which steps
 * to offer and what they do. `looks` supplies icon and colours without title or action; callers
 * spread a look and add the rest. Its `satisfies` check keeps the exact key names, so a misspelt
 * look fails to compile.
 */
import { View } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export interface ProgressButton {
  /**
   * Serves as the React key as well, so two buttons in one row must not share a title.
   */
  title: string;
  /**
   * Drawn in `color`, as are the words and the chevron.
   */
  icon?: GlyphName;
  /** Stands behind the words: the button offers a choice. */
  isChoice?: boolean;
  color: string;
  fill: string;
  /**
   * The border takes `color`. Without it the border takes `fill` and blends in, so both kinds of
   * button keep the same size.
   */
  isOutline?: boolean;
  onPress: () => void;
}

/** The next steps of the two, side by side over their conversation. */
export const ProgressButtons = ({ buttons }: { buttons: ProgressButton[] }) => (
  <Row style={styles.row}>
    {buttons.map(({ title, icon, isChoice, color, fill, isOutline, onPress }) => (
      <Row
        key={title}
        role="button"
        style={[styles.button, { backgroundColor: fill, borderColor: isOutline ? color : fill }]}
        onPress={onPress}
      >
        {icon && (
          // Keeps its width beside two lines of words.
          <View>
            <VectorIcon name={icon} size={16} color={color} />
          </View>
        )}
        <Text style={[styles.text, { color }]}>{title}</Text>
        {isChoice && <VectorIcon name="chevron-down" size={16} color={color} />}
      </Row>
    ))}
  </Row>
);

/** What the colours say. */
export const looks = {
  /** Something is owed. */
  warning: { icon: 'alert-circle', color: Color.ZidudiVov, fill: Color.ZidudiVov_L3 },
  next: { color: Color.White, fill: Color.ZuzodiRizuz },
  nextSafe: { color: Color.White, fill: Color.VelmosBlue },
  decided: { icon: 'checkmark-circle', color: Color.ZuzodiRizuz_D1, fill: Color.ZuzodiRizuz_L2 },
  decidedSafe: { icon: 'checkmark-circle', color: Color.VelmosBlue, fill: Color.VelmosBlue_L25 },
  waiting: { icon: 'time', color: Color.VelmosBlue, fill: Color.Grayscale_2 },
  ended: { color: Color.Grayscale_6, fill: Color.Grayscale_2 },
  tutorsLessons: { icon: 'book', color: Color.ZuzodiRizuz_D1, fill: Color.ZuzodiRizuz_L2 },
  studentsClass: { icon: 'book', color: Color.VelmosBlue, fill: Color.VelmosBlue_L25 },
  parentsLessons: { icon: 'book', color: Color.VelmosOrange, fill: Color.VelmosOrange_L3 },
} satisfies Record<string, Pick<ProgressButton, 'icon' | 'color' | 'fill'>>;

/**
 * The text may shrink, so that a long title wraps beside its icon instead of pushing it out of the
 * button.
 */
const styles = {
  row: Style({ item: 'stretch', g: 8, px: 15, py: 10, bgColor: Color.White }),
  button: { ...Layout.fit, ...Style({ flex: 'center', g: 6, py: 8, b: 1, r: Radius.md }) },
  text: Style({ t: 'b1-m', tx: 'center', shrink: 1 }),
};
