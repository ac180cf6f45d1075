import { HtmlPage, type Operation } from '../../call';

export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const amount = (won: number) => `${won.toLocaleString('ko-KR')}원`;

export const document = (title: string, body: string) =>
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
  ${body}
</html>`);

/** A page of the web site, as short as the app needs it; its button closes the web view. */
export const page =
  (title: string, text: string): Operation =>
  () =>
    document(title, `<p>${escaped(text)}</p>\n  <button id="controlledCloseButton">닫기</button>`);

interface Form {
  title: string;
  text: string;
  action: string;
  fields: Record<string, string>;
  buttons: { name: string; value: string; title: string }[];
}

/**
 * A page of an outside service: the member decides, and the browser goes on to the next address.
 */
export const form = ({ title, text, action, fields, buttons }: Form) =>
  document(
    title,
    `<p>${escaped(text)}</p>
  <form method="post" action="${escaped(action)}">
    ${Object.entries(fields)
      .map(([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}" />`)
      .join('\n    ')}
    ${buttons
      .map(
        ({ name, value, title: label }) =>
          `<button name="${name}" value="${value}">${label}</button>`,
      )
      .join('\n    ')}
  </form>`,
  );
