/*
 * Runs the record homes together with the store and the query cache, to pin what a shared record
 * shows when several answers and changes tell of it. Records go in through lists, `put` or a
 * query, `change` and `showAhead` alter one by its id, and the assertions read it back through
 * lists, hooks or `get`. Later cases fix who wins where two sources differ, such as a change
 * against an answer already on its way. The homes live as long as the module and cases reuse ids
 * such as 1, so each case needs the reset before it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { ChatRoom } from '@/records/chat';
import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import { wrapper } from '@/testing/wrapper';

import { ChatRoomState } from '../atoms/chat';
import { MyLessonRequestListState } from '../atoms/lessons';
import { useSyncInfiniteQuery } from '../queries/useSyncInfiniteQuery';
import { useSyncQuery } from '../queries/useSyncQuery';
import { queryClient } from '../queryClient';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import {
  classes,
  learnRecords,
  matchings,
  members,
  offers,
  recordsAtom,
  requests,
  reviews,
  rooms,
  transactions,
  tutors,
  useDetail,
  useRecord,
  withOwn,
} from '.';

beforeEach(() => {
  store.set(ResetSessionAtoms);
  // Answers sit in a cache of their own, which the reset of the store is not relied on to empty;
  // with `gcTime: Infinity` they would outlast the case that loaded them.
  queryClient.clear();
});

const homes = {
  classes,
  matchings,
  members,
  offers,
  requests,
  reviews,
  rooms,
  transactions,
  tutors,
};
type AnyHome = typeof requests;

test.each(Object.keys(homes))(
  'one change of a record of "%s" shows in lists, pages and answers held',
  async (name) => {
    // The cast lets one body serve every kind: it uses only the id, the key and a title, which the
    // homes keep without checking them.
    const home = homes[name as keyof typeof homes] as unknown as AnyHome;
    // Deals are told apart by their key.
    const row = { id: 7, key: 7, title: '이전' } as LessonRequest;
    const list = recordsAtom<LessonRequest[]>(`test list of ${name}`, home);
    store.set(list, [row, { ...row, id: 8, key: 8 } as LessonRequest]);

    // The second call never settles. Should anything load again, no new answer can arrive, so a
    // new title on the screen can only have come from the home.
    const load = jest
      .fn()
      .mockResolvedValueOnce({ item: row })
      .mockReturnValue(new Promise(() => {}));
    const page = jest
      .fn()
      .mockResolvedValueOnce([row])
      .mockReturnValue(new Promise(() => {}));
    const { result } = await renderHook(
      () => ({
        record: useRecord(home, '7'),
        answer: useSyncQuery<{ item: LessonRequest }>(['one', name], load, {
          records: { item: home },
        }),
        pages: useSyncInfiniteQuery<LessonRequest[]>(['paged', name], page, {
          records: home,
          getNextPageParam: () => undefined,
        }),
      }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.pages.data).toBeDefined());
    // The id is a text here and a number in the rows: `at` turns both into the same text, so they
    // meet in one record.
    await act(() => home.change('7', { title: '새 제목' }));

    const { record, answer, pages } = result.current;
    expect(record?.title).toBe('새 제목');
    expect(answer.data?.item.title).toBe('새 제목');
    expect(pages.data?.pages[0]?.[0]?.title).toBe('새 제목');
    // Record 8 keeps its old title, which shows that the change reached one record and not the
    // whole list.
    expect(store.get(list)?.map(({ title }) => title)).toEqual(['새 제목', '이전']);
  },
);

test('a record inside another follows, and what did not change stays the same object', () => {
  const list = recordsAtom<ChatRoom[]>('rooms of a test', rooms, []);
  const room = (id: number, requestId: number) =>
    ({ id, lessonOffer: { id, request: { id: requestId, title: '이전' } } }) as ChatRoom;
  store.set(list, [room(1, 11), room(2, 12)]);
  const [, second] = store.get(list);
  // Only room 1 holds request 11. Room 2 holds request 12, so its row must come back as the very
  // same object, or everything that shows it would render for nothing.
  requests.change(11, { title: '새 제목' });
  const [first, still] = store.get(list);
  expect(first?.lessonOffer?.request?.title).toBe('새 제목');
  expect(still).toBe(second);
});

test('a record stays the same object when an answer only tells less of who is in it', () => {
  const user = { id: '5', nickname: '서준맘' };
  const room = { id: 1, members: [{ userId: '5', user }] } as ChatRoom;
  store.set(ChatRoomState, room);
  const shown = store.get(ChatRoomState);
  const thinner = { ...room, members: [{ userId: '5', user: { id: '5' } }] } as ChatRoom;
  // The second answer lacks the nickname, but the home of the members still knows it. What shows
  // is equal in depth to before, and `replaceEqualDeep` then hands out the old object.
  store.set(ChatRoomState, thinner);
  expect(store.get(ChatRoomState)).toBe(shown);
});

test('whoever writes a review or answers one is the member that all others show', () => {
  const user = { id: '5', nickname: '이전' };
  // Member 5 stands in two places of this review. `put` takes both up through the `parts` of the
  // home, so one change of the member has to show in each.
  reviews.put({ id: 1, offer: { id: 2, tutor: { id: 5, user } }, reply: { user } });
  members.change('5', { nickname: '새 이름', isBlock: true });
  const { offer, reply } = reviews.get(1)!;
  for (const shown of [offer?.tutor?.user, reply?.user]) {
    expect(shown).toMatchObject({ nickname: '새 이름', isBlock: true });
  }
});

test('a row never erases what a detail brought, a detail does', () => {
  const detail = { id: 1, classInfo: { appeal: '꼼꼼해요', minPayPrice: 30 }, ranking: 3 };
  tutors.put(detail);
  // The row raises the price from 30 to 40, and that is taken. Its undefined `appeal` and
  // `ranking` count as not told, so the text and the 3 from the detail stay.
  store.set(recordsAtom<LessonTutor[]>('rows of tutors', tutors), [
    { id: 1, classInfo: { minPayPrice: 40, appeal: undefined }, ranking: undefined },
  ]);
  expect(tutors.get(1)).toEqual({
    id: 1,
    classInfo: { appeal: '꼼꼼해요', minPayPrice: 40 },
    ranking: 3,
  });
  // `put` ends in `change`, which spreads its facts over the record, undefined ones included: here
  // the 3 is really erased.
  tutors.put({ ...detail, ranking: undefined });
  expect(tutors.get(1)?.ranking).toBeUndefined();
});

test('a request that was opened stays marked in its list, though its detail tells nothing of it', () => {
  store.set(recordsAtom<LessonRequest[]>('rows of a search', requests), [{ id: 1, isChat: true }]);
  requests.change(1, { alreadySeen: true });
  // Learnt directly from the plain home, as a detail is. Both members are among the `listed` ones
  // of requests, so undefined in a detail says nothing about them.
  store.set(learnRecords, requests, { id: 1, alreadySeen: undefined, isChat: undefined });
  expect(requests.get(1)).toEqual({ id: 1, alreadySeen: true, isChat: true });
});

test('a page waits for a detail where a row alone is known', async () => {
  store.set(MyLessonRequestListState, [{ id: 1 }]);
  const { result } = await renderHook(() => useDetail(requests, 1));
  expect(result.current).toBeUndefined();
  // The list has told of request 1 already, yet `useDetail` held it back. `put` brings a whole
  // record, which ends the wait.
  await act(() => requests.put({ id: 1, title: '공고' }));
  expect(result.current?.title).toBe('공고');
});

test('what depends on whom an answer was for stays with that answer', () => {
  const besideTutor = (id: string) =>
    recordsAtom<LessonRequest[]>(`requests beside ${id}`, withOwn(requests, 'offer'));
  const [first, second] = [besideTutor('7'), besideTutor('8')];
  store.set(first, [{ id: 1, offer: { id: 70 } }]);
  store.set(second, [{ id: 1, offer: undefined }]);
  // Both lists show request 1, so both get the title, while `offer` is kept per answer: 70 in the
  // first, none in the second.
  requests.change(1, { title: '새 제목' });
  expect(store.get(first)).toEqual([{ id: 1, title: '새 제목', offer: { id: 70 } }]);
  expect(store.get(second)?.[0]?.offer).toBeUndefined();
});

test('records that one answer alone tells of a member follow their own homes', () => {
  // `own` keeps the array of requests with this answer, and `parts` still sends each request in it
  // to its home. Without the latter the title below would stay old.
  const shape = { ...members, parts: { requests }, own: ['requests'] };
  const list = recordsAtom<object[]>('members with requests', shape);
  store.set(list, [{ id: '5', nickname: '이전', requests: [{ id: 1, title: '이전' }] }]);
  members.change('5', { nickname: '새 이름' });
  requests.change(1, { title: '새 제목' });
  expect(store.get(list)).toEqual([
    { id: '5', nickname: '새 이름', requests: [{ id: 1, title: '새 제목' }] },
  ]);
});

test.each<[string, () => void]>([
  ['changed', () => requests.change(1, { title: '새 제목' })],
  ['was saved', () => requests.put({ id: 1, title: '새 제목' })],
])('an answer that was on its way when the record %s does not undo it', async (_, change) => {
  requests.put({ id: 1, title: '이전' });
  // Holds the `resolve` of the running load, so that the case itself decides when the answer
  // arrives: after the change, though the load began before it.
  let answer = (_: LessonRequest) => {};
  const load = () => new Promise<LessonRequest>((resolve) => (answer = resolve));
  const { result } = await renderHook(
    () => useSyncQuery<LessonRequest>('late', load, { records: requests }),
    { wrapper },
  );
  await act(change);
  await act(async () => answer({ id: 1, title: '이전' }));
  await waitFor(() => expect(result.current.data).toBeDefined());
  expect(result.current.data?.title).toBe('새 제목');
});

test('a detail that was on its way when one member changed brings all others', async () => {
  store.set(MyLessonRequestListState, [{ id: 1 }]);
  let answer = (_: LessonRequest) => {};
  const load = () => new Promise<LessonRequest>((resolve) => (answer = resolve));
  const { result } = await renderHook(
    () => {
      useSyncQuery<LessonRequest>('late detail', load, { records: requests });
      return useDetail(requests, 1);
    },
    { wrapper },
  );
  await act(() => requests.change(1, { alreadySeen: true }));
  // `change` noted a time for `alreadySeen` alone. The late false for it is therefore passed over,
  // while the title, which nobody changed meanwhile, is taken.
  await act(async () => answer({ id: 1, title: '공고', alreadySeen: false }));
  await waitFor(() => expect(result.current).toEqual({ id: 1, title: '공고', alreadySeen: true }));
});

test('a change shown ahead leaves what the server has said meanwhile', () => {
  // The offer has to be known first: `showAhead` leaves an id without a record as it is.
  offers.put({ id: 1, isEscrowAgreed: undefined });
  const takeBack = offers.showAhead(1, { isEscrowAgreed: true });
  store.set(ChatRoomState, {
    id: 2,
    lessonOffer: { id: 1, isEscrowAgreed: true },
  } as ChatRoom);
  // Taking back removes only the queued change. The true that the room's answer brought went into
  // the record itself, so it remains; restoring an earlier value would lose it.
  takeBack();
  expect(store.get(ChatRoomState)?.lessonOffer?.isEscrowAgreed).toBe(true);
});

test('a logout forgets every record', () => {
  requests.put({ id: 1 });
  store.set(ResetSessionAtoms);
  expect(requests.get(1)).toBeUndefined();
});
