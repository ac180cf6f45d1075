/*
 * Renders the native map with two markers, fires native events at it and checks which callbacks
 * hear of them.
 */
import { fireEvent, render } from '@testing-library/react-native';

import { MapView } from '.';

const look = { picture: 1, width: 26, height: 30, text: { color: 'black', size: 12 } };
const marker = (id: string) => ({
  id,
  latitude: 37.5,
  longitude: 127,
  look,
  text: id,
  label: id,
});

test('tells of presses, and who has moved the map', async () => {
  const [onMarkerPress, onPress, onMove] = [jest.fn(), jest.fn(), jest.fn()];
  const { root } = await render(
    <MapView
      firstCamera={{ latitude: 37.5, longitude: 127, zoom: 12 }}
      markers={[marker('a'), marker('b')]}
      onMarkerPress={onMarkerPress}
      onPress={onPress}
      onMove={onMove}
    />,
  );
  // The overlays are the children of the map view in the order of `markers`, so the second is "b".
  const [, second] = root!.children as (typeof root)[];
  // Android throws for a number that is missing.
  expect(second!.props.caption).toMatchObject({ textSize: 12, minZoom: 0, maxZoom: 21 });
  await fireEvent(second!, 'tapOverlay');
  expect(onMarkerPress.mock.calls).toEqual([['b']]);

  await fireEvent(root!, 'tapMap', { nativeEvent: {} });
  expect(onPress).toHaveBeenCalledTimes(1);
  const camera = { latitude: 37.6, longitude: 127.1, zoom: 13 };
  // The same camera is sent with two reasons; only 1 must count as moved by hand. The expected
  // calls also show that `reason` itself isn't passed on.
  for (const reason of [0, 1]) {
    await fireEvent(root!, 'cameraChanged', { nativeEvent: { ...camera, reason } });
  }
  expect(onMove.mock.calls).toEqual([
    [camera, false],
    [camera, true],
  ]);
});
