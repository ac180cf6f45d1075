/*
 * Sends a scroll event to the view around a focused field and checks that the focus stays,
 * although `on-drag` was asked for.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { ScrollView, TextInput } from './native';

test('a field keeps the focus while the browser scrolls it into view', async () => {
  await draw(
    <ScrollView keyboardDismissMode="on-drag">
      <TextInput />
    </ScrollView>,
  );
  const field = page.querySelector('input')!;
  field.focus();
  await act(async () => field.parentElement!.parentElement!.dispatchEvent(new Event('scroll')));
  expect(document.activeElement).toBe(field);
});
