import type { DownloadProgress } from '@/platform/updates';

/** The lowest allowed build may come as a text of digits; anything else is no minimum. */
export const isOutdated = (minimum: unknown, buildNumber: number) => Number(minimum) > buildNumber;

/** Some reports lose the total on their way; the last known one then stays in force. */
export function nextProgress(
  current: DownloadProgress | undefined,
  report: DownloadProgress,
): DownloadProgress | undefined {
  if (report.totalBytes !== 0 || report.receivedBytes <= 0) return report;
  return current && { ...current, receivedBytes: report.receivedBytes };
}

export function percentOf(progress: DownloadProgress | undefined): number | undefined {
  if (!progress?.totalBytes) return undefined;
  const percent = Math.floor((progress.receivedBytes / progress.totalBytes) * 100);
  return Math.min(100, Math.max(0, percent));
}

/**
 * Runs the task at most once per window, and never twice at a time; calls in between wait for the
 * run that they fell into.
 */
export function oncePerWindow(task: () => Promise<void>, window: number) {
  let startedAt = -Infinity;
  let isRunning = false;
  let run = Promise.resolve();
  return () => {
    const now = Date.now();
    if (!isRunning && (now - startedAt >= window || now < startedAt)) {
      startedAt = now;
      isRunning = true;
      run = task().finally(() => {
        isRunning = false;
      });
    }
    return run;
  };
}
