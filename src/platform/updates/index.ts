/*
 * Runs the update steps against the local servers: `check` fetches a prepared answer, `download`
 * replays the progress in it, and `install` posts `found: false` back to the same address.
 */
import { pause } from '@/platform/pause';
import { settings } from '@/settings';

import type { DownloadProgress, Updates } from './types';

export type { DownloadProgress } from './types';

interface LocalUpdate {
  found: boolean;
  progress: DownloadProgress[];
  failure?: string;
}

const address = `${settings.localServers}/control/update`;
const TIME_OF_A_REPORT = 300;

/**
 * In a browser the local servers play the update service: the road is the same, the scripts stay.
 */
export const updates = {
  async check() {
    const answer = await fetch(address);
    const { found, progress, failure } = (await answer.json()) as LocalUpdate;
    if (!found) return undefined;
    return {
      async download(onProgress) {
        // Three reports take about 900 ms, as a pause follows each. A `failure` rejects only after
        // the last one.
        for (const report of progress) {
          onProgress(report);
          await pause(TIME_OF_A_REPORT);
        }
        if (failure) throw new Error(failure);
        return {
          async install() {
            await fetch(address, {
              method: 'POST',
              headers: { 'Content-Type': 'application/json' },
              body: JSON.stringify({ found: false }),
            });
          },
        };
      },
    };
  },
  restart: async () => window.location.reload(),
  async isReplaced() {
    // `no-cache` makes the browser ask the server before it reuses a stored page. If the answer no
    // longer names this page's first deferred script, the release was replaced; an error status or
    // a page without such a script counts as not replaced.
    const answer = await fetch('/', { cache: 'no-cache' });
    const first = document.querySelector('script[defer]')?.getAttribute('src');
    return answer.ok && !!first && !(await answer.text()).includes(first);
  },
} satisfies Updates;
