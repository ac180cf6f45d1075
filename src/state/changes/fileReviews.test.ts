/*
 * Checks that writing or removing a review updates both places that show it: the reviews held with
 * the file, and the cached list of all that a member wrote. The service is mocked, so the tests
 * cover only what happens on this side of it. Each test puts file 1 into the state it needs, then
 * compares short texts made of an id and the words.
 */
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';

import { queryClient } from '../queryClient';
import { files } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { FILE_REVIEWS, removeFileReview, saveFileReview } from './fileReviews';

/**
 * Member 7 is the one who writes. Member 8 is there to show that the reviews of others stay
 * untouched.
 */
const [own, other] = ['7', '8'].map((id) => ({ id, nickname: id }));
const listed = (id: number) => ({ user: own, file: { id }, ment: '예전', score: 6 });
const written = { userId: 7, fileId: 1, ment: '새로', score: 9 };

/**
 * Turns each review into its writer's id and its words, such as '7 새로', so that one comparison
 * covers order and content.
 */
const reviews = () => files.get(1)?.reviews?.map(({ user, ment }) => `${user?.id} ${ment}`);
const list = () =>
  queryClient
    .getQueryData<{ pages: ReturnType<typeof listed>[][] }>([FILE_REVIEWS, '7'])!
    .pages.flat()
    .map(({ file, ment }) => `${file.id} ${ment}`);

beforeEach(() => {
  store.set(ResetSessionAtoms);
  // Two pages with one review each, for files 1 and 2, show that a change reaches into pages and
  // stops at the other file.
  queryClient.setQueryData([FILE_REVIEWS, '7'], { pages: [[listed(1)], [listed(2)]] });
  // Echoes the words and the score it was given, so the saved item tells what was really sent.
  jest
    .spyOn(LearningContentReviewApiService, 'Save')
    .mockImplementation(async ({ ment, score }) => ({
      isSuccess: true,
      item: { user: own, ment, score },
    }));
  jest.spyOn(LearningContentReviewApiService, 'Remove').mockResolvedValue({ isSuccess: true });
});

test('a first review stands before the others, and goes alone', async () => {
  files.put({ id: 1, reviewCount: 1, reviews: [{ user: other, ment: '좋아요' }] });
  await saveFileReview(written);
  expect(reviews()).toEqual(['7 새로', '8 좋아요']);
  // The count is the server's.
  expect(files.get(1)).toMatchObject({ reviewCount: 1, userFile: { didReview: true } });

  await removeFileReview(7, 1);
  expect(reviews()).toEqual(['8 좋아요']);
  expect(list()).toEqual(['2 예전']);
  expect(files.get(1)?.userFile?.didReview).toBe(false);
});

test('a changed review changes in its place, on the page of its file and in the list of all', async () => {
  // With `didReview` set, nothing is put in front and the review of member 7 changes where it
  // stands, in second place. The review of member 8 has no words, hence 'undefined' in the text.
  files.put({ id: 1, userFile: { didReview: true }, reviews: [{ user: other }, { user: own }] });
  await saveFileReview(written);
  expect(reviews()).toEqual(['8 undefined', '7 새로']);
  expect(list()).toEqual(['1 새로', '2 예전']);
});

test('a change leaves what another device has changed since its form was opened', async () => {
  files.put({ id: 1, userFile: { didReview: true } });
  const read = jest.spyOn(LearningContentReviewApiService, 'GetReview');
  read.mockResolvedValue({ isSuccess: true, item: { ment: '다른 기기에서', score: 6 } });
  // The words equal those of the form and only the score differs, 6 against 9. So the score counts
  // as the member's change, and the words come from the server.
  const opened = { ment: written.ment, score: 6 };
  const { item } = await saveFileReview(written, opened);
  expect(item).toMatchObject({ ment: '다른 기기에서', score: 9 });
  // Unread, it would be overwritten.
  read.mockResolvedValue({ isSuccess: false, isUnanswered: true });
  expect(await saveFileReview(written, opened)).toMatchObject({ isSuccess: false });
});

test('a file whose reviews are not known yet gets none from the list', async () => {
  files.put({ id: 1, userFile: { didReview: true } });
  await saveFileReview(written);
  // Stays undefined rather than becoming a list of one, which would pass for all the reviews of
  // the file.
  expect(reviews()).toBeUndefined();
});
