import type { ImageSourcePropType } from 'react-native';

import { pictures } from './pictures';

export interface NamedPicture {
  /** The key path below `AppAssets.images`. */
  path: string;
  source: ImageSourcePropType;
}

/** Every picture of the registry with its key path, in registry order. */
export function listPictures(group: object = pictures, above = ''): NamedPicture[] {
  return Object.entries(group).flatMap(([key, entry]) =>
    typeof entry === 'function'
      ? { path: above + key, source: entry() }
      : listPictures(entry, `${above}${key}.`),
  );
}
