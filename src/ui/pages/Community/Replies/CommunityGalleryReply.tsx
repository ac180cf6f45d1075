/*
 * Draws one reply with its author line, menu, content and like buttons. What a press does comes
 * mostly from the shared actions object; only the like is sent from here, for the logged-in
 * viewer. The row is memoised, so it is skipped while its props stay the same, which works only if
 * the list passes the same actions each time.
 */
import { memo } from 'react';

import type { CommunityReply, CommunityUser } from '@/records/community';
import { likeReply } from '@/state/changes/posts';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { AuthorMenu } from '../shared/AuthorMenu';
import { CommunityGalleryDetailReplyProfile } from './CommunityGalleryDetailReplyProfile';
import { CommunityGalleryReplyAction } from './CommunityGalleryReplyAction';
import { CommunityGalleryReplyContent } from './CommunityGalleryReplyContent';

/**
 * These take the reply or author as an argument, so one object serves all rows. Closures made for
 * each row would defeat the memo.
 */
export interface ReplyActions {
  showToast: ShowToast;
  openAuthor: (author?: CommunityUser) => void;
  showLikers: (reply: CommunityReply) => void;
  modify: (reply: CommunityReply) => void;
  remove: (reply: CommunityReply) => void;
}

interface Props {
  reply: CommunityReply;
  /** The post is by the same member. */
  isWriterReply: boolean;
  /** Is being changed. */
  isSelected: boolean;
  /** Must stay the same. */
  actions: ReplyActions;
}

/** An answer to a post. */
export const CommunityGalleryReply = memo(function CommunityGalleryReply({
  reply,
  isWriterReply,
  isSelected,
  actions,
}: Props) {
  // There may be no viewer, in which case pressing like sends nothing.
  const { user: viewer } = useLoginUser({ required: false });
  const { user: author, isMyLike } = reply;
  // A reply whose isMyLike is missing counts as not liked, so the first press likes it. With a
  // blocked author the like buttons are left out, but the menu stays.
  return (
    <Column style={[styles.reply, isSelected && styles.selected]}>
      <CommunityGalleryDetailReplyProfile
        reply={reply}
        isWriterReply={isWriterReply}
        onPressProfile={() => actions.openAuthor(author)}
      >
        <AuthorMenu
          author={author}
          showToast={actions.showToast}
          onModify={() => actions.modify(reply)}
          onRemove={() => actions.remove(reply)}
        />
      </CommunityGalleryDetailReplyProfile>
      <CommunityGalleryReplyContent reply={reply} />
      {!author?.isBlock && (
        <CommunityGalleryReplyAction
          isLike={isMyLike}
          likeCount={reply.likeCount}
          onPressReplyLike={() => viewer && void likeReply(viewer.id, reply, !isMyLike)}
          onPressReplyLikeList={() => actions.showLikers(reply)}
        />
      )}
    </Column>
  );
});

const styles = {
  reply: Style({ px: 16, py: 14, g: 8, bb: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
  selected: { backgroundColor: Color.Grayscale_1 },
};
