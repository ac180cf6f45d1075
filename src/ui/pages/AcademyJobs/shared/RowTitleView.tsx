import type { ReactNode } from 'react';

import { Fact } from '@/ui/components/text/Fact';

interface Props {
  title: string;
  /** An empty one leaves the title alone. */
  description?: string;
  children?: ReactNode;
}

/** A fact about a job or an academy. */
export const RowTitleView = ({ title, description, children }: Props) => (
  <Fact label={title}>{children ?? description}</Fact>
);
