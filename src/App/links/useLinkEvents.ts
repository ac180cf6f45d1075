/*
 * Subscribes openLink to link events once, when the calling component mounts.
 */
import { useEffect } from 'react';

import { links } from '@/platform/links';

import { openLink } from './links';

export function useLinkEvents() {
  useEffect(() => links.addLinkListener(openLink), []);
}
