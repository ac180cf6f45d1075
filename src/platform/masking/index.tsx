/*
 * Shows the masked picture in a browser; `toPng` paints it anew on a canvas of its own instead of
 * capturing the page.
 */
import { useImperativeHandle } from 'react';

import { Drawing } from './Drawing';
import { pixelsOf } from './pixelsOf';
import { type MaskedPictureProps, type MaskedPictureView, PICTURE_WIDTH } from './types';

/** As sharp as on a phone. */
const DENSITY = 3;

async function draw({
  fileUrl,
  width,
  height,
  strokes,
  strokeWidth,
  color,
}: Omit<MaskedPictureProps, 'ref'>) {
  const image = new Image();
  image.src = fileUrl;
  // Without waiting, the image could be drawn before it has any pixels.
  await image.decode();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, pixelsOf({ width, height }, DENSITY));
  const pen = canvas.getContext('2d');
  if (!pen) return undefined;
  pen.drawImage(image, 0, 0, canvas.width, canvas.height);
  // Strokes count in thousandths of the width: on a canvas 900 wide the scale is 0.9. The image is
  // drawn before this, in real pixels.
  pen.scale(canvas.width / PICTURE_WIDTH, canvas.width / PICTURE_WIDTH);
  Object.assign(pen, { lineWidth: strokeWidth, strokeStyle: color, lineCap: 'round' });
  pen.lineJoin = 'round';
  for (const stroke of strokes) pen.stroke(new Path2D(stroke));
  // Drops the "data:image/png;base64" before the comma.
  return canvas.toDataURL('image/png').split(',')[1];
}

export const MaskedPicture = (({ ref, ...drawing }) => {
  useImperativeHandle(ref, () => ({ toPng: () => draw(drawing).catch(() => undefined) }));
  return <Drawing {...drawing} />;
}) satisfies MaskedPictureView as MaskedPictureView;

export { type MaskedPictureHandle, PICTURE_WIDTH } from './types';
