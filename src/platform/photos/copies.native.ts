import { cacheDirectory, deleteAsync } from 'expo-file-system/legacy';

/** Who picks or scales a picture leaves a copy in the app's cache, of identity papers too. */
export const deleteCopies = () =>
  Promise.all(
    ['ImagePicker', 'ImageManipulator'].map((folder) =>
      deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true }),
    ),
  );
