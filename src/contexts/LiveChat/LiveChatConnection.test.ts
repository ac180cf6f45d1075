/*
 * Tests the live chat connection against fake hubs and fake time. The opener given to the
 * connection makes a `FakeHub` per try and records it in `FakeHub.opened`, so the length of that
 * list counts the tries and `last()` is the newest. A test plays the server by calling `started`,
 * `failed`, `close` or a stored event handler, then lets time pass and looks at the status, the
 * recorded calls and the stops.
 */
import type { Hub } from './hub';
import { ConnectionLost, LiveChatConnection } from './LiveChatConnection';

class FakeHub implements Hub {
  static opened: FakeHub[] = [];
  /**
   * Read before the constructor adds the hub to the list, so the first one is `id 0`.
   */
  readonly id = `id ${FakeHub.opened.length}`;
  calls: string[] = [];
  /**
   * Does nothing until the connection registers its handler; from then on, calling it plays a line
   * that was lost.
   */
  close = () => {};
  events = new Map<string, (...args: never[]) => void>();
  started!: () => void;
  failed!: (error: Error) => void;
  private readonly opening = new Promise<void>((resolve, reject) => {
    this.started = resolve;
    this.failed = reject;
  });
  /**
   * Agrees to everything; a test replaces it on a single hub to refuse or to stay silent, and the
   * next hub agrees again.
   */
  answer = (_method: string): Promise<unknown> => Promise.resolve();

  constructor(readonly module: string) {
    FakeHub.opened.push(this);
  }

  start = () => this.opening;
  stop = jest.fn(async () => {});
  on: Hub['on'] = (event, handler) => void this.events.set(event, handler);
  onClose: Hub['onClose'] = (handler) => {
    this.close = handler;
  };
  invoke = (method: string, ...args: unknown[]) => {
    // A list of rooms is joined with commas, so rooms 1 and 2 give `ConnectRooms 1,2`.
    this.calls.push([method, ...args].join(' '));
    return this.answer(method);
  };
}

/**
 * Lets waiting promises go on and fires timers without delay, so the first retry, whose pause is
 * 0, also happens in here.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const hubs = () => FakeHub.opened;
const last = () => FakeHub.opened.at(-1)!;

let chat: LiveChatConnection;
beforeEach(() => {
  jest.useFakeTimers();
  FakeHub.opened = [];
  chat = new LiveChatConnection(async (module) => new FakeHub(module));
  chat.setUser(7);
});
afterEach(() => jest.useRealTimers());

/**
 * The first `settle` lets the connection register its handlers and call `start`; the second
 * carries it on to `Connected` and through the first calls to the hub.
 */
async function connect(module: 'lesson' | 'academy' = 'lesson') {
  const release = chat.hold(module);
  await settle();
  last().started();
  await settle();
  return release;
}

test('connects while a screen holds it, and tells the hub who listens', async () => {
  const release = await connect();
  expect(chat.getStatus()).toEqual({ state: 'Connected', module: 'lesson', connectionId: 'id 0' });
  expect(last().calls).toEqual(['ConnectUser 7']);
  chat.setUser(8);
  expect(last().calls).toEqual(['ConnectUser 7', 'ConnectUser 8']);

  // Who comes back within a minute takes it over.
  release();
  await jest.advanceTimersByTimeAsync(55_000);
  // The first release would stop the connection at 60 seconds; holding it again at 55 cancels that
  // timer.
  const releaseNext = chat.hold('lesson');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(hubs()).toHaveLength(1);

  releaseNext();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(chat.getStatus()).toEqual({ state: 'Disconnected' });
  expect(last().stop).toHaveBeenCalled();
});

test('the last to ask decides the module; what comes late from the other is not heard', async () => {
  await connect();
  const heard = jest.fn();
  chat.on('onMessageReceived', heard);
  const release = await connect('academy');
  const [lesson, academy] = hubs();
  expect(lesson!.stop).toHaveBeenCalled();
  lesson!.events.get('onMessageReceived')!('late' as never);
  lesson!.close();
  academy!.events.get('onMessageReceived')!('now' as never);
  expect(heard.mock.calls).toEqual([['now']]);
  expect(chat.getStatus()).toMatchObject({ state: 'Connected', module: 'academy' });

  release();
  // The first holder was never released, so the module goes back to `lesson` after the short rest
  // for a change, not the minute before a stop.
  await jest.advanceTimersByTimeAsync(1000);
  expect(last().module).toBe('lesson');
});

test('a lost connection is tried again with growing pauses, at once when the app wakes', async () => {
  await connect();
  last().close();
  expect(chat.getStatus().state).toBe('Reconnecting');
  await settle();
  // The loss itself used up the pause of 0, so this failure is followed by the 1000 that the loop
  // begins with.
  last().failed(new Error('offline'));
  await settle();
  for (const pause of [1000, 2000, 5000]) {
    const before = hubs().length;
    await jest.advanceTimersByTimeAsync(pause - 1);
    expect(hubs()).toHaveLength(before);
    await jest.advanceTimersByTimeAsync(1);
    expect(hubs()).toHaveLength(before + 1);
    last().failed(new Error('offline'));
    await settle();
  }
  const before = hubs().length;
  // The last failure in the loop began a pause of 10 seconds, which waking cuts short.
  chat.wake();
  await settle();
  expect(hubs()).toHaveLength(before + 1);
  last().started();
  await settle();
  expect(chat.getStatus().connectionId).toBe(last().id);
  // On a standing connection waking only asks for a sign of life; the hub answers, so no new one
  // is opened.
  chat.wake();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(hubs()).toHaveLength(before + 1);
});

test('a try without an answer begins anew, soon after the app wakes', async () => {
  await connect();
  last().close();
  await settle();
  for (const [isWoken, time] of [
    [false, 20_000],
    [true, 5000],
  ] as const) {
    const hanging = last();
    const { length } = hubs();
    if (isWoken) chat.wake();
    await jest.advanceTimersByTimeAsync(time - 1);
    expect(hubs()).toHaveLength(length);
    await jest.advanceTimersByTimeAsync(1);
    expect(hubs()).toHaveLength(length + 1);
    expect(hanging.stop).toHaveBeenCalled();
  }
  last().started();
  // The replaced hub starts late. It must not take over the status, and the time limits of earlier
  // tries must not end the connection that stands.
  hubs().at(-2)!.started();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(chat.getStatus()).toMatchObject({ state: 'Connected', connectionId: last().id });
});

test('a call fails differently when it is refused and when nobody knows', async () => {
  await expect(chat.invoke('SendMessage')).rejects.toBeInstanceOf(ConnectionLost);
  await connect();
  last().answer = () => Promise.reject(new Error('refused'));
  await expect(chat.invoke('SendMessage')).rejects.toThrow('refused');
  last().answer = () => {
    // The line closes before the call fails, so the same kind of error now counts as a lost
    // connection and not as a refusal.
    last().close();
    return Promise.reject(new Error('closed'));
  };
  await expect(chat.invoke('SendMessage')).rejects.toBeInstanceOf(ConnectionLost);
});

test('a logout ends it, also in the middle of a start', async () => {
  chat.hold('lesson');
  await settle();
  chat.setUser(undefined);
  last().started();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(chat.getStatus()).toEqual({ state: 'Disconnected' });
  expect(hubs()).toHaveLength(1);
  expect(last().stop).toHaveBeenCalled();
});

test('rooms are asked for once, and anew on each connection; only what changed is told', async () => {
  // Asked for before there is a connection: the wish is kept and sent once one stands.
  const leaveList = chat.hear('lesson', [1, 2]);
  await connect();
  expect(last().calls).toEqual(['ConnectUser 7', 'ConnectRooms 1,2']);
  expect(chat.heardOn('lesson', 2)).toBe(last().id);
  expect(chat.heardOn('academy', 2)).toBeUndefined();

  // The text '2' and the number 2 are the same room. It is now wanted twice, so leaving the list
  // gives up only room 1.
  const leaveRoom = chat.hear('lesson', ['2']);
  leaveList();
  await settle();
  expect(last().calls.slice(2)).toEqual(['DisconnectRooms 1']);
  expect(chat.heardOn('lesson', 2)).toBe(last().id);

  last().close();
  // What was heard ends with the connection, although the room is still wanted.
  expect(chat.heardOn('lesson', 2)).toBeUndefined();
  await settle();
  last().started();
  await settle();
  expect(last().calls).toEqual(['ConnectUser 7', 'ConnectRooms 2']);
  leaveRoom();
});

test.each(['ConnectUser', 'ConnectRooms'])(
  'a connection on which the hub refuses %s is replaced, ever more slowly',
  async (refused) => {
    chat.hear('lesson', [1]);
    chat.hold('lesson');
    await settle();
    // Each connection is refused long before it has stood for 10 seconds, so the count of failures
    // is not reset and the pauses grow.
    for (const pause of [0, 1000, 2000]) {
      const before = hubs().length;
      last().answer = (method) =>
        method === refused ? Promise.reject(new Error('refused')) : Promise.resolve();
      last().started();
      await settle();
      // With a pause of 0 the next hub is already opened inside `settle`.
      if (pause) expect(hubs()).toHaveLength(before);
      await jest.advanceTimersByTimeAsync(pause);
      expect(hubs()).toHaveLength(before + 1);
    }
    last().started();
    await settle();
    expect(chat.heardOn('lesson', 1)).toBe(last().id);
  },
);

test('a line that broke unnoticed is replaced once the app wakes; one that answers stays', async () => {
  await connect();
  chat.wake();
  await jest.advanceTimersByTimeAsync(5000);
  expect(hubs()).toHaveLength(1);

  last().answer = () => new Promise(() => {});
  chat.wake();
  // The silence is noticed after 5000; the one more lets the retry with its pause of 0 fire.
  await jest.advanceTimersByTimeAsync(5001);
  expect(hubs()).toHaveLength(2);
  expect(hubs()[0]!.stop).toHaveBeenCalled();
});
