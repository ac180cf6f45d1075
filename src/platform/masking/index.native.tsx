import { useImperativeHandle, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { Drawing } from './Drawing';
import type { MaskedPictureView } from './types';

export const MaskedPicture = (({ ref, ...drawing }) => {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => ({
    toPng: () =>
      captureRef(view, { format: 'png', quality: 0.7, result: 'base64' }).catch(
        (error: unknown) => void console.log('a masked picture', error),
      ),
  }));
  return (
    <View ref={view} collapsable={false}>
      <Drawing {...drawing} />
    </View>
  );
}) satisfies MaskedPictureView as MaskedPictureView;

export { type MaskedPictureHandle, PICTURE_WIDTH } from './types';
