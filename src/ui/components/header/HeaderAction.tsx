import { useEffectEvent, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import type { GlyphName } from '../icons/VectorIcon';
import { HeaderButton } from './HeaderButton';
import { HeaderTextButton } from './HeaderTextButton';

interface Props {
  name?: string;
  /** Stands in place of the name, which is still read out. */
  icon?: GlyphName;
  disabled?: boolean;
  onPress: () => void;
  /** Says why the button is off. */
  onDisabledPress?: () => void;
}

/**
 * The one button on the right of a page's header. It draws nothing here. A press always does what
 * the latest `onPress` does.
 */
export function HeaderAction({ name = '완료', icon, disabled, onPress, onDisabledPress }: Props) {
  const navigation = useAppNavigation();
  const press = useEffectEvent(() => (disabled ? onDisabledPress?.() : onPress()));
  useLayoutEffect(() => {
    const run = () => press();
    const words = { name, disabled, onPress: run, onDisabledPress: run };
    navigation.setOptions({
      headerRight: () =>
        icon ? (
          <HeaderButton iconName={icon} iconSize={24} label={name} onPress={run} />
        ) : (
          <HeaderTextButton {...words} />
        ),
    });
  }, [navigation, name, icon, disabled]);
  // What follows on the same page may have no button.
  useLayoutEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return null;
}
