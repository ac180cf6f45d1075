import type { ReactNode } from 'react';

import type { Pages } from '@/state/queries/usePages';
import { Style } from '@/theme';

import { TextButton } from '../buttons/TextButton';
import { CommunityLoadingList } from './CommunityLoadingList';

interface Props {
  pages: Pick<Pages<unknown>, 'isLoadingMore' | 'hasFailed' | 'retry'>;
  /** Follows the last row of all. */
  children?: ReactNode;
}

/** Stands below rows while more of them load, or have failed to. */
export function ListEnd({ pages: { isLoadingMore, hasFailed, retry }, children }: Props) {
  if (isLoadingMore) return <CommunityLoadingList />;
  if (hasFailed) return <TextButton title="다시 시도" isOutline style={again} onPress={retry} />;
  return children;
}

const again = Style({ self: 'center', w: 160, my: 24 });
