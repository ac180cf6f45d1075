import type { CommonCode } from '@/records/codes';
import { CodeService } from '@/storage';
import { commonCodeVersion } from '@/utils/codes';

const VERSION_KEY = 'common_code_version';
/** Rows that a slow phone turns into text within one frame. */
const SLICE = 100;

const pause = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** As `JSON.stringify`, but the screen goes on drawing meanwhile. */
async function toText(table: CommonCode): Promise<string> {
  const lists: string[] = [];
  for (const key of Object.keys(table) as (keyof CommonCode)[]) {
    const rows: string[] = [];
    for (let start = 0; start < table[key].length; start += SLICE) {
      rows.push(JSON.stringify(table[key].slice(start, start + SLICE)).slice(1, -1));
      await pause();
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
