import type { ReactNode } from 'react';

export interface MaskingParams {
  /** The picked picture; `width` and `height` in pixels, where the picker tells them. */
  asset: { base64: string; width?: number; height?: number; ratio?: number };
  /** What to leave visible, shown over the picture. */
  descriiption?: ReactNode;
  /** Gets the picture with all that was painted over it, as PNG in Base64 text. */
  onEditComplete: (base64: string) => void;
}
