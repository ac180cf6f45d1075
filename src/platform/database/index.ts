import { createDatabase } from './database';
import { createIndexedDbStorage } from './indexedDbStorage';
import type { DeviceDatabase } from './types';

export * from './types';

export const deviceDatabase = createDatabase(createIndexedDbStorage()) satisfies DeviceDatabase;
