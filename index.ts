import './src/platform/random/install';

import { registerRootComponent } from 'expo';
import { LogBox, Platform } from 'react-native';

import about from './src/about.json';
import { loadVisitorsPage, prepareFirstScreen } from './src/App/prepare';
import { Root } from './src/App/Root';
import { registerComponent } from './src/platform/component';
import { FirebaseHelper } from './src/platform/push';
import { splash } from './src/platform/splash';
import { loadTypeface } from './src/platform/typeface';

// Dialogs hand their answers back through callbacks in the params of their routes.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

const prepared = prepareFirstScreen();
splash.keep();
void FirebaseHelper.requestUserPermission();
FirebaseHelper.startBackgroundReceiver();

registerComponent(about.name, () => Root);
// The generated native projects, and a page, start the component that is registered this way.
const start = () => registerRootComponent(Root);
// A page that asks for the member before it draws anything shows the first screen much sooner.
if (Platform.OS === 'web') {
  void prepared.finally(() => {
    start();
    // Till then the system's typeface will do.
    void loadVisitorsPage().finally(loadTypeface);
  });
} else start();
