/*
 * Runs Chromium and photographs markup in it as PNG. Studio.page prepares a page with fonts,
 * styles and an empty stage, and answers the made-up hosts motifs and fonts from local files. The
 * function shoot then fills that stage, waits for its images, checks that nothing is cut off and
 * takes the picture. It relies on this preparation, so its page has to come from Studio.page, and
 * the studio closes after its pages.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { type Browser, type Page, chromium } from 'playwright-core';

import { findChromium } from '../lib/chromium.mjs';
import { textStyles } from './text';

const folder = join(__dirname, 'motifs');

const weights = { Regular: 400, Medium: 500, Bold: 700, ExtraBold: 800, Black: 900 };
const faces = Object.entries(weights)
  .map(
    ([name, weight]) =>
      `@font-face{font-family:Pretendard;font-weight:${weight};src:url(http://fonts/${name})}`,
  )
  .join('');
const fontFile = (name: string) =>
  readFileSync(require.resolve(`pretendard/dist/web/static/woff2/Pretendard-${name}.woff2`));

const sheet = `<style>
  ${faces}
  *{box-sizing:border-box;margin:0;padding:0}
  body{font:400 14px/1.5 Pretendard;color:#242424;word-break:keep-all;-webkit-font-smoothing:antialiased}
  b{font-weight:700}
  #stage{position:relative;overflow:hidden}
  ${textStyles}
</style><div id="stage"></div>`;

/** The browser that draws, with every motif as a large bitmap. */
export class Studio {
  private motifs = new Map<string, Promise<Buffer>>();

  private constructor(private browser: Browser) {}

  static async open() {
    return new Studio(await chromium.launch({ executablePath: findChromium() }));
  }

  close = () => this.browser.close();

  /** Drawn small, the motifs' inner light leaves ragged edges; drawn large and scaled down, none. */
  private async enlarge(name: string) {
    const page = await this.browser.newPage({ viewport: { width: 960, height: 960 } });
    const svg = readFileSync(join(folder, `${name}.svg`)).toString('base64');
    await page.setContent(
      `<body style="margin:0"><img src="data:image/svg+xml;base64,${svg}" style="display:block;width:960px;height:960px">`,
    );
    const picture = await page.screenshot({ omitBackground: true });
    await page.close();
    return picture;
  }

  /**
   * The map keeps the promise, not the finished bitmap, so pages that ask for one motif at the
   * same moment share a single drawing of it.
   */
  private motif(name: string) {
    let picture = this.motifs.get(name);
    if (!picture) this.motifs.set(name, (picture = this.enlarge(name)));
    return picture;
  }

  async page(density: number) {
    const page = await this.browser.newPage({ deviceScaleFactor: density });
    await page.route('http://motifs/*', async (route) => {
      const name = new URL(route.request().url()).pathname.slice(1);
      await route.fulfill({
        contentType: 'image/png',
        headers: { 'cache-control': 'max-age=3600' },
        body: await this.motif(name),
      });
    });
    // Browsers fetch fonts under cross-origin rules, so without the allow header the page would
    // refuse them.
    await page.route('http://fonts/*', (route) =>
      route.fulfill({
        contentType: 'font/woff2',
        headers: { 'access-control-allow-origin': '*' },
        body: fontFile(new URL(route.request().url()).pathname.slice(1)),
      }),
    );
    await page.setContent(sheet);
    // A font face normally loads when text first uses it, and the stage is still empty here.
    // Loading them all now keeps the first shot from showing a fallback font.
    await page.evaluate(() => Promise.all([...document.fonts].map((face) => face.load())));
    return page;
  }
}

/**
 * Replaces what the stage held, so a page can serve many shots, but one after another.
 */
export async function shoot(page: Page, html: string, [width, height]: [number, number]) {
  // The viewport takes whole pixels only; the clip at the end cuts back to the exact size.
  await page.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
  await page.locator('#stage').evaluate(
    async (element, [content, w, h]) => {
      element.innerHTML = String(content);
      Object.assign((element as HTMLElement).style, { width: `${w}px`, height: `${h}px` });
      // Waits until the images can be painted; one that cannot be decoded fails the shot.
      await Promise.all([...element.querySelectorAll('img')].map((image) => image.decode()));
      const boxes = [...element.querySelectorAll('.card')].map(
        (card) => [card.textContent, card.getBoundingClientRect()] as const,
      );
      // A range measures the words themselves, not the element round them, which may be wider or
      // narrower.
      const range = document.createRange();
      const words = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
      while (words.nextNode()) {
        range.selectNodeContents(words.currentNode);
        const text = words.currentNode.textContent?.trim();
        if (text) boxes.push([text, range.getBoundingClientRect()]);
      }
      for (const [text, { left, top, right, bottom }] of boxes) {
        // The stage hides what overflows, so a cut would go unnoticed without this. One pixel is
        // allowed for rounding: at width 300 a right edge of 301 passes and 301.5 throws.
        if (left < -1 || top < -1 || right > Number(w) + 1 || bottom > Number(h) + 1)
          throw new Error(`Cut off: ${text}`);
      }
    },
    [html, width, height],
  );
  return page.screenshot({ omitBackground: true, clip: { x: 0, y: 0, width, height } });
}
