import { View } from 'react-native';

import { Color } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';

interface Props {
  selected?: boolean;
  selectColor?: string;
}

/** The check mark of a row, always of the same size. */
export const CheckBox = ({ selected, selectColor = Color.Grayscale_8 }: Props) => (
  <View>
    <VectorIcon name="checkmark" size={18} color={selected ? selectColor : Color.Grayscale_3} />
  </View>
);
