import { settings } from '@/settings';

/** Addresses that would run a script or read a file instead of opening an app. */
const unsafe = /^(javascript|vbscript|data|blob|about|file|content|intent):/i;
const ownScheme = settings.scheme.replace('//', '');

/** What a payment page names may open another app, and nothing in this one. */
const isSafe = (url: string) =>
  /^[a-z]/i.test(url) && !unsafe.test(url) && !url.toLowerCase().startsWith(ownScheme);

const stores = ['market', 'itms-apps', 'itms-appss'];
const isOf = (schemes: readonly string[]) => (url: string) =>
  schemes.includes(url.slice(0, url.indexOf(':')).toLowerCase());

/**
 * What to try, in order, for the address of a bank or card app. Only Android's browser reads
 * "intent:" addresses, so they are taken apart here. With `schemes` only those apps and the stores
 * count.
 */
export function paymentAppAddresses(url: string, schemes?: readonly string[]): string[] {
  if (schemes) return paymentAppAddresses(url).filter(isOf([...schemes, ...stores]));
  const intent = /^intent:(.*?)#Intent;(.*)$/i.exec(url);
  if (!intent) return isSafe(url) ? [url] : [];
  const [, address, rest] = intent;
  const field = (name: string) =>
    rest
      .split(';')
      .find((entry) => entry.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = field('scheme');
  const appPackage = field('package');
  return [
    scheme ? `${scheme}:${address}` : address,
    ...(appPackage ? [`market://details?id=${encodeURIComponent(appPackage)}`] : []),
  ].filter(isSafe);
}
