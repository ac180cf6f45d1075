import type { FunctionComponent, Ref } from 'react';

export interface MaskedPictureHandle {
  /** The picture with its strokes, as PNG in Base64 text; nothing while no picture is there. */
  toPng(): Promise<string | undefined>;
}

export const PICTURE_WIDTH = 1000;

export interface MaskedPictureProps {
  ref?: Ref<MaskedPictureHandle>;
  fileUrl: string;
  width: number;
  height: number;
  /** Lines over the picture, as paths in units of which it is `PICTURE_WIDTH` wide at any size. */
  strokes: readonly string[];
  strokeWidth: number;
  color: string;
  /** Told how large the picture itself is. */
  onLoad?: (size: { width: number; height: number }) => void;
}

export type MaskedPictureView = FunctionComponent<MaskedPictureProps>;
