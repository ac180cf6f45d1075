import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { GlobalChatRoom, GlobalUnreadMessages } from '@/contexts/LiveChat/globals';
import { links } from '@/platform/links';
import { navigationRef } from '@/platform/navigation';
import { messaging } from '@/platform/push';
import type { ReceivedNotification } from '@/records/notification';
import { StartApiService } from '@/services/StartApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';
import { FollowedNoticeService } from '@/storage/FollowedNoticeService';

import { NotificationProvider } from '.';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

type Listener = (notification: ReceivedNotification) => void;
const received = new Set<Listener>();
const opened = new Set<Listener>();
const listen = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

jest.spyOn(messaging, 'onMessage').mockImplementation(listen(received));
jest.spyOn(messaging, 'onOpened').mockImplementation(listen(opened));
const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);

const push = (title: string, payload: object = {}): ReceivedNotification => ({
  identifier: title,
  payload: {
    landing: 'chat_room',
    moduleType: 'lesson',
    roomId: '5',
    messageCount: '1',
    title,
    body: 'text',
    ...payload,
  },
});
const page = document.body.appendChild(document.createElement('div'));
let root: Root;
const open = () =>
  act(async () => {
    root = createRoot(page);
    root.render(
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <NotificationProvider>{null}</NotificationProvider>
      </SafeAreaInsetsContext>,
    );
  });
const close = () => act(async () => root.unmount());
const receive = (notification: ReceivedNotification) =>
  act(async () => received.forEach((listener) => listener(notification)));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  openUrl.mockClear();
  Object.assign(GlobalChatRoom, { id: undefined, inFront: undefined });
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, '7');
});

afterEach(close);

test('a notice goes after four seconds, and drops those that come while it is there', async () => {
  await open();
  await receive(push('first'));
  await wait(2000);
  await receive(push('second'));
  await wait(1500);
  await receive(push('third'));
  expect(page.textContent).toContain('first');
  await wait(500);
  expect(page.textContent).toBe('');
  await receive(push('fourth'));
  expect(page.textContent).toContain('fourth');
});

test('a tap follows the notice and puts it away', async () => {
  await open();
  await receive(push('hello'));
  await act(async () => page.querySelector<HTMLElement>('[role=button]')?.click());
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('ChatTab?_notification=hello'));
  await wait(1000);
  expect(page.textContent).toBe('');
});

test('the room in front shows no notice but counts; after a remount one push counts once', async () => {
  GlobalChatRoom.inFront = { id: 5 };
  await open();
  await close();
  await open();
  await receive(push('hello'));
  expect(GlobalUnreadMessages.value.lesson).toMatchObject([{ id: '5', additionalCount: 1 }]);
  expect(page.textContent).toBe('');
});

test('a push about anything but a message tells the room that it names, where that is open', async () => {
  GlobalChatRoom.id = 5;
  GlobalChatRoom.onNews = jest.fn();
  await open();
  await receive(push('hello'));
  await receive(push('elsewhere', { roomId: '6', messageCount: undefined }));
  expect(GlobalChatRoom.onNews).not.toHaveBeenCalled();
  await receive(push('decided', { messageCount: undefined, open: 'matching' }));
  expect(GlobalChatRoom.onNews).toHaveBeenCalledTimes(1);
});

test('a tapped tray entry opens its link, one without a link nothing', async () => {
  const tap = (notification: ReceivedNotification) =>
    act(async () => opened.forEach((listener) => listener(notification)));
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(FollowedNoticeService, 'take').mockResolvedValue(true);
  await open();
  await tap(push('tray', { landing: 'lesson_tutor' }));
  await tap(push('other', { landing: 'elsewhere' }));
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('LessonTab?_notification=tray'));
});

test('a push about the papers of a member loads the member anew', async () => {
  const user = { id: '7', userRole: 'tutor' } as const;
  jest.spyOn(StartApiService, 'Init').mockResolvedValue({ isSuccess: true, user });
  await open();
  await receive(push('written'));
  expect(store.get(LoginUserState)).toBeUndefined();
  await receive(push('accepted', { landing: 'user_auth' }));
  expect(store.get(LoginUserState)).toMatchObject(user);
});

test('nothing shows while nobody is signed in', async () => {
  store.set(LoginUserIDState, undefined);
  await open();
  await receive(push('hello'));
  expect(page.textContent).toBe('');
});
