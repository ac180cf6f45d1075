/*
 * Tests the live chat from outside: SignalR clients talk to servers opened once for all tests, and
 * the control calls plan answers and read the state back. `listen` yields a connection that has
 * named its user and entered a room, with a log of what it heard. Messages pile up in the same
 * room from test to test, so the checks look at the end of the list or at how much it grew.
 */
import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import { openServers } from './testing';

type Servers = Awaited<ReturnType<typeof openServers>>;
let servers: Servers;
beforeAll(async () => {
  servers = await openServers();
});
afterAll(() => servers.close());

async function listen(userId: string, roomId: string) {
  const connection = new HubConnectionBuilder()
    .withUrl(`${servers.origin}/servers/livechat/liveChat/lesson`)
    .configureLogging(LogLevel.None)
    .build();
  const heard: unknown[][] = [];
  for (const event of ['onMessageReceived', 'onMessageRead', 'onRoomJoined', 'onRoomAdded']) {
    connection.on(event, (...args) => heard.push([event, ...args]));
  }
  // The handlers above stand before the start, so an event that follows at once is still logged.
  await connection.start();
  await connection.invoke('ConnectUser', userId);
  await connection.invoke('ConnectRooms', [roomId]);
  await connection.invoke('JoinRoom', roomId);
  // `names` is a function because the log keeps growing: each call reads it as it stands then.
  return { connection, heard, names: () => heard.map(([name]) => name) };
}

/**
 * Looks again every 5 ms and has no deadline of its own; the test's time limit ends a wait for
 * what does not come.
 */
const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

test('two members hear one another; nobody speaks for another', async () => {
  const [room] = await servers.control('GET', 'state/rooms');
  const [a, b] = room.seats.map(({ userId }: { userId: string }) => userId);
  const [first, second] = [await listen(a, room.id), await listen(b, room.id)];

  await first.connection.invoke('SendMessage', room.id, a, { message: '안녕하세요' });
  // `invoke` settles with the sender's own answer; the event travels over another socket and may
  // come later.
  await until(() => second.names().includes('onMessageReceived'));
  const [, message, sender] = second.heard.find(([name]) => name === 'onMessageReceived')!;
  expect(message).toMatchObject({ roomId: room.id, userId: a, message: '안녕하세요' });
  expect(sender).toBe(first.connection.connectionId);

  await second.connection.invoke('ReadMessages', room.id, b);
  await until(() => first.heard.some(([name, who]) => name === 'onMessageRead' && who === b));

  // The first connection named itself as `a`, so writing as `b` is refused, and the refusal's text
  // comes back as the error of `invoke`.
  const forged = first.connection.invoke('SendMessage', room.id, b, { message: '나야' });
  await expect(forged).rejects.toThrow('다른 회원의 채팅이에요.');
  await Promise.all([first.connection.stop(), second.connection.stop()]);
});

test('who is blocked writes on, unheard', async () => {
  const [room] = await servers.control('GET', 'state/rooms');
  const [a, b] = room.seats.map(({ userId }: { userId: string }) => userId);
  const [first, second] = [await listen(a, room.id), await listen(b, room.id)];
  // `b` is the one who blocks and `a` the one who is blocked, so `a` keeps writing and `b` does
  // not hear it.
  const block = (state: boolean) =>
    servers.ask('POST user /api/user/block', {
      query: { userId: b, targetUserId: a, state: String(state), type: 'lesson' },
    });
  await block(true);
  await first.connection.invoke('SendMessage', room.id, a, { message: '들리세요?' });
  await block(false);
  // Serves as a marker: had the blocked message gone out, it would stand in the log before this
  // one.
  await first.connection.invoke('SendMessage', room.id, a, { message: '지금은요?' });
  const heard = () => second.heard.filter(([name]) => name === 'onMessageReceived');
  await until(() => heard().length > 0);
  // An array must match in length too, so this also proves that the first message is missing.
  expect(heard()).toMatchObject([
    ['onMessageReceived', { message: '지금은요?' }, expect.any(String)],
  ]);
  await Promise.all([first.connection.stop(), second.connection.stop()]);
});

test('a member sends no card but a phone number', async () => {
  const [room] = await servers.control('GET', 'state/rooms');
  const userId = room.seats[0].userId;
  const { connection } = await listen(userId, room.id);
  const send = (body: object) =>
    connection.invoke('SendMessage', room.id, userId, { message: '카드', data: { ver: 1, body } });
  await send({ type: 'parent_payment_complete', classIds: [1] });
  await send({ safetyNumber: '0504', type: 'parent_payment_complete' });
  const { messages } = (await servers.control('GET', 'state/rooms'))[0];
  // The card without a number keeps its text and loses its data; the other keeps the number and
  // loses its `type`.
  expect(messages.slice(-2).map(({ data }: { data?: object }) => data)).toEqual([
    undefined,
    { ver: 1, body: { safetyNumber: '0504' } },
  ]);
  await connection.stop();
});

test('a planned answer refuses a call, or cuts the line before or after it is done', async () => {
  const [room] = await servers.control('GET', 'state/rooms');
  const userId = room.seats[0].userId;
  const count = async () => (await servers.control('GET', 'state/rooms'))[0].messages.length;
  const before = await count();
  // Takes a new connection for each plan, since a cut line cannot be used again. The result counts
  // from the start of the test, not from the last call.
  const send = async (plan: object) => {
    const { connection } = await listen(userId, room.id);
    const body = { method: 'HUB', path: 'SendMessage', ...plan };
    await servers.control('POST', 'reply', { body });
    await expect(
      connection.invoke('SendMessage', room.id, userId, { message: '?' }),
    ).rejects.toThrow();
    await connection.stop();
    return (await count()) - before;
  };
  expect(await send({ status: 500 })).toBe(0);
  expect(await send({ status: 0 })).toBe(0);
  // Here the message is stored before the line is cut: the caller sees a failure, yet the room has
  // grown by one.
  expect(await send({ status: 0, done: true })).toBe(1);
  const seen = await servers.control('GET', 'requests');
  expect(seen.filter(({ method }: { method: string }) => method === 'HUB').at(-1).path).toBe(
    'SendMessage',
  );
});
