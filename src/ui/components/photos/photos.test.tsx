/*
 * Tests the tile that adds a photo and the function that puts a photo into a list. The platform is
 * mocked: the action sheet only records how it was called, and `answer` then runs the recorded
 * callback as if a member had picked that row. So a test has to draw, press and answer in this
 * order.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { addPhoto } from './addPhoto';
import { AddPhotoButton } from './AddPhotoButton';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names start with `mock`. The factories read them inside functions, which run after these lines
 * have set them.
 */
const mockSheet = jest.fn();
const mockPhoto = { fileData: 'AAAA', fileUrl: 'data:image/png;base64,AAAA' };
let mockIsTutor = false;
jest.mock('@/state/session/useLoginUser', () => ({
  useLoginUser: () => ({ isTutor: mockIsTutor }),
}));
// `usePhotoSheet` puts `takePhoto` and `choosePhoto` into an array as it loads, so both must exist
// from the start. The camera gives `undefined`, like a cancelled pick.
jest.mock('@/platform/photos', () => ({
  photos: {
    takePhoto: async () => undefined,
    choosePhoto: async () => mockPhoto,
    findPhoto: async () => mockPhoto,
  },
}));
jest.mock('@/platform/actionSheet', () => ({
  showActionSheet: (...asked: unknown[]) => mockSheet(...asked),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const onPhotoSelected = jest.fn();
const press = (label: string) =>
  act(async () => page.querySelector<HTMLElement>(`[aria-label="${label}"]`)!.click());
/**
 * The second argument of `showActionSheet` is its callback. The async `act` lets the promise of
 * the photo settle before the test goes on.
 */
const answer = (index: number) => act(async () => mockSheet.mock.lastCall[1](index));

beforeEach(() => void jest.clearAllMocks());

// Below the limit a press opens the sheet, at the limit it doesn't. Without a limit there is no
// count, and `trim` takes the space it leaves off the label.
test.each([
  { count: 5, limitCount: 6, opened: 1, text: '5/6' },
  { count: 6, limitCount: 6, opened: 0, text: '6/6' },
  { count: 6, limitCount: undefined, opened: 1, text: '' },
])('a tile with $count of $limitCount photos', async ({ count, limitCount, opened, text }) => {
  await draw(<AddPhotoButton {...{ count, limitCount, onPhotoSelected }} />);
  expect(page.textContent).toContain(text);
  await press(`사진 추가 ${text}`.trim());
  expect(mockSheet).toHaveBeenCalledTimes(opened);
});

// Row 2 cancels and has no source, row 0 is the camera that gives nothing, and row 1 is the
// library. One press is enough, as the same callback is answered three times.
test('the chosen photo is handed over, a cancelled pick is not', async () => {
  await draw(<AddPhotoButton {...{ onPhotoSelected }} />);
  await press('사진 추가');
  await answer(2);
  await answer(0);
  expect(onPhotoSelected).not.toHaveBeenCalled();
  await answer(1);
  expect(onPhotoSelected.mock.calls).toEqual([[mockPhoto]]);
});

test("the pencil on a tutor's photo asks for another one", async () => {
  mockIsTutor = true;
  await draw(<AddPhotoButton imageUrl={mockPhoto.fileUrl} {...{ onPhotoSelected }} />);
  await press('사진 변경');
  expect(mockSheet).toHaveBeenCalledTimes(1);
});

// Nothing is pressed here. The last choice on the route is `school`, so only the tile of that
// `kind` looks for the photo; the other one has the kind `''`.
test('a photo for which the phone ended the app comes back to the tile that asked for it', async () => {
  const params = { written: { wasInFront: true }, choices: { photo: 'school' } };
  const others = jest.fn();
  await draw(
    <NavigationRouteContext value={{ key: 'a', name: 'LessonRequestDetailFormPage', params }}>
      <AddPhotoButton onPhotoSelected={others} />
      <AddPhotoButton kind="school" {...{ onPhotoSelected }} />
    </NavigationRouteContext>,
  );
  expect(onPhotoSelected.mock.calls).toEqual([[mockPhoto]]);
  expect(others).not.toHaveBeenCalled();
});

// The third list is full at 3, and the last photo has data but no address. Both lists stay as they
// were.
test.each([
  [['1'], { fileUrl: '2' }, {}, ['1', '2']],
  [['1'], { fileUrl: '2' }, { newestFirst: true }, ['2', '1']],
  [['1', '2', '3'], { fileUrl: '4' }, {}, ['1', '2', '3']],
  [[], { fileData: 'a' }, {}, []],
])('%j takes up %j (%j)', (urls, photo, order, expected) => {
  const photos = urls.map((fileUrl) => ({ fileUrl }));
  const next = addPhoto(photos, photo, { limitCount: 3, ...order });
  expect(next.map(({ fileUrl }) => fileUrl)).toEqual(expected);
});
