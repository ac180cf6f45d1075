/*
 * Renders the detail of a request whose fields are nearly all null, and reads the text of the
 * whole page to see that defaults stand in and empty parts stay away.
 */
import type { LessonRequest } from '@/records/request';
import { openStack } from '@/testing/stack';

import { LessonRequestDetail } from './LessonRequestDetail';

jest.mock('@/ui/components/menu/ContextMenu', () => ({ ContextMenu: () => null }));

/**
 * Null and not absent, because default values in destructuring replace undefined alone; code that
 * relies on them would show up here.
 */
const missing = {
  requirementState: null,
  viewCount: null,
  gender: null,
  lessonGrade: null,
  subjects: null,
  address: null,
  budgetPrice: null,
  extraProfile: null,
  offer: null,
  reviews: null,
  user: { id: '201', nickname: null, matchingCount: null, averagePay: null, authChild: null },
};
const request = { id: '1', ...missing } as unknown as LessonRequest;

const Detail = () => <LessonRequestDetail lessonRequest={request} />;

test('a request of which next to nothing is known still reads', async () => {
  const stack = await openStack({ Detail: { component: Detail } });
  const text = stack.page.textContent;
  for (const shown of ['닉네임', '조회수0회', '평균 수업료0만원']) {
    expect(text).toContain(shown);
  }
  // The first words catch raw values that leak into the text, the Korean ones labels whose content
  // is missing.
  expect(text).not.toMatch(/null|undefined|NaN|여학생|요청과목|가능 일정|요청사항|희망 수업료/);
  await stack.close();
});
