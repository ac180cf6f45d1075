import { links } from '@/platform/links';
import { settings } from '@/settings';

const openable = /^(https?|tel|mailto|market|itms-apps|itms-appss):/i;

/**
 * Addresses come from messages, posts and servers: what is neither a page, a call, a mail, a store
 * nor a screen of this app is not handed to the system.
 */
const isOpenableUrl = (url: string) => openable.test(url) || url.startsWith(settings.scheme);

export function OpenURL(url: string | null | undefined): void {
  const address = url?.trim();
  if (address && isOpenableUrl(address)) void links.openUrl(address);
}

/** For what somebody has typed as the address of a web page: it opens as one, or not at all. */
export function openWebPage(typed: string | undefined): void {
  const address = typed?.trim() ?? '';
  // Digits after the colon are the port of a bare host.
  const hasScheme = /^[a-z][\w+.-]*:(?!\d{1,5}(\/|$))/i.test(address);
  if (/^https?:/i.test(address)) OpenURL(address);
  else if (address && !hasScheme) OpenURL(`https://${address}`);
}
