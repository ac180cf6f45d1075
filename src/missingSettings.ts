import { settings } from './settings';

/** Every text within `value`, each with its place, such as "servers.UserServer". */
const textsIn = (value: unknown, path = ''): [path: string, text: string][] =>
  typeof value === 'string'
    ? [[path.slice(1), value]]
    : Object.entries(value ?? {}).flatMap(([name, inner]) => textsIn(inner, `${path}.${name}`));

/**
 * What a build for a real server lacks. Else it would ask the local ones for the rest, and members
 * would pay by the script of a machine that isn't there.
 */
export function missingSettings({ localServers, ...addresses } = settings): string[] {
  const isLocal = (text: string) =>
    text.startsWith(localServers) || /^(local|$)/.test(text) || text === '1500-0000';
  if (Object.values(addresses.servers).every(isLocal)) return [];
  return textsIn(addresses).flatMap(([path, text]) => (isLocal(text) ? [path] : []));
}
