/** @jest-environment node */
import type { CallOptions } from '@/services/serverApi';
import { serverApi } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE as GENERAL } from '@/utils/messages';
import * as toasts from '@/utils/toasts';

import { sayRefusal } from './sayRefusal';

const refused = { isSuccess: false };
/**
 * The same refusal with a reason, which is expected in place of the general text except in the
 * first row.
 */
const reason = { ...refused, systemMessage: '마감된 공고예요.' };
/**
 * The order counts: the expected texts of each case are matched to these rows by index.
 */
const rows: Record<string, CallOptions> = {
  'that tells': {},
  'whose caller tells a refusal': { needUsingAlertOrSystemMessage: true },
  'whose caller tells everything': { isQuiet: true },
};

/** The text by what the server does, for each kind of row in turn. */
test.each<[string, object | undefined, string[]]>([
  ['a refusal without a reason', refused, [GENERAL, GENERAL, GENERAL]],
  ['a refusal with one', reason, [GENERAL, reason.systemMessage, reason.systemMessage]],
  ['a broken line', undefined, [GENERAL, GENERAL, GENERAL]],
])('%s is told once, whatever the row', async (_, body, texts) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The spy sees calls made through `toasts` as well as those of `sayRefusal`, so a message told
  // twice shows up as two calls.
  const told = jest.spyOn(toasts, 'NormalToast').mockImplementation(() => {});
  // Without a body the request itself fails. Otherwise the response has the default status 200, so
  // the refusal stands in the body alone.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (!body) throw new TypeError('cut');
    return new Response(JSON.stringify(body));
  });
  for (const [index, options] of Object.values(rows).entries()) {
    // The calls of the row before would otherwise count for this one.
    told.mockClear();
    const answer = await serverApi('LessonServer').post('/p', options);
    expect(sayRefusal(answer, toasts.NormalToast)).toBe(false);
    // Exactly one call with one argument: silence fails here just as a repeated message does.
    expect(told.mock.calls).toEqual([[texts[index]]]);
  }
});
