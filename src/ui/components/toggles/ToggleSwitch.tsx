import { useState } from 'react';

import { SimpleToggleSwitch, type ToggleLook } from './SimpleToggleSwitch';

interface Props extends ToggleLook {
  isActive?: boolean;
  onChange?: (isActive: boolean) => void;
}

/** A switch that flips at once and follows every later change of `isActive`. */
export function ToggleSwitch({ isActive = false, onChange, ...look }: Props) {
  const [isOn, setOn] = useState(isActive);
  const [followed, setFollowed] = useState(isActive);
  if (followed !== isActive) {
    setFollowed(isActive);
    setOn(isActive);
  }
  const flip = (drawn: boolean) => {
    setOn(!drawn);
    onChange?.(!drawn);
  };
  return <SimpleToggleSwitch {...look} toggleState={isOn} onPress={flip} />;
}
