/*
 * Loads the two full-screen viewers through dynamic imports; the `typeof import` parts are types
 * and pull in no code. If loading fails, `Unopened` stands in, shows a message and closes.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';

import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

import { onDemand } from '../loaders/onDemand';

function Unopened(props: { onClose: () => void }) {
  // Reads the latest `onClose` without being a dependency, so the message shows once per mount.
  const close = useEffectEvent(props.onClose);
  useEffect(() => {
    Utility.NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
    close();
  }, []);
  return null;
}

/** Pictures stand in every list, their viewers open rarely. */
export const ImageViewer = onDemand<ComponentProps<typeof import('./ImageViewer').default>>(
  () => import('./ImageViewer'),
  { Failed: Unopened },
);
export const SlideViewer = onDemand<
  ComponentProps<typeof import('./SlideFullscreenImageView').default>
>(() => import('./SlideFullscreenImageView'), { Failed: Unopened });
