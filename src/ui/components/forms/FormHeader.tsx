/*
 * Draws the heading row of a form part: label, required mark, optional tooltip, flags and pencil.
 * With `toolTip` the label and an info icon are wrapped in a TooltipAnchor; otherwise the label
 * stands alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { TooltipAnchor } from '../tooltip/TooltipAnchor';
import { useTooltip } from '../tooltip/useTooltip';
import { EditButton } from './EditButton';
import { RequiredMark } from './RequiredMark';

interface Props {
  label: string;
  isRequired?: boolean;
  /** Shows a pencil. */
  onEditPress?: () => void;
  /** Shown below the label after a press on it. */
  toolTip?: string;
  /** Flags of the section's state. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const heading = { role: 'heading', 'aria-level': 2 } as const;
const title = Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 });
/**
 * Takes the free width, which keeps the pencil at the end of the row.
 */
const fill = Style({ layout: ['fit'], z: 1 });
const info = Style({ ml: 3 });
// Above what follows the header.
const raised = Style({ z: 1 });

export function FormHeader({ label, isRequired, onEditPress, toolTip, children, style }: Props) {
  // Hooks can't be called conditionally, so this runs without a `toolTip` too. There is one
  // tooltip, hence index 0 for both the ref and the bubble below.
  const tip = useTooltip(1);
  // The label has the heading role only without a tooltip; with one it is part of the anchor that
  // is pressed.
  const name = (
    <>
      <Text {...(!toolTip && heading)} style={title}>
        {label}
      </Text>
      {isRequired && <RequiredMark />}
    </>
  );
  // The inner row is registered as the parent view of the tooltip, and `void` keeps the ref
  // callback from returning the view.
  return (
    <Row style={[raised, style]}>
      <Row style={fill} ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}>
        {toolTip ? (
          <TooltipAnchor tip={tip} bubble={tip.renderTooltip(0, toolTip, 'bottom', 0)}>
            {name}
            <View style={info}>
              <VectorIcon name="information-circle-outline" size={20} />
            </View>
          </TooltipAnchor>
        ) : (
          name
        )}
        {children}
      </Row>
      {onEditPress && <EditButton label={label} style={Style({ ml: 8 })} onPress={onEditPress} />}
    </Row>
  );
}
