import type { ReactNode } from 'react';

export interface MaskingParams {
  asset: { base64: string };
  /** What to leave visible, shown over the picture. */
  descriiption?: ReactNode;
  /** Gets the picture with all that was painted over it, as PNG in Base64 text. */
  onEditComplete: (base64: string) => void;
}
