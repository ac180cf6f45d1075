/*
 * Checks which native image view lies below the strokes: Expo's on iOS, another on Android, where
 * Expo's couldn't be captured.
 */
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { MaskedPicture } from '.';

const picture = { width: 300, height: 400, strokes: [], strokeWidth: 20, color: 'black' };

test('a paper can be drawn into a file', async () => {
  const { toJSON } = await render(
    <MaskedPicture fileUrl="data:image/jpeg;base64,AA==" {...picture} />,
  );
  const types = JSON.stringify(toJSON());
  // Android keeps what the other view shows out of reach.
  expect(types.includes('ViewManagerAdapter_ExpoImage')).toBe(Platform.OS === 'ios');
});
