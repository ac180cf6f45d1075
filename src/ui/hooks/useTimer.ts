/*
 * Counts seconds down to zero with one timeout per second, each started by the change of state
 * before it. When the app leaves the foreground, the remaining seconds and the time are saved; on
 * return the time that passed is taken off.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { TimerService } from '@/storage/TimerService';
import { twoDigits } from '@/utils/date';

const ID = 'certi_number_timer';

/**
 * With 120 seconds saved and 45.6 seconds away, 45 are taken off and 75 remain. After 200 seconds
 * the result is -80, which setExpireTime raises to 0.
 */
async function secondsLeft(): Promise<number | undefined> {
  const saved = await TimerService.getTimerValue(ID);
  if (!saved) return undefined;
  const passed = Math.floor((Date.now() - Date.parse(saved.time)) / 1000);
  return saved.expiredTime - passed;
}

/** A count-down in seconds that goes on while the app is in the background. */
export function useTimer(maximum: number, start = () => 0) {
  const [expireTime, setTime] = useState(() => Math.min(start(), maximum));
  const latest = useRef(expireTime);

  useEffect(() => {
    // The listener below lives across many ticks, so it reads the current seconds from this ref
    // instead of a stale state value.
    latest.current = expireTime;
    if (expireTime === 0) return;
    const tick = setTimeout(() => setTime(expireTime - 1), 1000);
    return () => clearTimeout(tick);
  }, [expireTime]);

  // Turns NaN into 0 and keeps the rest between 0 and the maximum.
  const setExpireTime = useCallback(
    (seconds: number) => setTime(Math.min(Math.max(seconds || 0, 0), maximum)),
    [maximum],
  );

  useEffect(() => {
    let wasActive = AppState.currentState === 'active';
    const subscription = AppState.addEventListener('change', (state) => {
      const isActive = state === 'active';
      // Going from inactive to background is no change here, so leaving saves once.
      if (isActive === wasActive) return;
      wasActive = isActive;
      if (!isActive) {
        const time = new Date().toISOString();
        void TimerService.saveTimerValue({ id: ID, time, expiredTime: latest.current });
        return;
      }
      void secondsLeft().then((seconds) => {
        if (seconds !== undefined) setExpireTime(seconds);
      });
    });
    return () => subscription.remove();
  }, [setExpireTime]);

  return {
    expireTime,
    setExpireTime,
    getExpireTimeString: () => `${Math.floor(expireTime / 60)}:${twoDigits(expireTime % 60)}`,
  };
}
