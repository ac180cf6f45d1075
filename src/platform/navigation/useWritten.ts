import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { isPageResting } from '../rest/pages';
import { pageInFront } from './navigation';

type Written = Record<string, unknown> & { wasInFront?: boolean };

const written = new Map<string, Written>();

let isOfAnother = false;
/** What was written before this start belongs to another member. */
export const forgetWritten = () => void (isOfAnother = true);

const writtenBefore = (params: object | undefined) =>
  isOfAnother ? undefined : (params as { written?: Written } | undefined)?.written;

/** What a member has written on a page so far. */
export function lastWritten({ key = '', params }: { key?: string; params?: object }) {
  // A browser can be reloaded while that is on its way: nobody is to send it twice.
  if (Platform.OS === 'web' && isPageResting(key)) return undefined;
  const before = writtenBefore(params);
  const now = written.get(key);
  const wasInFront = key === pageInFront() || undefined;
  return before || now || wasInFront ? { ...before, ...now, wasInFront } : undefined;
}

/** Whether this very page had opened the camera for which the phone ended the app. */
export const useWasInFront = () =>
  !!writtenBefore(useContext(NavigationRouteContext)?.params)?.wasInFront;

/** Under this name stands what a value was before somebody wrote. */
const startOf = (name: string) => `${name} at first`;

/** Once: the browser's arrows come back to the params of a page that was sent or left. */
function take(before: Written | undefined, name: string) {
  delete before?.[name];
  delete before?.[startOf(name)];
}

/**
 * State that a member has written: it outlives a reload of the browser, and the camera, for which
 * Android may end the app. Without a name it doesn't. The third value says whether the page is back,
 * the last is what stood there before anybody wrote: the record may have changed since.
 */
export function useWritten<Value>(name: string | undefined, start: () => Value) {
  const { key = '', params } = useContext(NavigationRouteContext) ?? {};
  const before = writtenBefore(params);
  const [first] = useState(start);
  const [value, setValue] = useState(() => (before?.[name ?? ''] as Value | undefined) ?? first);
  const [opened] = useState(() => (before?.[startOf(name ?? '')] as Value | undefined) ?? first);
  // A record may have changed since: the page shows it anew unless somebody has written.
  const isWritten = value !== first || typeof value !== 'object';
  useEffect(() => {
    if (!name) return;
    take(before, name);
    written.set(key, {
      ...written.get(key),
      [name]: isWritten ? value : undefined,
      [startOf(name)]: isWritten && typeof opened === 'object' ? opened : undefined,
    });
  }, [key, name, value, isWritten, opened, before]);
  useEffect(() => (name ? () => void written.delete(key) : undefined), [key, name]);
  return [value, setValue, !!before, opened] as const;
}
