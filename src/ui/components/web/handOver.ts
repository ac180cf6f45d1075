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

/**
 * Runs in every page, and hands over the text of the one at the end, which nobody needs to see.
 * `isEnd` is the condition in the page's own words.
 */
export const resultScript = (isEnd: string) => `(function () {
  if (!(${isEnd})) return;
  document.documentElement.style.color = '#fff';
  function tell() {
    var text = document.body && document.body.innerText;
    if (text) window.ReactNativeWebView.postMessage(text);
  }
  if (document.readyState === 'complete') tell();
  else window.addEventListener('load', tell);
})();
true;`;
