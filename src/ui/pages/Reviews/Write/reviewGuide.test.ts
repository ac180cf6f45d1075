/*
 * Runs checkShowReviewGuide against a replaced storage read and a replaced root navigator, and
 * tells its two outcomes apart by which mock was called. Fake timers hold back the delay before
 * the sheet, so a test decides when it ends.
 */
import { deviceDatabase } from '@/platform/database';
import { type AppNavigation, rootNavigation } from '@/platform/navigation';
import { LessonService } from '@/storage/LessonService';

import { checkShowReviewGuide } from './reviewGuide';

const navigation = { goBack: jest.fn() } as unknown as AppNavigation;
const onPressConfirm = jest.fn();
const open = jest.spyOn(rootNavigation, 'navigate').mockImplementation(() => {});
let read: jest.SpiedFunction<typeof LessonService.getLessonStorage>;

beforeEach(() => {
  // Set again for each test, because the first one restores the real method halfway.
  read = jest.spyOn(LessonService, 'getLessonStorage');
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('whoever has seen the guide goes on at once', async () => {
  read.mockResolvedValue({ id: '', lessonReviewGuideAgreed: true });
  await checkShowReviewGuide(navigation, onPressConfirm, true);
  // With the real read back and the database refusing to open, the second call meets a failed
  // read, which counts as agreed.
  read.mockRestore();
  const openFile = jest.spyOn(deviceDatabase, 'open').mockRejectedValue(new Error('no file'));
  await checkShowReviewGuide(navigation, onPressConfirm, true);
  openFile.mockRestore();
  // Runs out any pending delay, so that a sheet opening late would be noticed below.
  jest.runAllTimers();
  expect(onPressConfirm).toHaveBeenCalledTimes(2);
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();
});

test('the guide opens once the screen has closed, and gets the action', async () => {
  read.mockResolvedValue(undefined);
  await checkShowReviewGuide(navigation, onPressConfirm, true);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();
  jest.advanceTimersByTime(200);
  expect(open).toHaveBeenCalledWith('LessonReviewGuideBottomSheetModal', { onPressConfirm });
  expect(onPressConfirm).not.toHaveBeenCalled();
});
