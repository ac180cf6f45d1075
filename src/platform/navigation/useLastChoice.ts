import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

type Choice = string | number;
type Choices = Record<string, Choice>;

const made = new Map<string, Choices>();

const choicesIn = (params: object | undefined) => (params as { choices?: Choices })?.choices;

/** What is chosen on a page, such as its open tab. */
export function lastChoices({ key = '', params }: { key?: string; params?: object }) {
  const choices = { ...choicesIn(params), ...made.get(key) };
  return Object.keys(choices).length ? choices : undefined;
}

/**
 * The choice with which a page begins, and what notes another one: after a reload of the browser
 * the page begins with the last.
 */
export function useLastChoice<Kind extends Choice>(name: string, initial: Kind) {
  const { key, params } = useContext(NavigationRouteContext) ?? {};
  const note = useCallback(
    (choice: Kind) => void (key && made.set(key, { ...made.get(key), [name]: choice })),
    [key, name],
  );
  return [(choicesIn(params)?.[name] as Kind | undefined) ?? initial, note] as const;
}
