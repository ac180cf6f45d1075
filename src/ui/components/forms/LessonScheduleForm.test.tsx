/*
 * Types into a form whose parent stores each report and passes it straight back, the round trip in
 * which a late answer could overwrite newer letters.
 */
import { act, useState } from 'react';

import type { LessonScheduleValue } from '@/records/schedule';
import { draw, page } from '@/testing/page';

import { LessonScheduleForm } from './LessonScheduleForm';

/** Hands every report back, as the callers do. */
function Caller() {
  const [value, setValue] = useState<Partial<LessonScheduleValue>>({});
  return (
    <LessonScheduleForm
      {...value}
      onChanged={(weekSchedule, extraSchedule) => setValue({ weekSchedule, extraSchedule })}
    />
  );
}

test('keeps each letter of a fast writer', async () => {
  await draw(<Caller />);
  const field = page.querySelector('textarea')!;
  const { set } = Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')!;
  act(() => {
    for (const letter of '월요일 저녁') {
      // React tracks `value` on the element itself, so the prototype's setter is used to make the
      // input event count as a change. Each turn appends to what the field holds by then, so one
      // lost letter would show in the end.
      set!.call(field, field.value + letter);
      field.dispatchEvent(new Event('input', { bubbles: true }));
    }
  });
  expect(field.value).toBe('월요일 저녁');
});
