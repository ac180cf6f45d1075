import { Image } from 'react-native';

import type { PaperView } from './types';

/** Other pictures lie in the memory of the graphics, out of which nothing can be drawn into a file. */
export const Paper = (({ source, style, onLoad }) => (
  <Image
    source={{ uri: source }}
    resizeMode="contain"
    fadeDuration={0}
    style={style}
    onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
  />
)) satisfies PaperView as PaperView;
