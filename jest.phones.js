/* global jest */
// Only what needs the installed app's native side is replaced: all other modules are those of a phone.
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings', () => ({
  installUIRuntimeBindings() {},
}));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand() {},
}));

jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  addNetworkStateListener: () => ({ remove() {} }),
}));

jest.mock('expo-sqlite', () => {
  const { DatabaseSync } = require('node:sqlite');
  return {
    defaultDatabaseDirectory: '/app/SQLite',
    async openDatabaseAsync() {
      const database = new DatabaseSync(':memory:');
      return {
        runAsync: async (sql, values = []) => database.prepare(sql).run(...values),
        getAllAsync: async (sql, values = []) => database.prepare(sql).all(...values),
        closeAsync: async () => database.close(),
      };
    },
    deleteDatabaseAsync: async () => {},
  };
});

// As in a build without the settings of the push service.
const { default: nativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
nativeModules.NativeRNFBTurboApp = {
  NATIVE_FIREBASE_APPS: [],
  FIREBASE_RAW_JSON: '{}',
  addListener() {},
  removeListeners() {},
};

// In the place of the phone's network, that of this machine.
globalThis.fetch = require('node:vm').runInThisContext('fetch');

// The app's own notes, and libraries that warn of each other.
for (const level of ['log', 'warn']) jest.spyOn(console, level).mockImplementation(() => {});
