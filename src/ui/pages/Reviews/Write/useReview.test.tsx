import { toastStore } from '@/platform/toast/toast';
import type { LessonMatching } from '@/records/matching';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { LessonService } from '@/storage/LessonService';
import { openStack } from '@/testing/stack';

import { useReview } from './useReview';

const deal: LessonMatching = { offerId: 3, canWriteReview: true };
const tutor = { id: 5, nickname: '민지쌤' };
let deals: LessonMatching[];

function Page() {
  const { step, press } = useReview(tutor, deals);
  return (
    <button role="button" onClick={press}>
      {step?.title}
    </button>
  );
}
const Empty = () => null;

test.each<[string, LessonMatching[], string, string[], toast: string]>([
  ['one deal opens its form', [deal], '후기 남기기', ['LessonTutorReviewFormPage'], ''],
  ['several are chosen from', [deal, deal], '후기 남기기', ['SelectLessonClassModal'], ''],
  [
    'a review that is withheld says why',
    [{ ...deal, review: { hiddenType: 'temp_hidden' } }],
    '후기 수정',
    [],
    '심의 대기중',
  ],
])('%s', async (_, given, title, opened, toast) => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  jest
    .spyOn(LessonService, 'getLessonStorage')
    .mockResolvedValue({ id: '', lessonReviewGuideAgreed: true });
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
