/*
 * Lists the replies under their post and keeps a writing bar at the foot. Choosing to modify a
 * reply stores it in edited, which marks its row and swaps the bar for one that changes it.
 * Sending from either bar goes through sendThen, and both a finished and a cancelled change clear
 * edited. The rows get their handlers in one object that never changes, so that memoised rows can
 * be skipped.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useCallback, useRef, useState } from 'react';
import { View } from 'react-native';

import type { CommunityItem, CommunityReply, CommunityUser } from '@/records/community';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { Layout } from '@/theme';
import { List } from '@/ui/components/lists/List';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { type Id, sameId } from '@/utils/ids';
import { useLatest } from '@/ui/hooks/useLatest';

import type { useLikers } from '../Post/useLikers';
import { CommunityGalleryReply, type ReplyActions } from './CommunityGalleryReply';
import { CommunityGalleryReplyWrite } from './CommunityGalleryReplyWrite';
import { useRemoveReply } from './useRemoveReply';
import { useSendReply, type Written } from './useSendReply';

interface Props {
  post: CommunityItem;
  userId: Id;
  showToast: ShowToast;
  openAuthor: (author?: CommunityUser) => void;
  showLikers: ReturnType<typeof useLikers>;
  /** The post itself. */
  head: ReactElement;
  /** Stands in the place of the replies that have not come. */
  foot?: ReactElement;
}

/** By then the list has drawn the new reply. */
const TIME_TO_DRAW = 500;

/** A post with its replies, and the bar to write another or to change one. */
export function ReplyList({ post, userId, showToast, openAuthor, showLikers, head, foot }: Props) {
  const { communityId = 0, user: writer, replies } = post;
  const list = useRef<FlashListRef<CommunityReply>>(null);
  // As it was when its change began: the new words stay, also once it has been deleted elsewhere.
  const [edited, setEdited] = useState<CommunityReply>();
  const editedId = edited?.replyId;
  const endEdit = () => setEdited(undefined);

  const send = useSendReply(userId, communityId);
  // Adds the list's own steps to the bar's onSent. The bar clears its draft first, since the next
  // step may be endEdit, which takes the editing bar away.
  const sendThen = (written: Written, text: string, then: () => void) =>
    send({
      ...written,
      onSent() {
        written.onSent();
        then();
        showToast(text);
      },
    });
  const showLast = () =>
    setTimeout(() => void list.current?.scrollToEnd({ animated: true }), TIME_TO_DRAW);

  // Only a change to the removed reply ends. With reply 7 being changed, removing 5 leaves the bar
  // open and removing 7 closes it.
  const onRemoved = (id: number) => setEdited((held) => (held?.replyId === id ? undefined : held));

  const latest = {
    openAuthor: useLatest(openAuthor),
    showLikers: useLatest(({ replyId = 0 }: CommunityReply) =>
      showLikers(() => CommnunityGalleryApiService.GetReplyLikeList(replyId, userId)),
    ),
    remove: useLatest(useRemoveReply({ userId, postId: communityId, showToast, onRemoved })),
    modify: setEdited,
    showToast,
  };
  // State keeps the object of the first render and drops the later ones. That is why handlers that
  // depend on props go through useLatest, while setEdited is stable by itself and can go in
  // directly.
  const [actions] = useState<ReplyActions>(latest);
  // A new editedId makes a new renderItem, which lets the list pass isSelected again. The memo
  // then skips the rows whose props came out the same.
  const renderItem = useCallback(
    ({ item }: { item: CommunityReply }) => (
      <CommunityGalleryReply
        reply={item}
        isWriterReply={sameId(item.user?.id, writer?.id)}
        isSelected={sameId(item.replyId, editedId)}
        actions={actions}
      />
    ),
    [writer?.id, editedId, actions],
  );
  // The bar for new replies is hidden but stays mounted during a change. The key on the other bar
  // makes it start afresh when a different reply is chosen, rather than carry its state over.
  return (
    <>
      <List
        ref={list}
        style={Layout.fit}
        data={replies}
        renderItem={renderItem}
        ListHeaderComponent={head}
        ListFooterComponent={foot}
      />
      {edited && (
        <CommunityGalleryReplyWrite
          key={editedId}
          communityId={communityId}
          reply={edited}
          onSend={(written) => sendThen(written, '댓글이 수정되었습니다.', endEdit)}
          onCancelModify={endEdit}
        />
      )}
      {/* What was begun waits until the change is done. */}
      <View style={edited && styles.hidden}>
        <CommunityGalleryReplyWrite
          communityId={communityId}
          onSend={(written) => sendThen(written, '댓글이 등록되었습니다.', showLast)}
        />
      </View>
    </>
  );
}

const styles = { hidden: { display: 'none' as const } };
