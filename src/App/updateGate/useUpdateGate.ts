/*
 * Decides at the start and on each return to the front whether the app may go on. It first asks
 * for the lowest store build; an outdated build stops there, a missing answer opens the gate, and
 * otherwise the scripts are checked, downloaded, installed and restarted. Having no update and
 * failing on the way both end in `finish`, which sets the done flag.
 */
import { useSetAtom } from 'jotai';
import { useEffect, useMemo, useState } from 'react';

import { useAppState } from '@/platform/appState';
import { device } from '@/platform/device';
import { splash } from '@/platform/splash';
import { type DownloadProgress, updates } from '@/platform/updates';
import { StartApiService } from '@/services/StartApiService';
import { CodePushDoneState } from '@/state/atoms/session';

import { isOutdated, nextProgress, oncePerWindow, percentOf } from './rules';

const SCRIPT_CHECK_WINDOW = 50_000;

/** Checks the store build and the scripts each time the app comes to the front. */
export function useUpdateGate() {
  const appState = useAppState();
  const setDone = useSetAtom(CodePushDoneState);
  const [progress, setProgress] = useState<DownloadProgress>();
  const [needsStore, setNeedsStore] = useState(false);

  // The window and the running check live in this closure, so it must outlast renders; a new one
  // would check the scripts again at once.
  const run = useMemo(() => {
    const finish = () => {
      setProgress(undefined);
      splash.hide();
      setDone(true);
    };

    const checkScripts = oncePerWindow(async () => {
      try {
        const update = await updates.check();
        if (!update) return finish();
        const scripts = await update.download((report) =>
          setProgress((current) => nextProgress(current, report)),
        );
        await scripts.install();
        await updates.restart();
      } catch {
        finish();
      }
    }, SCRIPT_CHECK_WINDOW);

    return async () => {
      const { forceUpdate } = await StartApiService.checkForcedUpdate();
      if (!forceUpdate) return finish();
      const minimum = device.systemName === 'ios' ? forceUpdate.iosVer : forceUpdate.androidVer;
      const needsStore = isOutdated(minimum, device.buildNumber);
      setNeedsStore(needsStore);
      if (!needsStore) return checkScripts();
      splash.hide();
    };
  }, [setDone]);

  useEffect(() => {
    if (appState === 'active' || appState === 'unknown') void run();
  }, [appState, run]);

  // Closing the alert does not set the done flag, and the next return may raise it again.
  return { percent: percentOf(progress), needsStore, closeAlert: () => setNeedsStore(false) };
}
