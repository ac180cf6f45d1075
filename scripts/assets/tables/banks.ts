/*
 * Draws a round badge for each bank: its initials on a coloured disc with a light sheen across the
 * upper left. The table gives the letters and colours, badge turns one entry into a function that
 * takes a unit and returns markup, and square wraps that as a 40-unit Drawing. The keys of the
 * table become the keys of the exported record.
 */
import { type Drawing, square } from '../draw';

/** What each bank's picture says, on which colour, and the colour of the letters if not white. */
const banks: Record<string, [initials: string, ground: string, ink?: string]> = {
  ic_kakao: ['K', '#FEE500', '#2B2118'],
  ic_kb: ['KB', '#FFBC00', '#584A3D'],
  ic_toss: ['T', '#0064FF'],
  ic_ibk: ['IBK', '#0061AF'],
  ic_nh: ['NH', '#00994E'],
  ic_shinhan: ['S', '#0046FF'],
  ic_kdb: ['KDB', '#1B3C8C'],
  ic_woori: ['W', '#007BC8'],
  ic_citi: ['C', '#003B70'],
  ic_hana: ['H', '#00857E'],
  ic_sc: ['SC', '#0C7BC0'],
  ic_bnk: ['BNK', '#D7282F'],
  ic_kjb: ['JB', '#00427A'],
  ic_dgb: ['DGB', '#00A3DA'],
  ic_deutsche: ['DB', '#0018A8'],
  ic_boa: ['BOA', '#C8102E'],
  ic_sj: ['SJ', '#2F8F46'],
  ic_sb: ['SB', '#2A6EBB'],
  ic_smg: ['MG', '#0077C8'],
  ic_sh: ['Sh', '#0090D9'],
  ic_cu: ['CU', '#0F5CA8'],
  ic_kpost: ['KP', '#E4002B'],
  ic_ccb: ['CCB', '#0A4595'],
  ic_icbc: ['ICBC', '#C7000B'],
  ic_boc: ['BOC', '#A71E32'],
  ic_bnp: ['BNP', '#00915A'],
  ic_HSBC: ['HSBC', '#DB0011'],
  ic_jp: ['JPM', '#5C4033'],
  ic_kbank: ['K', '#0B1F7A'],
};

/**
 * Letter size as a percentage of the unit, indexed by the number of initials. "KB" picks 46, so a
 * unit of 40 gives 18.4px. Index 0 is only a filler; five letters would find no entry and give
 * NaN.
 */
const fonts = [0, 58, 46, 35, 28];

/**
 * Entries without a third item leave ink undefined, so the white default applies.
 */
const badge =
  (initials: string, ground: string, ink = '#fff') =>
  (unit: number) =>
    `<div style="position:absolute;inset:0;border-radius:50%;background:linear-gradient(150deg,rgba(255,255,255,.2),rgba(255,255,255,0) 55%),${ground};
    display:flex;align-items:center;justify-content:center;color:${ink};font-weight:800;font-size:${(fonts[initials.length] / 100) * unit}px;letter-spacing:-.03em;line-height:1">${initials}</div>`;

export const bankLogos: Record<string, Drawing> = Object.fromEntries(
  Object.entries(banks).map(([file, look]) => [file, square(40, badge(...look))]),
);
