/*
 * Checks that the registry of pictures is complete and that each role and gender leads to the
 * right default avatar. The raw registry holds functions that yield a picture when called, so it
 * serves for counting and loading, while `AppAssets.images` gives the pictures themselves for
 * comparing.
 */
import { AppAssets } from '.';
import { bankPictures } from './bankPictures';
import { listPictures } from './gallery';
import { pictures } from './pictures';

const { images, videos } = AppAssets;

test('has a picture for every key', () => {
  // A file that is not there fails as it is required.
  const list = listPictures();
  // A lower bound, so new pictures need no change here.
  expect(list.length).toBeGreaterThanOrEqual(325);
  expect(list.filter(({ source }) => !source)).toEqual([]);
  expect(listPictures(bankPictures).length).toBeGreaterThanOrEqual(29);
  expect(videos.updateSplash).toBeTruthy();
});

/**
 * Counts the pictures directly in a group. Subgroups are objects, not functions, so the 76 of
 * `illustration` don't include the 16 of `_60`, which has a row of its own.
 */
const count = (group: object) =>
  Object.values(group).filter((entry) => typeof entry === 'function').length;

test.each([
  [pictures.avartar.circle, 20],
  [pictures.avartar.square, 5],
  [pictures.category, 11],
  [pictures.illustration, 76],
  [pictures.illustration._60, 16],
  [pictures.illustration._80, 21],
  [pictures.illustration._100, 27],
  [pictures.illustration._240, 10],
  [pictures.illustration.banner, 31],
  [pictures.large_images, 33],
  [pictures.membership, 20],
])('keeps group %# whole', (group, expected) =>
  expect(count(group)).toBeGreaterThanOrEqual(expected),
);

// Rows such as `m` and `Tutor` pin down that case matters and that whatever is unknown or absent
// gets the square picture.
test.each([
  ['tutor', 'M', images.avartar.circle.blue],
  ['tutor', 'F', images.avartar.circle.pink],
  ['tutee', 'M', images.avartar.circle.Boy],
  ['tutee', 'F', images.avartar.circle.Girl],
  ['parent', 'M', images.avartar.circle.dad],
  ['parent', 'F', images.avartar.circle.mom],
  ['tutor', 'm', images.avartar.square.xl],
  ['Tutor', 'M', images.avartar.square.xl],
  ['academy', 'M', images.avartar.square.xl],
  ['tutor', undefined, images.avartar.square.xl],
  [undefined, null, images.avartar.square.xl],
])('gives %s %s their default avatar', (role, gender, expected) =>
  expect(images.avartar.getDefault(role, gender)).toBe(expected),
);

// Were two of them the same picture, the table above would still pass with the roles mixed up;
// here the set would shrink below 7.
test('gives each of these members a picture of their own', () => {
  const { blue, pink, Boy, Girl, dad, mom } = images.avartar.circle;
  expect(new Set([blue, pink, Boy, Girl, dad, mom, images.avartar.square.xl]).size).toBe(7);
});
