import { Color } from '../../src/theme/color';
import { type Drawing, type Ground, free, grounds, piece } from './draw';

/** A wide picture with a headline on the left and motifs on the right. */
export function poster(
  width: number,
  height: number,
  { ground, title, lead = '', motifs }: { ground: Ground; title: string; lead?: string; motifs: string[] },
): Drawing {
  const [light, deep] = grounds[ground];
  const unit = Math.min(width, height);
  const size = Math.max(13, Math.min(26, width / 15));
  return free(
    width,
    height,
    `<div style="position:absolute;inset:0;background:linear-gradient(135deg,${light},${deep})">
      <div style="position:absolute;left:24px;top:${height * 0.12}px;color:${Color.Grayscale_9};font-weight:800;font-size:${size}px;line-height:1.35;white-space:pre">${title}</div>
      <div style="position:absolute;left:24px;bottom:${height * 0.1}px;color:${Color.Grayscale_7};font-size:${size * 0.6}px;white-space:pre">${lead}</div>
      <div style="position:absolute;right:0;bottom:0;width:${unit}px;height:${unit}px">${motifs.map((line) => piece(line, unit)).join('')}</div>
    </div>`,
  );
}
