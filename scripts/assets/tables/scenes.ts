/*
 * Composes pictures by layering. Each scene hands `group` a list of layers, an art with the three
 * numbers that place and size it, and begins with a plain tinted ground nearly as large as the
 * picture. Shared arts, busts and single motifs follow as further layers. The last export is ready
 * markup instead, because its parts sit at fixed pixels.
 */
import { type Art, art, piece } from '../draw';
import { bust } from '../people';
import { arts, group } from './arts';

/**
 * An art with no motifs, only its ground. The parameter type is read off `art` itself, so both
 * accept the same grounds.
 */
const disc = (ground: Parameters<typeof art>[1]) => art([], ground);

/** The large pictures of the first steps: a ground, people and what they do. */
export const scenes: Record<string, Art> = {
  addinfo: group([
    [disc({ ground: 'yellow' }), 50, 50, 94],
    [arts.requestAdd, 46, 50, 62],
    [art(['pencil']), 78, 30, 26],
  ]),
  applause: group([
    [disc({ ground: 'pink' }), 50, 50, 94],
    [arts.applause, 50, 50, 72],
  ]),
  graduate: group([
    [disc({ ground: 'blue' }), 50, 50, 94],
    [art(['woman-student-light']), 44, 50, 72],
    [arts.idCheck, 76, 72, 38],
  ]),
  handshake: group([
    [disc({ ground: 'mint' }), 50, 50, 94],
    [arts.handshake, 50, 52, 70],
  ]),
  highfive: group([
    [disc({ ground: 'yellow' }), 50, 50, 94],
    [arts.highfive, 50, 50, 76],
    [art(['party-popper']), 82, 24, 24],
  ]),
  present: group([
    [disc({ ground: 'purple' }), 50, 50, 94],
    [arts.present, 50, 50, 68],
  ]),
  send: group([
    [disc({ ground: 'mint' }), 50, 50, 94],
    [arts.send, 48, 50, 74],
  ]),
  subject: group([
    [disc({ ground: 'orange' }), 50, 50, 94],
    [arts.subject, 46, 56, 60],
    [art(['abacus']), 80, 32, 24],
    [art(['globe-with-meridians']), 24, 24, 22],
  ]),
  talk: group([
    [disc({ ground: 'blue' }), 50, 50, 94],
    [bust('tutorWoman'), 28, 62, 46],
    [bust('boy'), 72, 62, 46],
    [arts.qna, 50, 24, 34],
  ]),
  wallet: group([
    [disc({ ground: 'mint' }), 50, 50, 94],
    [arts.wallet, 50, 52, 68],
  ]),
};

/**
 * Index 0 is falsy, so the tutor stands left and the mother right. The parts are absolute and need
 * a positioned box: at 118 px wide, the shield's middle, 41 + 36 / 2 = 59, falls halfway between
 * the two.
 */
export const safePersons = `${['left:0', 'right:0'].map((side, index) => `<div style="position:absolute;${side};bottom:0;width:58px;height:58px">${bust(index ? 'mom' : 'tutorMan')(58)}</div>`).join('')}
  <div style="position:absolute;left:41px;top:0;width:36px;height:36px">${piece('shield 50 50 100 mint', 36)}</div>`;
