import './src/platform/random/install';

import { LogBox } from 'react-native';

import appName from './appName.json';
import { Root } from './src/App/Root';
import { FirebaseHelper } from './src/platform/push';
import { registerRoot } from './src/platform/root';
import { loadTypeface } from './src/platform/typeface';

// Dialogs hand their answers back through callbacks in the params of their routes.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

void FirebaseHelper.requestUserPermission();
FirebaseHelper.startBackgroundReceiver();
loadTypeface();

registerRoot(appName.name, Root);
