import type { openServers } from '../testing';

/** Ids of the default town. */
export const [minji, doyun, haeun] = ['101', '102', '103'];
export const [gorae, seojun, jiwoo] = ['201', '301', '302'];
export const NEW_PHONE = '01000009999';
export const fileData =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Set anew for every row. */
export const stage = {} as {
  servers: Awaited<ReturnType<typeof openServers>>;
  /** The consultation of 민지쌤 and 서준맘, which led to lessons. */
  deal: { id: number; chatRoomId: string };
};

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Answer = any;
export type Row = [
  call: () => Promise<unknown>,
  answer: object,
  /** What another call shows from then on. */
  next?: (answer: Answer) => Promise<unknown>,
  shown?: object,
];

/** Operations by name: those that change something, choose, or are read in a form of their own. */
export type Rows<Service> = { [Operation in keyof Service]?: Row };

export const done = { isSuccess: true };
export const text = expect.stringMatching(/./);
export const some = (...rows: object[]) =>
  expect.arrayContaining(rows.map((row) => expect.objectContaining(row)));

export const state = (collection: string) => async () => ({
  all: await stage.servers.control('GET', `state/${collection}`),
});
export const logged = (entry: object) => ({ all: some(entry) });
