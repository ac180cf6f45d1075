import { AppRegistry } from 'react-native';

import type { RegisterComponent } from './types';

export const registerComponent = ((name, getComponent) =>
  void AppRegistry.registerComponent(
    name,
    getComponent,
  )) satisfies RegisterComponent as RegisterComponent;
