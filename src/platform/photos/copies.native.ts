import { cacheDirectory, deleteAsync } from 'expo-file-system/legacy';

/** The picker leaves a copy of each picture in the app's cache, of identity papers too. */
export const deleteCopies = () => deleteAsync(`${cacheDirectory}ImagePicker`, { idempotent: true });
