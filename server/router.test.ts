/*
 * Checks that the router picks a handler by how fixed a pattern is, whatever its place in the
 * table, and hands back decoded parameters.
 */
import { createRouter } from './router';

const route = createRouter({
  'PATCH /request/:id': 'one',
  'PATCH /request/lift': 'lift',
  'GET /academy/:id': 'academy',
  'GET /academy/:stateId/:cityId': 'region',
  'GET /academy/address': 'address',
  'GET /chat/:id/messages': 'messages',
  'GET /chat/room/:id': 'room',
});

// The last path fits both chat patterns; they rank 010 and 001, and the lower, whose fixed word
// comes first, wins.
test.each([
  ['PATCH', '/request/lift', 'lift', {}],
  ['PATCH', '/request/7', 'one', { id: '7' }],
  ['PATCH', '/request/a%2Flift', 'one', { id: 'a/lift' }],
  ['GET', '/academy/address', 'address', {}],
  ['GET', '/academy/1/2', 'region', { stateId: '1', cityId: '2' }],
  ['GET', '/chat/room/messages', 'room', { id: 'messages' }],
])('%s %s is %s', (method, path, handler, params) => {
  expect(route(method, path)).toEqual({ handler, params });
});

test('another method or a longer path is no match', () => {
  expect(route('GET', '/request/lift')).toBeUndefined();
  expect(route('PATCH', '/request/7/lift')).toBeUndefined();
});
