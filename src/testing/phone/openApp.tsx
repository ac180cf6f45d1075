import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';

import { navigationRef } from '@/platform/navigation';
import { pause } from '@/platform/pause';

import { openServers } from '../../../server/testing';
import { missingValues, styleFaults, takesFirstPress } from './styleFaults';

const soon = { timeout: 60_000, interval: 20 };

/** What signing in needs of whoever does it. */
export interface Hand {
  type(field: string, text: string): Promise<unknown>;
  tap(button: string): Promise<unknown>;
  sees(text: string): Promise<unknown>;
}
const events: Hand = {
  type: async (label, text) =>
    fireEvent.changeText(await screen.findByLabelText(label, {}, soon), text),
  tap: (name) => fireEvent.press(screen.getByRole('button', { name })),
  sees: (text) => screen.findByText(text, {}, soon),
};

/** Long enough for what a screen asks of the local servers. */
const MOMENT = 50;

const routeName = () => navigationRef.getCurrentRoute()?.name;

/** Those of React Native and of its screens bear with what is missing. */
const isOwn = (type: string) => /^(View|Text|TextInput|Image|Modal|RCT.*|RNS.*)$/.test(type);

function topScreen() {
  const [stack] = screen.container.queryAll(({ type }) => type === 'RNSScreenStack');
  return stack.children.at(-1) as typeof stack;
}

/** For tests: the whole app with the modules of a phone, and local servers of its own. */
export async function openApp() {
  const servers = await openServers();
  process.env.EXPO_PUBLIC_LOCAL_SERVERS = servers.origin;
  // The addresses of the servers are read when the first module asks for them.
  await import('../../../index');
  const [{ Root }, { routes }, { logout }, { links }, { queryClient }, { GlobalConnection }] =
    await Promise.all([
      import('@/App/Root'),
      import('@/App/routes'),
      import('@/state/session/logout'),
      import('@/platform/links'),
      import('@/state/queryClient'),
      import('@/contexts/LiveChat/globals'),
    ]);
  // Or the test's process stays until each finished change is forgotten.
  const { mutations, ...others } = queryClient.getDefaultOptions();
  queryClient.setDefaultOptions({ ...others, mutations: { ...mutations, gcTime: 0 } });
  // Views ask where they stand as soon as they are drawn, and are looked up on this screen.
  await render(<></>);
  await screen.rerender(<Root />);
  // The app runs on by itself between two touches, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const open = async (name: string, params?: object) => {
    const main = navigationRef.getRootState()?.routes.find((route) => route.name === 'MainPage');
    const first = { key: main?.key, name: 'MainPage' };
    const stack = name === 'MainPage' ? [{ ...first, params }] : [first, { name, params }];
    await act(async () => navigationRef.resetRoot({ index: stack.length - 1, routes: stack }));
    await pause(MOMENT);
  };

  return {
    screens: Object.entries(routes).flatMap(([name, row]) => ('load' in row ? [name] : [])),
    open,
    async signIn(phoneNumber: string, hand = events) {
      await hand.type('휴대폰 번호', phoneNumber);
      await hand.tap('인증번호 전송');
      await hand.sees('인증번호를 발송했어요.');
      const { code } = await servers.control('GET', 'sms', { query: { phoneNumber } });
      await hand.type('인증번호', code);
      await hand.tap('인증 완료');
      await waitFor(() => expect(routeName()).not.toBe('LoginByPhonePage'), soon);
      // Students and parents may be asked a question before they come to their home.
      if (routeName() !== 'HomeTab') await open('MainPage');
      await screen.findByTestId('home-usable', {}, soon);
    },
    /** The pages of a start after the phone has ended the app behind its camera. */
    async startAgain() {
      await links.getLaunchUrl();
      const pages = links.takeKept()?.pages;
      await act(async () => navigationRef.resetRoot(pages));
    },
    signOut: () => logout(),
    origin: servers.origin,
    control: servers.control,
    /** What a phone does not take of the top screen. */
    faults: () =>
      topScreen()
        .queryAll(() => true)
        .flatMap(({ type, props, children }) => {
          const faults = [
            ...styleFaults(props.style),
            ...(isOwn(type) ? [] : missingValues(props)),
          ];
          const isFilled = children.some(
            (child) => typeof child !== 'string' && child.children.length,
          );
          if (isFilled && takesFirstPress(type, props))
            faults.push('takes the first press from a writer');
          return faults.map((fault) => `${type}: ${fault}`);
        }),
    async close() {
      await screen.unmount();
      // It would look for the closed servers for as long as the test's process lives.
      GlobalConnection.setUser(undefined);
      await servers.close();
    },
  };
}
