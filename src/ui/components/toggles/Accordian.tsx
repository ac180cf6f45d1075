/*
 * Draws a title row that opens and closes the content beneath the title. One boolean drives the
 * title's color, the chevron, the announced state and whether the content is mounted. The caller
 * sets only its first value, and can learn of an opening through the content's layout event.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Color, Font, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Text } from '../native';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleColor?: string;
  titleOpenedColor?: string;
  content?: string;
  contentColor?: string;
  /** Shown in place of `content`. */
  contentView?: ReactNode;
  /** How it starts; later only presses open and close it. */
  isOpened?: boolean;
  /** Runs once the content stands there. */
  onOpened?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: Style({ layout: ['row'], item: 'start', py: 8, bb: 1, bColor: Color.Grayscale_1 }),
  main: { flex: 1 },
  title: Style({ t: 'b1-m', my: 8 }),
  chevron: Style({ my: 8, ml: 4 }),
});

export function Accordian({
  title,
  titleStyle,
  titleColor = Color.Grayscale_7,
  titleOpenedColor = Color.ZuzodiRizuz_D1,
  content,
  contentColor = Color.Grayscale_7,
  contentView,
  isOpened = false,
  onOpened,
  style,
  containerStyle,
}: Props) {
  const [isOpen, setOpen] = useState(isOpened);
  // `contentView` wins unless it is null or undefined; an empty `content` draws no text, yet the
  // row still opens.
  const shown =
    contentView ??
    (content ? <Text style={[Font.style.Body1_R, { color: contentColor }]}>{content}</Text> : null);
  // The content lies inside the pressable, so a press on plain text there closes the row as well.
  // Closing unmounts it, so each opening lays it out anew and runs `onOpened` again, as does a
  // later change of its layout.
  return (
    <View style={style}>
      <ThrottledPressable
        aria-expanded={isOpen}
        style={[styles.row, containerStyle]}
        onPress={() => setOpen(!isOpen)}
      >
        <View style={styles.main}>
          <Text
            style={[styles.title, { color: isOpen ? titleOpenedColor : titleColor }, titleStyle]}
          >
            {title}
          </Text>
          {isOpen && <View onLayout={onOpened}>{shown}</View>}
        </View>
        <View style={styles.chevron}>
          <VectorIcon name={isOpen ? 'md-chevron-up' : 'md-chevron-down'} size={20} />
        </View>
      </ThrottledPressable>
    </View>
  );
}
