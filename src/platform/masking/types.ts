import type { FunctionComponent, Ref } from 'react';

export interface MaskedPictureHandle {
  /** The picture with its strokes, as PNG in Base64 text; nothing when it can't be drawn. */
  toPng(): Promise<string | undefined>;
}

interface PaperProps {
  source: string;
  style: { width: number; height: number };
  /** Told how large the picture itself is. */
  onLoad?: (size: { width: number; height: number }) => void;
}

/** The picture below the strokes, whole. */
export type PaperView = FunctionComponent<PaperProps>;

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
  onLoad?: PaperProps['onLoad'];
}

export type MaskedPictureView = FunctionComponent<MaskedPictureProps>;
