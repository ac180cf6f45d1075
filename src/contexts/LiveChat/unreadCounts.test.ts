import { countUnread } from './unreadCounts';

const entry = {
  id: 1,
  additionalCount: 1,
  lessonOffer: { showProgressPopup: true },
  messages: [
    { id: 1, userId: '2', message: '' },
    { id: 2, userId: 2, message: '' },
    { id: 3, userId: '7', message: '' },
  ],
};

test.each([
  ['tutor', 4],
  ['parent', 3],
] as const)('the own messages do not count, an open question does for a %s', (userRole, count) => {
  expect(countUnread({ lesson: [entry], academy: [] }, { id: 7, userRole }).lessonCount).toBe(
    count,
  );
});

test('rooms are told apart by payment and kind', () => {
  const unread = {
    lesson: [
      { id: 1, additionalCount: 1, paymentMethod: 'escrow' as const },
      { id: 2, additionalCount: 2 },
    ],
    academy: [{ id: 3, additionalCount: 4, lessonOffer: { showProgressPopup: true } }],
  };
  expect(countUnread(unread, { id: 7, userRole: 'tutor' })).toEqual({
    lessonCount: 2,
    escrowCount: 1,
    academyCount: 4,
    totalCount: 7,
  });
  expect(countUnread(undefined).totalCount).toBe(0);
});
