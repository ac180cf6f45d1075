import type { CommonCode } from '@/records/codes';
import { CodeService } from '@/storage/CodeService';
import { commonCodeVersion } from '@/utils/codes';
import { pause } from '@/platform/pause';

const VERSION_KEY = 'common_code_version';
/** Milliseconds that leave a frame enough time for drawing. */
const SLICE = 4;

/** As `JSON.stringify`, but the screen goes on drawing meanwhile. */
async function toText(table: CommonCode): Promise<string> {
  const lists: string[] = [];
  for (const key of Object.keys(table) as (keyof CommonCode)[]) {
    const rows: string[] = [];
    let begin = 0;
    for (const row of table[key]) {
      if (Date.now() - begin >= SLICE) {
        await pause(0);
        begin = Date.now();
      }
      rows.push(JSON.stringify(row));
    }
    lists.push(`${JSON.stringify(key)}:[${rows.join()}]`);
  }
  return `{${lists.join()}}`;
}

/** The built-in table changes only with the app: this device keeps one copy of each version. */
export async function keepCommonCode(table: CommonCode, delay = 5000): Promise<void> {
  if ((await CodeService.get(VERSION_KEY)) === commonCodeVersion) return;
  await pause(delay);
  await CodeService.setText('common_code', await toText(table));
  await CodeService.set(VERSION_KEY, commonCodeVersion);
}
