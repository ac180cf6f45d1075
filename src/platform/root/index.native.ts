/*
 * Registers the same component under the caller's name and under `NATIVE_NAME`, so a start by
 * either finds it.
 */
import { AppRegistry } from 'react-native';

import type { RegisterRoot } from './types';

/** What the generated native projects start. */
const NATIVE_NAME = 'main';

export const registerRoot = ((name, root) => {
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.registerComponent(NATIVE_NAME, () => root);
}) satisfies RegisterRoot;
