/*
 * Checks how links are read, filtered and turned into stacks, and how a stack is written back as
 * an address. Most cases hand plain data to the functions; the last one opens a test stack,
 * because following a link acts on the live navigation.
 */
import { settings } from '@/settings';
import { openStack } from '@/testing/stack';

import { openLink, pathOfState, readLink, stateOfLink } from './links';

// Empty path segments and empty pairs are dropped. A broken escape such as %E0%A4%A stays as
// written instead of throwing, and only the first equals sign splits a pair, so y=a=b gives y the
// value a=b.
test.each([
  ['MainPage/ChatTab?a=1&b=%26%3D', ['MainPage', 'ChatTab'], { a: '1', b: '&=' }],
  ['MainPage/MenuTab?landing=user_auth&', ['MainPage', 'MenuTab'], { landing: 'user_auth' }],
  ['A//B%20C?x=%E0%A4%A&y=a=b', ['A', 'B C'], { x: '%E0%A4%A', y: 'a=b' }],
  ['?x', [], { x: '' }],
])('reads %s', (link, names, params) => {
  expect(readLink(link)).toEqual({ names, params });
});

test('a launch link starts with that route alone, its values as texts', () => {
  const path = '/MainPage/ChatTab?roomId=12';
  expect(stateOfLink(path)).toEqual({
    routes: [
      {
        name: 'MainPage',
        state: { routes: [{ name: 'ChatTab', params: { roomId: '12' }, path }] },
      },
    ],
  });
});

// Names are looked up as own members of the route table; otherwise /constructor would find what
// every object inherits. Values are held to the same rule, which is why a roomId of __proto__
// refuses the whole link.
test.each([
  '/',
  '/NoSuchPage',
  '/constructor',
  '/toString?x=1',
  '/SignupCompleteTutorPage',
  '/LastChatRoomModal?roomId=10020&userId=301',
  '/ConfirmBottomSheetModal?title=입금 계좌가 변경되었어요&description=국민은행 123-456',
  '/LongTextFormPage?title=비밀번호를 적어 주세요',
  '/ChatRoomPage?roomId=__proto__',
])('%s opens nothing', (link) => {
  expect(stateOfLink(link)).toBeUndefined();
});

test.each([
  'javascript:alert(1)',
  'https://elsewhere.example/',
  'http://localhost/servers/web',
  'nonsense',
])('a link does not make the app show %s', (uri) => {
  const state = stateOfLink(`/CommonWebView?title=t&uri=${encodeURIComponent(uri)}`);
  // A refused address costs only its param: the page still opens with its title.
  expect(state?.routes[0]).toMatchObject({ name: 'CommonWebView', params: { title: 't' } });
  expect(state?.routes[0].params).not.toHaveProperty('uri');
});

test('a link puts no words into a toast, and nothing where a screen calls something', () => {
  const state = stateOfLink(
    '/MyLessonRequestListPage?requestId=1&toastMessage=계좌가 변경되었어요&onComplete=x',
  );
  expect(state?.routes[0].params).toEqual({ requestId: '1' });
});

test('the page of a link loads from the address that was checked', () => {
  jest.replaceProperty(settings.servers, 'WebServer', 'https://web.example');
  // The URL parser takes the backslash for a slash, so the host ends before it and the rest
  // becomes path. Passing on the parsed address keeps a later reader from finding another host in
  // the raw text.
  const uri = encodeURIComponent('https://web.example\\@elsewhere.example/pay');
  const state = stateOfLink(`/CommonWebView?uri=${uri}`);
  expect(state?.routes[0].params).toEqual({ uri: 'https://web.example/@elsewhere.example/pay' });
});

test('the address shows names only', () => {
  const state = {
    index: 1,
    routes: [
      { name: 'MainPage' },
      { name: 'Page', state: { routes: [{ name: 'Inner', params: { secret: 's' } }] } },
    ],
  };
  expect(pathOfState(state)).toBe('/Page/Inner');
});

test('pages of one kind that lie on one another have an address each', () => {
  // Only pages of the same name further down are counted: the Page at index 1 has none and stays
  // plain, the one at index 3 has one and gets ?2. Without an index the last route is meant.
  const routes = ['MainPage', 'Page', 'Other', 'Page'].map((name) => ({ name }));
  const paths = routes.map((_, index) => pathOfState({ index, routes }));
  expect(paths).toEqual(['/MainPage', '/Page', '/Other', '/Page?2']);
  expect(pathOfState({ routes })).toBe('/Page?2');
});

test('a link that is followed over a sheet closes it', async () => {
  const Empty = () => null;
  const names = ['MyProfilePage', 'ConfirmBottomSheetModal', 'CommonDialogModal', 'SettingPage'];
  const stack = await openStack(
    Object.fromEntries(names.map((name) => [name, { component: Empty }])),
  );
  await stack.open('ConfirmBottomSheetModal');
  await stack.open('CommonDialogModal');
  // SettingPage is not open yet, so sheets are closed from the top down until a page that is no
  // sheet is met.
  await stack.run(() => openLink('velmostudy://SettingPage'));
  expect(stack.routes()).toEqual(['MyProfilePage', 'SettingPage']);
  await stack.close();
});
