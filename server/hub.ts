/*
 * Runs the live chat beside the HTTP server. A client gets an id from `negotiate` and opens a
 * socket with it; the first message on the socket is taken as the greeting, and later ones become
 * calls that `run` hands to `hubOperations`, one at a time. Town events come in separately, and
 * `tell` sends them to the clients they concern. A client is in the shared set from its greeting
 * until its socket closes.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, Server } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { JsonHubProtocol, MessageType, NullLogger, type HubMessage } from '@microsoft/signalr';
import { type WebSocket, WebSocketServer } from 'ws';
import { Refusal } from './call';
import type { Control } from './control';
import { asServersWrite } from './http';
import { hubOperations } from './roles/livechat';
import type { Town, TownEvent } from './town';
import { roomSeenBy } from './views/room';

/** One browser or phone that listens to the chats. */
export interface HubClient {
  id: string;
  /**
   * Compared with the event's user for added and removed rooms, and with the author for blocks.
   */
  userId?: string;
  /** Rooms whose messages it hears. */
  rooms: Set<string>;
  /** The room that is open on its screen. */
  joined?: string;
  send: (event: string, ...args: unknown[]) => void;
}

const PATH = /^\/servers\/livechat\/liveChat\/(lesson|academy)$/;
/**
 * Ends a message in the protocol's JSON form. Frames written by hand need it; `writeMessage` adds
 * it itself.
 */
const END = '\x1e';

/** The live chat: the hub protocol's JSON form over web sockets. */
export function attachHub(server: Server, control: Control) {
  const protocol = new JsonHubProtocol();
  // Without a server of its own, it takes only the upgrades that the listener below hands over
  // after checking the path.
  const sockets = new WebSocketServer({ noServer: true });
  const clients = new Set<HubClient>();

  async function run(client: HubClient, socket: WebSocket, message: HubMessage) {
    if (message.type !== MessageType.Invocation) return;
    const { target, arguments: args, invocationId } = message;
    const answer = (error?: string) => {
      // A call without an id comes from a client that expects no answer.
      if (!invocationId) return;
      const { Completion: type } = MessageType;
      socket.send(protocol.writeMessage({ type, invocationId, error, result: null }));
    };
    // Recorded before any plan applies, so that refused and cut calls are listed too.
    control.record({
      role: 'livechat',
      method: 'HUB',
      path: target,
      query: {},
      body: args,
      headers: {},
    });
    const plan = control.take('livechat', 'HUB', target);
    if (plan?.delayMs) await wait(plan.delayMs);
    // Cut before the operation, so nothing has changed; with `done` the cut comes after it.
    if (plan?.status === 0 && !plan.done) return socket.terminate();
    if (plan?.status && plan.status >= 400) return answer('Refused');
    // The socket may have closed during the delay, and then the operation is left out.
    if (socket.readyState !== socket.OPEN) return;
    try {
      hubOperations[target]?.(control.town, client, args);
    } catch (error) {
      // A refusal is an answer for the caller; other errors go on to the queue's `catch` and the
      // console.
      if (!(error instanceof Refusal)) throw error;
      return answer(error.message);
    }
    if (plan?.status === 0) return socket.terminate();
    answer();
  }

  sockets.on('connection', (socket: WebSocket, request: IncomingMessage, id: string) => {
    const write = asServersWrite(`http://${request.headers.host}`);
    const client: HubClient = {
      id,
      rooms: new Set(),
      send(target, ...args) {
        // The round trip through JSON applies `write` to nested values: undefined becomes null,
        // and '/servers/files/sent-1' gets the origin put before it.
        const written = JSON.parse(JSON.stringify(args, write));
        const message = { type: MessageType.Invocation as const, target, arguments: written };
        socket.send(protocol.writeMessage(message));
      },
    };
    let isGreeted = false;
    // One call after the other, in the order in which they came.
    let queue = Promise.resolve();
    socket.on('message', (data: Buffer) => {
      const text = data.toString('utf8');
      if (!isGreeted) {
        isGreeted = true;
        clients.add(client);
        socket.send(`{}${END}`);
        // Whoever hears one before the greeting breaks off.
        const pings = setInterval(() => socket.send(`{"type":6}${END}`), 10_000).unref();
        // `unref` only keeps the timer from holding the process; it still has to be stopped with
        // its socket.
        socket.on('close', () => clearInterval(pings));
        return;
      }
      for (const message of protocol.parseMessages(text, NullLogger.instance)) {
        // The `catch` leaves the queue resolved, so a failed call does not stop those behind it. A
        // planned delay holds up this client's later calls, but not those of others.
        queue = queue.then(() => run(client, socket, message)).catch(console.error);
      }
    });
    socket.on('close', () => clients.delete(client));
  });

  server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    if (!PATH.test(pathname)) return socket.destroy();
    sockets.handleUpgrade(request, socket, head, (opened) =>
      sockets.emit('connection', opened, request, searchParams.get('id')),
    );
  });
  control.listenToTown((event) => tell(control.town, clients, event));

  return {
    /** Answers the question with which every connection begins. */
    negotiate(path: string) {
      if (!PATH.test(path.replace(/\/negotiate$/, ''))) return undefined;
      // The client sends the token back as `id` when it opens the socket. As both are the same,
      // the hub knows the client by the connection id that the client itself sees.
      const id = randomUUID();
      return {
        negotiateVersion: 1,
        connectionId: id,
        connectionToken: id,
        availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
      };
    },
    cutAll: () => sockets.clients.forEach((socket) => socket.terminate()),
  };
}

/** Passes on what happened in a chat to those who listen. */
function tell(town: Town, clients: Set<HubClient>, event: TownEvent) {
  for (const client of clients) {
    switch (event.kind) {
      case 'message':
        // Only the listener's own blocks count here, looked up by listener and author.
        if (town.hasMark(town.blocks, client.userId, event.message.userId)) break;
        if (client.rooms.has(event.roomId) || client.joined === event.roomId) {
          client.send('onMessageReceived', event.message, event.from ?? '');
        }
        break;
      case 'read':
        // Unlike messages, read marks need the room to be open; having it among `rooms` is not
        // enough.
        if (client.joined === event.roomId) client.send('onMessageRead', event.userId);
        break;
      case 'added':
        if (client.userId === event.userId) {
          // Built anew for the member who hears it, since a room looks different from each seat.
          client.send('onRoomAdded', roomSeenBy(town, event.room, event.userId));
        }
        break;
      case 'removed':
        if (client.userId === event.userId) {
          client.send('onRoomRemoved', event.roomId, event.reason);
        }
    }
  }
}
