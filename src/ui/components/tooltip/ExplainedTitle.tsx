import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Text } from '../native';
import { TooltipAnchor } from './TooltipAnchor';
import { useTooltip } from './useTooltip';

interface Props {
  title: string;
  explanation: string;
  icon?: GlyphName;
  /** With it, a fact explains itself, not a heading. Empty where the children tell it. */
  value?: string;
  /** Opens or closes the explanation whenever it changes. */
  isOpen?: boolean;
  /** At the other end of the line. */
  children?: ReactNode;
}

const LINE_HEIGHT = 18;
const BUBBLE_FRAME = 32;

/**
 * A title that explains itself when tapped. What follows moves down, so that nothing is covered.
 */
export function ExplainedTitle({
  title,
  explanation,
  icon = 'information-circle-outline',
  value,
  isOpen,
  children,
}: Props) {
  const tip = useTooltip(1);
  const { updateTooltipVisibility } = tip;
  useEffect(() => {
    if (isOpen !== undefined) updateTooltipVisibility(0, isOpen);
  }, [isOpen, updateTooltipVisibility]);

  const room = explanation.split('\n').length * LINE_HEIGHT + BUBBLE_FRAME;
  return (
    <View
      ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
      style={[styles.title, tip.getTooltipVisibility(0) && { marginBottom: room }]}
    >
      <TooltipAnchor
        tip={tip}
        style={styles.anchor}
        bubble={tip.renderTooltip(0, explanation, 'bottom', 0)}
      >
        {value !== undefined ? (
          <Text style={styles.label}>{title}</Text>
        ) : (
          <Text role="heading" aria-level={2} style={styles.text}>
            {title}
          </Text>
        )}
        <VectorIcon name={icon} size={18} color={Color.Grayscale_5} />
      </TooltipAnchor>
      {!!value && <Text style={styles.value}>{value}</Text>}
      {children}
    </View>
  );
}

const styles = {
  title: Style({ layout: ['row'], flex: 'between', mb: 4, z: 1 }),
  anchor: Style({ g: 4 }),
  text: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_5 }),
  value: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
};
