import { useEffect, useRef } from 'react';

export interface LandingParams {
  /** The notification that led here; a new one makes the tab act. */
  _notification?: string;
  landing?: string;
}

const DELAY = 100;

/** Runs once for each notification whose link leads to this tab. */
export function useNotificationLanding(
  { _notification, landing }: LandingParams,
  onLand: (landing: string) => void,
) {
  const latest = useRef(onLand);
  useEffect(() => {
    latest.current = onLand;
  });
  useEffect(() => {
    if (!_notification || !landing) return;
    const timer = setTimeout(() => latest.current(landing), DELAY);
    return () => clearTimeout(timer);
    // The same notification opened again brings the same landing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [_notification]);
}
