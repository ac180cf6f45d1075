import { AppRegistry } from 'react-native';

import type { RegisterRoot } from './types';

/** A page has no native side that would start what is registered. */
export const registerRoot = ((name, root) => {
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}) satisfies RegisterRoot;
