/*
 * Checks which markers `markersOf` yields for places set at small, known offsets from one camera,
 * and how large the searched box is. Places pass through `withPosition` first, as on the page, and
 * each marker is boiled down to a short string to compare.
 */
import type { SafePlace } from '@/records/safePlace';

import { markersOf } from './markers';
import { calculateMapBoundaries, searchedBox, withPosition } from './overlaps';

const camera = { latitude: 37.4979, longitude: 127.0276, zoom: 12 };

/** So far north and east of the camera, in millionths of a degree. */
const place = (id: number, north: number, east = 0): SafePlace => ({
  id,
  name: `place ${id}`,
  y: String(camera.latitude + north / 1e6),
  x: String(camera.longitude + east / 1e6),
});

/**
 * Reads as id, text or a dash, and picture height; the height tells the looks apart, such as 30
 * for a plain pin and 40 for a chosen one.
 */
const shown = (places: SafePlace[], zoom = 12, selected: SafePlace[] = []) =>
  markersOf(places.flatMap(withPosition), { ...camera, zoom }, selected).map(
    ({ id, text, look: { height } }) => `${id}: ${text ?? '-'} ${height}`,
  );

// At zoom 12 the reach is 2000 * 2 ** 2 = 8000 metres, or about 0.072 degrees of latitude; the box
// goes half as far each way.
test('the searched part is half of the land whose markers are drawn', () => {
  expect(calculateMapBoundaries(37.4979, 127.0276)).toMatchObject({
    latitudeDelta: 0.07198461328898147,
    longitudeDelta: 0.0905800478925054,
  });
  expect(searchedBox(camera)).toEqual({
    xLeft: '126.98230997605376',
    xRight: '127.07289002394626',
    yTop: '37.53389230664449',
    yBottom: '37.46190769335551',
  });
});

// At zoom 12 a marker reaches 4 millionths to each side, so two meet up to 8 apart: 6 and 7
// overlap, 10 doesn't. The 80,000 is 0.08 degrees, beyond the 0.072 that is drawn.
test.each<[string, SafePlace[], string[]]>([
  ['far apart', [place(1, 0), place(2, 10)], ['1: place 1 30', '2: place 2 30']],
  ['on one another', [place(1, 0), place(2, 6)], ['group 1: 2 30']],
  [
    'in a row: the one in the middle counts for both',
    [place(1, 0), place(2, 7), place(3, 14)],
    ['group 1: 2 30', 'group 3: 2 30'],
  ],
  ['out of view, or nowhere', [place(1, 80_000), { id: 2, x: '', y: '' }], []],
])('places %s', (_, places, markers) => {
  expect(shown(places)).toEqual(markers);
});

test('what was pressed stands out, alone or as a group', () => {
  const [one, two, other] = [place(1, 0), place(2, 0), place(3, 500)];
  expect(shown([one, two, other], 12, [other])).toEqual(['group 1: 2 30', '3: place 3 40']);
  expect(shown([one, two, other], 12, [one, two])).toEqual(['group 1: - 40', '3: place 3 30']);
});

// Just below 12 the clusters take over: 0.002 degrees apart merges, 0.9 does not.
test('from far away all places stand, together with those near them', () => {
  const places = [place(1, 0), place(2, 2000), place(3, 900_000)];
  expect(shown(places, 11.99)).toEqual(['cluster 1: 2 39', 'cluster 3: - 28']);
});
