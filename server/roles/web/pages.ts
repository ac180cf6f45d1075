import { HtmlPage, type Operation } from '../../call';

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page of the web site, as short as the app needs it; its button closes the web view. */
export const page =
  (title: string, text: string): Operation =>
  () =>
    new HtmlPage(`<!doctype html>
<html lang="ko">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${escaped(title)}</title>
  <style>
    body { font: 16px/1.6 system-ui, sans-serif; margin: 32px 20px; color: #242424 }
    button { font: inherit; border: 0; border-radius: 8px; padding: 12px 20px; background: #eee }
  </style>
  <h1>${escaped(title)}</h1>
  <p>${escaped(text)}</p>
  <button id="controlledCloseButton">닫기</button>
</html>`);
