import type { ReactNode, RefObject } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';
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

const title = Style({ t: 'h3-m', tColor: Color.Grayscale_9 });
const fill = Style({ layout: ['fit'], z: 1 });
const info = Style({ ml: 3 });
// Above what follows the header.
const raised = Style({ z: 1 });

const put = (slots: RefObject<(HostInstance | null)[]>, view: HostInstance | null) => {
  slots.current[0] = view;
};

export function FormHeader({ label, isRequired, onEditPress, toolTip, children, style }: Props) {
  const tip = useTooltip(1);
  return (
    <Row style={[raised, style]}>
      <Row
        style={fill}
        ref={(view) => put(tip.toolTipParentViewRefs, view)}
        onPress={toolTip ? () => tip.updateTooltipVisibility(0) : undefined}
      >
        <View
          style={raised}
          ref={(view) => put(tip.toolTipViewRefs, view)}
          onLayout={() => tip.setDisplayArea(0)}
        >
          <Text style={title}>{label}</Text>
          {!!toolTip && tip.renderTooltip(0, toolTip, 'bottom', 0)}
        </View>
        {isRequired && <RequiredMark />}
        {!!toolTip && (
          <View style={info}>
            <VectorIcon name="information-circle-outline" size={20} />
          </View>
        )}
        {children}
      </Row>
      {onEditPress && <EditButton label={label} style={Style({ ml: 8 })} onPress={onEditPress} />}
    </Row>
  );
}
