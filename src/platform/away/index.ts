import { Platform } from 'react-native';

import { deviceDatabase, recordType } from '../database';

const Pages = recordType('Pages', { text: 'text' });
const schema = { name: 'pages', version: 0, types: [Pages] };

let read = (): object | undefined => undefined;

const forget = async () => (await deviceDatabase.open(schema)).write((held) => held.delete(Pages));

async function keep(pages: object) {
  const text = JSON.stringify(pages);
  const file = await deviceDatabase.open(schema);
  await file.write(async (held) => {
    await held.delete(Pages);
    await held.create(Pages, { text });
  });
}

const quietly = (work: Promise<unknown>) =>
  void work.catch((error: unknown) => console.log('pages are not kept', error));

/**
 * Android may end the app behind its own camera, and new scripts start it anew while it is open. The
 * next start then shows the same pages.
 */
export const away = {
  keepBy(reader: typeof read) {
    read = reader;
  },

  async during<T>(open: () => Promise<T>): Promise<T> {
    const pages = Platform.OS === 'android' && read();
    if (!pages) return open();
    quietly(keep(pages));
    try {
      return await open();
    } finally {
      quietly(forget());
    }
  },

  async over(restart: () => Promise<void>) {
    const pages = read();
    if (pages) await keep(pages).catch(() => {});
    try {
      await restart();
    } catch (error) {
      quietly(forget());
      throw error;
    }
  },

  /** The pages that an ended app has left, once. */
  async take<Shown>(): Promise<Shown | undefined> {
    try {
      const [kept] = await (await deviceDatabase.open(schema)).all(Pages);
      if (!kept) return undefined;
      await forget();
      return JSON.parse(kept.text) as Shown;
    } catch {
      return undefined;
    }
  },
};
