import type { ReactNode } from 'react';

import { ValueRow } from '@/ui/components/text/ValueRow';

interface Props {
  title: string;
  titleWidth?: number;
  /** An empty one leaves the title alone. */
  description?: string;
  children?: ReactNode;
}

/** A fact about a job or an academy. */
export const RowTitleView = ({ title, titleWidth = 82, description, children }: Props) => (
  <ValueRow label={title} labelWidth={titleWidth}>
    {children ?? (description || undefined)}
  </ValueRow>
);
