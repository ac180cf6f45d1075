import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { EditButton } from './EditButton';
import { RequiredMark } from './RequiredMark';

interface Props {
  label: string;
  placeholder?: string;
  value?: string | null;
  subValue?: string;
  isRequired?: boolean;
  textStyle?: StyleProp<TextStyle>;
  onEditPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const heading = Style({ layout: ['fit'] });
const title = Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 });
const text = Style({ t: 'b1-r', mt: 12, tColor: Color.Grayscale_7 });
const subText = Style({ t: 'b1-r', mt: 10, tColor: Color.Grayscale_7 });
const empty = { color: Color.Grayscale_4 };

/** A field that is read here and edited on a page or sheet of its own. */
export function EditableText({
  label,
  placeholder,
  value,
  subValue,
  isRequired,
  textStyle,
  onEditPress,
  style,
}: Props) {
  return (
    <Column style={style}>
      <Row>
        <Row style={heading}>
          <Text style={title}>{label}</Text>
          {isRequired && <RequiredMark />}
        </Row>
        <EditButton label={label} onPress={onEditPress} />
      </Row>
      <Text style={[text, textStyle, !value && empty]}>{value || placeholder}</Text>
      {!!subValue && <Text style={[subText, !value && empty]}>{subValue}</Text>}
    </Column>
  );
}
