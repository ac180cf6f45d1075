/*
 * Draws a dark bubble with an arrow, an optional title, a text with a marked part, and a cross.
 * The owner's `visible` sets whether it shows, but a press on the bubble or its cross also hides
 * it here and tells the owner. `bubblePlace` turns the anchor's frame and the ratios into the
 * offsets and the width.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import { Color, Font, Radius, Style } from '@/theme';

import { PressArea } from '../buttons/PressArea';
import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Text } from '../native';
import { HighlightText } from '../text/HighlightText';
import { bubblePlace, type DisplayArea, type Placement, type Ratios } from './bubble';

export interface TooltipProps extends Ratios {
  tooltipText?: string;
  tooltipTitle?: string;
  highlightText?: string;
  placement?: Placement;
  /** The anchor's frame. The bubble is drawn inside the anchor. */
  displayArea: DisplayArea;
  visible?: boolean;
  onPress?: (visible: false) => void;
}

/** Not above: there lies what the bubble explains. */
const aroundClose = { left: 20, right: 20, bottom: 20 };

/** Beside a bubble, with the cross that stands over its edge. */
const MARGINS = 45;

const white = { color: Color.White };

const styles = StyleSheet.create({
  area: { position: 'absolute', zIndex: 999, pointerEvents: 'box-none' },
  column: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  bubble: Style({ bgColor: Color.Black, r: Radius.sm, py: 9, px: 12 }),
  fill: { flex: 1 },
  title: { ...Font.style.Caption1_B, ...white },
  text: { ...Font.style.Caption1_R, ...white },
  marked: { ...Font.style.Caption1_M, ...white },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: Color.Transpanrent,
    borderRightColor: Color.Transpanrent,
    borderBottomColor: Color.Black,
  },
  close: Style({
    layout: ['center'],
    position: { t: -13 },
    w: 26,
    h: 26,
    r: 13,
    bgColor: Color.Black,
  }),
});

/**
 * Unturned, the border triangle points up, as a bubble below its anchor needs; half a turn makes
 * it point down from one above.
 */
const turns: Record<Placement, string> = {
  bottom: '0deg',
  top: '180deg',
  left: '90deg',
  right: '180deg',
};

export function Tooltip({
  tooltipText = '',
  tooltipTitle,
  highlightText,
  placement = 'bottom',
  displayArea,
  visible,
  onPress,
  ...ratios
}: TooltipProps) {
  const { width } = useScreenSize();
  const [isShown, setShown] = useState(!!visible);
  const [followed, setFollowed] = useState(visible);
  // Compared during render, so a new `visible` takes effect before anything is drawn with the old
  // one. An undefined value leaves the bubble as it is.
  if (followed !== visible) {
    setFollowed(visible);
    if (visible !== undefined) setShown(visible);
  }
  if (!isShown) return null;

  // Hides the bubble even if the owner keeps `visible` at true. It then stays hidden until
  // `visible` changes, since only a change is followed.
  const close = () => {
    onPress?.(false);
    setShown(false);
  };
  // For an anchor at x 100 with height 32, a bubble below without ratios gets left -36, top 38.4
  // and an arrow margin of 40. The margin goes to the arrow, the rest to the outer view.
  const { arrowMargin, ...place } = bubblePlace(tooltipText, displayArea, placement, ratios);
  const isSide = placement === 'left' || placement === 'right';
  const arrow = (
    <View
      style={[styles.arrow, { marginLeft: arrowMargin, transform: [{ rotate: turns[placement] }] }]}
    />
  );
  // With `bottom` the arrow comes first and so stands over the box; with `top` it follows beneath.
  // In both cases the box is capped: a screen 390 wide leaves it 345.
  return (
    <View style={[styles.area, isSide ? styles.row : styles.column, place]}>
      {placement === 'bottom' && arrow}
      <PressArea
        style={[styles.bubble, isSide ? styles.fill : { maxWidth: width - MARGINS }]}
        onPress={close}
      >
        {tooltipTitle ? <Text style={styles.title}>{tooltipTitle}</Text> : null}
        <HighlightText
          text={tooltipText}
          highlight={highlightText}
          style={styles.text}
          hightlihgtStyle={styles.marked}
          numberOfLines={0}
        />
        <ThrottledPressable
          aria-label="닫기"
          hitSlop={aroundClose}
          style={[styles.close, placement === 'left' ? { left: -13 } : { right: -13 }]}
          onPress={close}
        >
          <VectorIcon name="close" size={20} color={Color.White} />
        </ThrottledPressable>
      </PressArea>
      {placement !== 'bottom' && arrow}
    </View>
  );
}
