/*
 * Runs the tables of rows through the app's own services against servers opened once for the whole
 * run. Requests reach them because fetch is wrapped to swap the configured address for the opened
 * one. Before each test the servers are reset and stage.deal is read anew, so rows may change
 * anything but must read stage inside their functions.
 */
import { settings } from '@/settings';
import { NormalToast } from '@/utils/toasts';
import { openServers } from '../testing';
import { academies, applications, coupons, jobs } from './academy';
import { chats } from './chat';
import { community } from './community';
import { contents, fileReviews, partners } from './content';
import { home } from './home';
import { lessons } from './lesson';
import { offers } from './offer';
import { others } from './other';
import { passCases } from './passCase';
import { refusals } from './refusals';
import { requests } from './request';
import { extras } from './requestExtras';
import { done, type Row, stage } from './rows';
import { tutors } from './tutor';
import { users } from './user';

jest.mock('react-native', () => ({ Platform: { OS: 'web' } }));

jest.mock('@/utils/toasts', () => ({ NormalToast: jest.fn() }));

beforeAll(async () => {
  const servers = await openServers();
  stage.servers = servers;
  // Kept before the spy is set; calling globalThis.fetch inside the replacement would call the
  // replacement again without end.
  const send = globalThis.fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, init) =>
      send(String(url).replace(settings.localServers, servers.origin), init),
    );
});
afterAll(async () => {
  jest.restoreAllMocks();
  await stage.servers.close();
});
beforeEach(async () => {
  jest.mocked(NormalToast).mockClear();
  // Must precede the read below, or stage.deal would describe the state the last test left behind.
  await stage.servers.control('POST', 'reset', { body: {} });
  const all = await stage.servers.control('GET', 'state/offers');
  stage.deal = all.find((offer: { requestId: string }) => offer.requestId === '3011');
});

const tables: Record<string, Record<string, Row>> = {
  users,
  home,
  lessons,
  offers,
  requests,
  extras,
  tutors,
  chats,
  academies,
  jobs,
  applications,
  coupons,
  contents,
  fileReviews,
  partners,
  community,
  passCases,
  others,
};
describe.each(Object.entries(tables))('the app asks about %s', (_name, rows) => {
  test.each(Object.entries(rows))('%s', async (_operation, [call, answer, next, shown]) => {
    const answered = await call();
    // Fields of answer win over those of done, so a row can name just what differs from a plain
    // success.
    expect(answered).toMatchObject({ ...done, ...answer });
    // The first answer is handed on, for rows that need an id from it. Here done is not merged in,
    // so shown must spell it out if it matters.
    if (next) expect(await next(answered)).toMatchObject(shown!);
    expect(NormalToast).not.toHaveBeenCalled();
  });
});

test.each(refusals)('%s is refused, with a text', async (_name, call, message) => {
  expect(await call()).toMatchObject({
    isSuccess: false,
    systemMessage: expect.stringContaining(message),
  });
});
