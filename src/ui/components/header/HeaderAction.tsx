import { useEffectEvent, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { HeaderTextButton } from './HeaderTextButton';

interface Props {
  name?: string;
  disabled?: boolean;
  onPress: () => void;
  /** Says why the button is off. */
  onDisabledPress?: () => void;
}

/**
 * What a page is for, in words on the right of its header. It draws nothing here. A press always does
 * what the latest `onPress` does.
 */
export function HeaderAction({ name = '완료', disabled, onPress, onDisabledPress }: Props) {
  const navigation = useAppNavigation();
  const press = useEffectEvent(() => (disabled ? onDisabledPress?.() : onPress()));
  useLayoutEffect(() => {
    const run = () => press();
    navigation.setOptions({
      headerRight: () => (
        <HeaderTextButton name={name} disabled={disabled} onPress={run} onDisabledPress={run} />
      ),
    });
  }, [navigation, name, disabled]);
  // What follows on the same page may have no action.
  useLayoutEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return null;
}
