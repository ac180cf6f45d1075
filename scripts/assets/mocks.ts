/*
 * Builds the markup of small screen mock-ups out of the text helpers and the avatars: a person's
 * row, a headed card, a numbered step, a chat bubble, grey bars. The functions return plain
 * strings that nest in one another, and the words handed to screen and bubble go in as markup.
 */
import { Color } from '../../src/theme/color';
import type { Ground } from './draw';
import { type Who, avatar } from './people';
import { card, col, note, number, pill, row, still, title } from './text';

/** Small likenesses of the app's own screens, for the pictures that explain them. */

const homes: Partial<Record<Who, Ground>> = {
  tutorMan: 'blue',
  tutorWoman: 'pink',
  boy: 'yellow',
  girl: 'purple',
  dad: 'mint',
  mom: 'orange',
};

/**
 * The table of grounds is partial, so a person added to the looks without a ground here still gets
 * a gray one.
 */
export const face = (who: Who, side = 44) => still(avatar(who, homes[who] ?? 'gray'), side);

/** A member's line: avatar, name, a line about them and their marks. */
export const member = (who: Who, name: string, about: string, marks: string[] = [], side = 44) =>
  row(
    face(who, side) +
      col(
        `<b style="font-size:14px;line-height:18px">${name}</b>${note(about)}` +
          (marks.length
            ? `<div style="display:flex;flex-wrap:wrap;gap:4px">${marks.map((mark) => pill(mark)).join('')}</div>`
            : ''),
        'fill tight',
      ),
  );

/**
 * The empty span on the right stands against the back arrow, so that the heading stays near the
 * middle. A style passed in replaces flex:1 instead of adding to it.
 */
export const screen = (heading: string, inside: string, style = 'flex:1') =>
  card(
    `${row(`<span style="font-size:20px;line-height:16px;color:${Color.Grayscale_6}">‹</span><b style="font-size:14px">${heading}</b><span style="width:8px"></span>`, 'between')}
     <div class="line" style="margin:2px -14px 4px"></div>${inside}`,
    `gap:10px;${style}`,
  );

export const step = (count: number, heading: string, lead: string, ground: Ground = 'blue') =>
  `<div class="row" style="align-items:flex-start;gap:10px">${number(count, ground)}${col(title(heading, 18, ground) + note(lead, 13), 'fill tight')}</div>`;

/**
 * Needs a flex parent, since align-self picks the side. Line breaks in the text show as breaks
 * because of pre-line.
 */
export const bubble = (text: string, isMine = false) =>
  `<div style="align-self:flex-${isMine ? 'end' : 'start'};max-width:80%;padding:9px 12px;font-size:13px;line-height:19px;white-space:pre-line;border-radius:14px;border-bottom-${isMine ? 'right' : 'left'}-radius:4px;${
    isMine ? `background:${Color.ZuzodiRizuz_L2};` : `background:${Color.Grayscale_2};`
  }">${text}</div>`;

export const stars = `<span style="color:#FFB800;font-size:14px;letter-spacing:1px">★★★★★</span>`;

/** Lines of a paper whose words do not matter. */
export const scribble = (widths: number[], height = 8, colour: string = Color.Grayscale_3) =>
  widths
    .map(
      (width) =>
        `<div style="width:${width}%;height:${height}px;border-radius:9px;background:${colour}"></div>`,
    )
    .join('');
