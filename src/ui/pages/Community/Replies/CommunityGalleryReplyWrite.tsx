/*
 * Feeds one message bar from either of two drafts: the new reply begun under this post, or the
 * changed words of an existing reply. Both the text and the picture live in the chosen draft.
 * Sending passes them up with an onSent callback, which the sender calls to empty the draft.
 */
import type { CommunityReply } from '@/records/community';
import { useInput } from '@/ui/components/forms/useInput';
import { MessageBar } from '@/ui/components/writing/MessageBar';

import { useReplyDraft, useReplyEdit } from './useReplyDraft';
import type { Written } from './useSendReply';

interface Props {
  communityId: number;
  /** One to change. */
  reply?: CommunityReply;
  /** Until the server has it the words stay. */
  onSend: (written: Written) => void;
  onCancelModify?: () => void;
}

/** At the foot of a post. */
export function CommunityGalleryReplyWrite({ communityId, reply, onSend, onCancelModify }: Props) {
  const begun = useReplyDraft(communityId, !reply);
  const [edited, changeEdited, forgetEdited] = useReplyEdit(reply);
  // Both hooks run on every render, as hooks must, and only here is one of the drafts picked.
  const [{ text, photo }, change] = reply ? [edited, changeEdited] : begun;
  const { props, setFocused } = useInput('', { focused: !!reply });
  const onChangeText = (next: string) => change((held) => ({ ...held, text: next }));
  // The text here is the one that was sent. If "Hi" was sent and the bar now reads "Hi there",
  // "there" remains; if the beginning was changed meanwhile, all of it stays.
  const clear = () => {
    // Whoever writes on while a slow line has the reply keeps what is new.
    change(({ text: now }) => ({
      text: now.startsWith(text) ? now.slice(text.length).trimStart() : now,
    }));
    setFocused(false);
  };
  return (
    <MessageBar
      input={{ value: text, props: { ...props, value: text, onChangeText } }}
      label="댓글"
      placeholder="댓글을 입력해주세요"
      picture={photo}
      onChangePicture={(next) => change((held) => ({ ...held, photo: next }))}
      sendTitle={reply ? '수정' : '등록'}
      onSend={() => onSend({ text, photo, edited: reply, onSent: reply ? forgetEdited : clear })}
      onCancel={
        onCancelModify &&
        (() => {
          forgetEdited();
          onCancelModify();
        })
      }
    />
  );
}
