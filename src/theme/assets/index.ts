import { getDefault } from './getDefault';
import { lazy } from './lazy';
import { pictures, videos } from './pictures';

const images = lazy(pictures);
Object.assign(images.avartar, { getDefault });

/** The pictures and the film that the app carries in its package, by key path. */
export class AppAssets {
  static readonly videos = lazy(videos) as unknown as { readonly updateSplash: number };

  static readonly images = images as typeof images & {
    readonly avartar: { readonly getDefault: typeof getDefault };
  };
}
