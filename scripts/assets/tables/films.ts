import type { Film } from '../film';
import { marks, symbol } from './logo';

const wave = (moment: number) => Math.sin(moment * Math.PI * 2);
const clamp = (value: number) => Math.min(1, Math.max(0, value));
const ease = (value: number) => 1 - (1 - clamp(value)) ** 3;

const breathing = (moment: number) => {
  const lift = Math.abs(wave(moment / 2)) * 9;
  return `<div style="position:absolute;left:10px;top:${16 - lift}px">${symbol(60)}</div>
    <div style="position:absolute;left:${24 + lift}px;bottom:2px;width:${32 - lift * 2}px;height:5px;border-radius:50%;background:#C9EFE8"></div>`;
};

const dots = (moment: number) =>
  ['#14DBBA', '#0094FF', '#FFB800']
    .map((colour, index) => {
      const lift = Math.max(0, wave(moment - index * 0.14)) * 22;
      return `<div style="position:absolute;left:${8 + index * 23}px;top:${40 - lift}px;width:17px;height:17px;border-radius:50%;background:${colour}"></div>`;
    })
    .join('');

const opening = (moment: number) => {
  const rise = ease(moment * 2.4);
  const name = ease(moment * 3 - 1);
  return `<div style="position:absolute;inset:0;background:linear-gradient(180deg,#FFFFFF 30%,#EEFCFA)"></div>
    <div style="position:absolute;left:130px;top:${330 - rise * 60}px;opacity:${rise}">${symbol(100)}</div>
    <div style="position:absolute;left:0;top:400px;width:360px;height:34px;opacity:${name}">${marks.colour(360, 30)}</div>`;
};

export const films: Record<string, Film> = {
  'images/logo/velmostudy/loading.gif': {
    size: [80, 80],
    density: 2,
    seconds: 1.2,
    rate: 20,
    frame: dots,
  },
  'images/logo/velmostudy/loading_contents.gif': {
    size: [80, 80],
    density: 2,
    seconds: 1,
    rate: 20,
    frame: breathing,
  },
  'videos/update_splash.mp4': {
    size: [360, 780],
    density: 2,
    seconds: 4,
    rate: 30,
    frame: opening,
  },
};
