import { settings } from '@/settings';

const listeners = new Set<(url: string) => void>();

/** The app's own links, which open in it without a way through the system. */
export const ownLinks = {
  has: (url: string) => url.startsWith(settings.scheme),
  open: (url: string) => listeners.forEach((listener) => listener(url)),
  listen(listener: (url: string) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
