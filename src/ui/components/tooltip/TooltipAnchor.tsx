import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Style } from '@/theme';

import { Row } from '../layout/Row';
import type { useTooltip } from './useTooltip';

interface Props {
  tip: ReturnType<typeof useTooltip>;
  /** Which of the screen's tooltips. */
  index?: number;
  /**
   * From `renderTooltip`. It hangs from the button and is no part of it: it has a button itself.
   */
  bubble: ReactNode;
  'aria-label'?: string;
  /** Of the button. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Opens or closes an explanation. */
export const TooltipAnchor = ({ tip, index = 0, bubble, style, ...button }: Props) => (
  <View
    ref={(view) => void (tip.toolTipViewRefs.current[index] = view)}
    style={anchor}
    onLayout={() => tip.setDisplayArea(index)}
  >
    <Row {...button} style={style} hitSlop={8} onPress={() => tip.updateTooltipVisibility(index)} />
    {bubble}
  </View>
);

const anchor = Style({ z: 1 });
