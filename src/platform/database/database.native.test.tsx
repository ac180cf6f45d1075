import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { deviceDatabase, recordType } from '.';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { ios: { excludeFromBackupKey: jest.fn(async () => {}) } },
}));

test('the backup of an iPhone holds no session', async () => {
  await deviceDatabase.open({ name: 'user', version: 0, types: [recordType('User', {})] });
  const exclude = ReactNativeBlobUtil.ios.excludeFromBackupKey;
  expect(exclude).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0);
  if (Platform.OS === 'ios') expect(exclude).toHaveBeenCalledWith('/app/SQLite');
});
