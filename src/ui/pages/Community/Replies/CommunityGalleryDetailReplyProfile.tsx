/*
 * Prepares the author line of a reply, choosing which facts stand beside the name. A reply without
 * a user draws no line, and its menu, passed as children, goes with it.
 */
import type { ReactNode } from 'react';

import type { CommunityReply } from '@/records/community';
import { getProfileInfoText } from '@/utils/profileInfo';

import { AuthorLine } from '../shared/AuthorLine';
import { boardOf } from '../shared/boards';

interface Props {
  reply: CommunityReply;
  /** The post is by the same member. */
  isWriterReply: boolean;
  onPressProfile: () => void;
  /** The menu. */
  children?: ReactNode;
}

function factsOf({ user, type }: CommunityReply, isWriterReply: boolean): string[] {
  // Where the board hides its asker, the post's own writer gets no facts in the replies.
  if (!user || (isWriterReply && boardOf(type).hidesAsker)) return [];
  const { firstInfoText, secondInfoText } = getProfileInfoText(true, user, type);
  // A tutor's two texts become one fact, such as "A B", while others get two, "A" and "B".
  return user.userRole === 'tutor'
    ? [`${firstInfoText} ${secondInfoText}`.trim()]
    : [firstInfoText.trim(), secondInfoText.trim()];
}

/** Who wrote a reply. */
export const CommunityGalleryDetailReplyProfile = ({
  reply,
  isWriterReply,
  onPressProfile,
  children,
}: Props) =>
  reply.user && (
    <AuthorLine
      user={reply.user}
      board={reply.type}
      facts={factsOf(reply, isWriterReply)}
      createdAt={reply.createdAt}
      isWriter={isWriterReply}
      size={32}
      onPress={onPressProfile}
    >
      {children}
    </AuthorLine>
  );
