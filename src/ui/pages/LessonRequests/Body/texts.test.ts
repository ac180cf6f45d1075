/*
 * Checks the wording of the small formatters in a single table of actual and expected text. The
 * formatters run while the table is built, so one that throws fails the whole file and not just
 * its row.
 */
import type { LessonRequest } from '@/records/request';
import { Parser } from '@/utils/Parser';

import * as texts from './texts';

/**
 * The cast allows a request with just the fields a formatter reads.
 */
const request = (fields: Partial<LessonRequest>) => ({ id: '1', ...fields }) as LessonRequest;
const place = (name: string, etcPlace?: string) => ({ id: name, name, etcPlace });
const region = (name: string) => ({ id: 1, name });

// The pay rows pin the rounding: 455,000 won is 45.5 units and goes up to 46, while 444,999 is
// 44.4999 and goes down to 44. The place rows show that `etcPlace` counts only for a name with
// '기타' and only when it is not empty.
test.each([
  [texts.timesText(), '0회'],
  [texts.timesText(12_345), '12,345회'],
  [texts.averagePayText(), '0만원'],
  [texts.averagePayText(455_000), '46만원'],
  [texts.averagePayText(444_999), '44만원'],
  [texts.budgetText(45), '45만원 이하'],
  [texts.budgetText(999), '제한없이 협의가능'],
  [texts.methodText(request({})), ''],
  [texts.methodText(request({ canOnlineClass: true })), '화상과외 '],
  [
    texts.methodText(request({ canOfflineClass: true, canOnlineClass: true })),
    '대면과외 , 화상과외 ',
  ],
  [texts.placesText([place('카페'), place('기타 공간', '할머니 댁')]), '카페, 할머니 댁'],
  [texts.placesText([place('기타 공간', ''), place('카페', '집')]), '기타 공간, 카페'],
  [Parser.townText(undefined), ''],
  [Parser.townText({ city: region('강남구'), town: region('대치동') }), '강남구 대치동'],
  [texts.daysText({ sunSchedule: true, monSchedule: true, tueSchedule: false }), '월요일, 일요일'],
  [texts.schoolText({ schoolName: '대치고' }), '대치고'],
  [texts.childText({ gender: 'F' }), '여자'],
  [texts.childText({ gender: 'F', age: 12 }), '여자 | 만 12세'],
  [texts.childText({ age: 12 }), '성별정보없음 | 만 12세'],
  [texts.lastChangeText(request({ createdAt: '2026-03-01' })), '2026.03.01'],
  [
    texts.lastChangeText(request({ createdAt: '2026-03-01', updatedAt: '2026-04-02' })),
    '2026.04.02',
  ],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
