import type { ComponentProps } from 'react';

import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { useAuthorMenu } from '@/ui/hooks/useAuthorMenu';

interface Props extends Omit<Parameters<typeof useAuthorMenu>[1], 'reportsBlocked'> {
  author?: Member;
  style?: ComponentProps<typeof ContextMenu>['containerStyle'];
}

/** What the viewer can do about a post or a reply. The staff can do something about everything. */
export function AuthorMenu({ author, style, ...options }: Props) {
  const { user } = useLoginUser({ required: false });
  const menus = useAuthorMenu(author, { ...options, reportsBlocked: true });
  const isOpen = author && author.userRole !== 'admin' && !author.deletedAt;
  if (!isOpen && user?.userRole !== 'admin') return null;
  return <ContextMenu menus={menus} containerStyle={style} />;
}
