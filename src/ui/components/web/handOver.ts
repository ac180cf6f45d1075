import { Platform } from 'react-native';

import { settings } from '@/settings';

/** Leads who has paid in a card's app back here. Android returns by itself. */
export const wayBack = Platform.OS === 'ios' ? settings.scheme : undefined;

const escaped = (text: string | number) =>
  String(text).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page that hands its fields over to another one as soon as it loads. */
export function formPage(
  address: string,
  fields: Record<string, string | number>,
  charset = 'utf-8',
): string {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}">`,
  );
  return `<!doctype html>
<html>
<head><meta charset="utf-8"></head>
<body onload="document.frm1.submit()">
<form name="frm1" method="post" accept-charset="${charset}" action="${escaped(address)}">
${inputs.join('\n')}
</form>
</body>
</html>`;
}

/** What a page at the end of a payment or a check says, and where it stands. */
interface LastPage {
  address: string;
  text: string;
}

/**
 * Runs in every page, and hands over the text of the last one, which nobody needs to see. `isEnd` is
 * the condition in the page's own words.
 */
export const resultScript = (isEnd: string) => `(function () {
  if (!(${isEnd})) return;
  document.documentElement.style.color = '#fff';
  function tell() {
    var text = document.body && document.body.innerText;
    if (text) window.ReactNativeWebView.postMessage(JSON.stringify({ address: location.href, text: text }));
  }
  if (document.readyState === 'complete') tell();
  else window.addEventListener('load', tell);
})();
true;`;

const originOf = (address: string | undefined) => /^https?:\/\/[^/?#]+/i.exec(address ?? '')?.[0];

/**
 * What `resultScript` has handed over. The page names its whole address itself, as Android tells of
 * a sender no more than the origin; one of another origin is not believed.
 */
export function readLastPage(message: string, sender?: string): LastPage | undefined {
  try {
    const { address, text } = JSON.parse(message) as LastPage;
    const origin = originOf(address);
    if (origin && origin === originOf(sender) && text.trim()) return { address, text };
  } catch {
    // Other pages may say what they like.
  }
  return undefined;
}
