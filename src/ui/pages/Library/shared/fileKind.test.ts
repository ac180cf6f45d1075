import { accessOf, isFree } from './fileKind';

test.each([
  ['free by its type', { type: 'free', price: 500 }, 0, 'open'],
  ['free by its price', { type: 'paid', price: 0 }, 0, 'open'],
  ['for members, seen from below', { type: 'membership', price: 0 }, 0, 'closed'],
  ['for members, before the level is known', { type: 'membership' }, undefined, 'closed'],
  ['for members, seen by one', { type: 'membership' }, 1, 'open'],
  [
    'for members, bought before',
    { type: 'membership', userFile: { isPurchased: true } },
    0,
    'open',
  ],
  ['for sale', { type: 'paid', price: 900 }, 3, 'onSale'],
  ['for sale at an unknown price', { type: 'paid' }, 3, 'onSale'],
  ['bought', { type: 'paid', price: 900, userFile: { isPurchased: true } }, 0, 'open'],
])('a file %s', (_, file, level, access) => {
  expect(accessOf({ id: 1, ...file }, level)).toBe(access);
});

test('what is for members is never free', () => {
  expect(isFree({ type: 'membership', price: 0 })).toBe(false);
});
