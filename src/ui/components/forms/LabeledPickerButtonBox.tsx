import { PickerButton, type PickerButtonProps } from '../dropdown/PickerButton';
import { LabeledBox, type LabeledBoxProps } from './LabeledBox';

type Props = LabeledBoxProps & Pick<PickerButtonProps, 'value' | 'placeholder' | 'onPress'>;

/** A value that another screen or sheet chooses, with its label. */
export const LabeledPickerButtonBox = ({
  value,
  placeholder,
  onPress,
  disabled,
  ...row
}: Props) => (
  <LabeledBox {...row} isGroup>
    <PickerButton value={value} placeholder={placeholder} disabled={disabled} onPress={onPress} />
  </LabeledBox>
);
