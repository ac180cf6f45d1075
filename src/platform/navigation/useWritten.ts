import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

type Written = Record<string, unknown>;

const written = new Map<string, Written>();

/** What a member has written on a page so far. A browser ends no page behind a camera. */
export const lastWritten = ({ key = '' }: { key?: string }) =>
  Platform.OS === 'web' ? undefined : written.get(key);

/**
 * State that a member has written: it outlives the camera, for which Android may end the app. The
 * last value says whether it just has.
 */
export function useWritten<Value>(name: string, start: () => Value) {
  const { key = '', params } = useContext(NavigationRouteContext) ?? {};
  const before = (params as { written?: Written } | undefined)?.written;
  const isBack = !!before && name in before;
  const [value, setValue] = useState(() => (isBack ? (before[name] as Value) : start()));
  useEffect(
    () => void written.set(key, { ...written.get(key), [name]: value }),
    [key, name, value],
  );
  useEffect(() => () => void written.delete(key), [key]);
  return [value, setValue, isBack] as const;
}
