import * as StoreReview from 'expo-store-review';

import { useScreenParams } from '@/platform/navigation';
import { toastStore } from '@/platform/toast/toast';
import type { LessonMatching } from '@/records/matching';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { LessonService } from '@/storage/LessonService';
import { openStack } from '@/testing/stack';

import { useReview } from './useReview';

jest.mock('expo-store-review');

const deal: LessonMatching = {
  offerId: 3,
  completedAt: '2026-12-01',
  lessonFee: 80_000,
  canWriteReview: true,
};
const tutor = { id: 5, nickname: '민지쌤' };
let deals: LessonMatching[];
let asksStore: boolean;

function Page() {
  const { step, press } = useReview(tutor, deals, { asksStore });
  return (
    <button role="button" onClick={press}>
      {step?.title}
    </button>
  );
}
const Empty = () => null;
/**
 * Saves at once with a score of 10, which counts as a best score and so is enough to reach the
 * store's question.
 */
function Form() {
  const { onSave } = useScreenParams<'LessonTutorReviewFormPage'>();
  return (
    <button role="button" onClick={() => onSave?.({ score: 10 })}>
      완료
    </button>
  );
}

beforeEach(() => {
  // Without a member the form would not open, and the parent's role leads to the form about
  // tutors.
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  // The guide counts as read, so the form opens without the sheet in between.
  jest
    .spyOn(LessonService, 'getLessonStorage')
    .mockResolvedValue({ id: '', lessonReviewGuideAgreed: true });
});

test.each<[string, LessonMatching[], string, string[], toast: string]>([
  ['one deal opens its form', [deal], '후기 남기기', ['LessonTutorReviewFormPage'], ''],
  ['several are chosen from', [deal, deal], '후기 남기기', ['SelectLessonClassModal'], ''],
  [
    'a review that is withheld says why',
    [{ ...deal, review: { hiddenType: 'temp_hidden', createdAt: new Date().toISOString() } }],
    '후기 수정',
    [],
    '심의 대기중',
  ],
])('%s', async (_, given, title, opened, toast) => {
  deals = given;
  const stack = await openStack({
    Page: { component: Page },
    LessonTutorReviewFormPage: { component: Empty },
    SelectLessonClassModal: { component: Empty },
  });
  await stack.press(title);
  expect(stack.routes()).toEqual(['Page', ...opened]);
  expect(toastStore.get()?.options.text ?? '').toContain(toast);
  await stack.close();
});

test.each([true, false])('the store asks for a review where it may: %s', async (mayAsk) => {
  [deals, asksStore] = [[deal], mayAsk];
  const askStore = jest.mocked(StoreReview.isAvailableAsync).mockResolvedValue(true);
  // The mock is shared by both cases, and calls left from the first would spoil the count in the
  // second.
  askStore.mockClear();
  const stack = await openStack({
    Page: { component: Page },
    LessonTutorReviewFormPage: { component: Form },
  });
  await stack.press('후기 남기기');
  await stack.press('완료');
  // Without asksStore the review is not handed to the thanks, so no score is seen and the store is
  // left alone.
  expect(askStore).toHaveBeenCalledTimes(mayAsk ? 1 : 0);
  await stack.close();
});
