import type { ImageSourcePropType } from 'react-native';

type Loaders = { readonly [key: string]: (() => unknown) | Loaders };

export type Pictures<T> = {
  readonly [K in keyof T]: T[K] extends () => unknown ? ImageSourcePropType : Pictures<T[K]>;
};

/** Reads like a plain tree of pictures, but registers each one only when it is first asked for. */
export function lazy<T extends Loaders>(loaders: T): Pictures<T> {
  const pictures = {};
  for (const [key, load] of Object.entries(loaders)) {
    let group: unknown;
    Object.defineProperty(pictures, key, {
      enumerable: true,
      get: () => (typeof load === 'function' ? load() : (group ??= lazy(load))),
    });
  }
  return pictures as Pictures<T>;
}
