import type { ReactNode } from 'react';

export interface PdfPagesProps {
  /** Of a file that this device holds. */
  address: string;
  title: string;
  onError: () => void;
}

/** The pages of a PDF, to scroll through and to enlarge. */
export type PdfPages = (props: PdfPagesProps) => ReactNode;
