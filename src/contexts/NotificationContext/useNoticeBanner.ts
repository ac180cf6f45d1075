import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';

import type { Notice } from './notice';

const HIDDEN = -200;
const SHOWN = 15;
const SLIDE = 1000;
const STAY = 3000;

/** One notice at a time: while one is on its way in or out, another is dropped. */
export function useNoticeBanner() {
  const [notice, setNotice] = useState<Notice>();
  const top = useMemo(() => new Animated.Value(HIDDEN), []);
  const held = useRef<'shown' | 'leaving'>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const slideTo = useCallback(
    (toValue: number) =>
      Animated.timing(top, { toValue, duration: SLIDE, useNativeDriver: false }).start(),
    [top],
  );

  const dismiss = useCallback(() => {
    if (held.current !== 'shown') return;
    held.current = 'leaving';
    clearTimeout(timer.current);
    slideTo(HIDDEN);
    timer.current = setTimeout(() => {
      held.current = undefined;
      setNotice(undefined);
    }, SLIDE);
  }, [slideTo]);

  const showNotification = useCallback(
    (next: Notice) => {
      if (held.current) return;
      held.current = 'shown';
      setNotice(next);
      slideTo(SHOWN);
      timer.current = setTimeout(dismiss, STAY);
    },
    [dismiss, slideTo],
  );

  useEffect(() => () => clearTimeout(timer.current), []);

  return { notice, top, dismiss, showNotification };
}
