import { View } from 'react-native';

import { Color } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';

interface Props {
  selected?: boolean;
  disabled?: boolean;
}

/** The mark of a radio row, always of the same size. */
export function RadioButton({ selected, disabled }: Props) {
  const chosen = disabled ? Color.Grayscale_4 : Color.ZuzodiRizuz;
  return (
    <View>
      <VectorIcon
        name={selected ? 'radio-on' : 'radio-off'}
        size={20}
        color={selected ? chosen : Color.Grayscale_4}
      />
    </View>
  );
}
