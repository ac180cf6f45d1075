/*
 * Shows the masked picture and, on `toPng`, captures that very view into a file. A failed capture
 * is logged and gives `undefined`.
 */
import { useImperativeHandle, useRef } from 'react';
import { PixelRatio, Platform, View, type ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { Drawing } from './Drawing';
import { pixelsOf } from './pixelsOf';
import type { MaskedPictureView } from './types';

/** iOS counts the size of the file in points, too. */
const unit = Platform.OS === 'ios' ? PixelRatio.get() : 1;

export const MaskedPicture = (({ ref, ...drawing }) => {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => ({
    async toPng() {
      const { width, height } = pixelsOf(drawing, PixelRatio.get());
      // On iOS with a density of 3, a view of 300 by 400 should give 900 by 1200 pixels, so 300 by
      // 400 is asked for.
      const size = { width: width / unit, height: height / unit };
      try {
        return await captureRef(view, { ...size, format: 'png', quality: 0.7, result: 'base64' });
      } catch (error) {
        console.log('a masked picture', error);
        return undefined;
      }
    },
  }));
  // Android may otherwise flatten a plain view away, leaving nothing to capture.
  return (
    <View ref={view} collapsable={false}>
      <Drawing {...drawing} />
    </View>
  );
}) satisfies MaskedPictureView as MaskedPictureView;

export { type MaskedPictureHandle, PICTURE_WIDTH } from './types';
