import { useState } from 'react';

import type { CommunityReply, UploadFile } from '@/records/community';
import { useInput } from '@/ui/components/forms/useInput';
import { MessageBar } from '@/ui/components/writing/MessageBar';

import { replyText } from './replyText';
import type { Written } from './useSendReply';

interface Props {
  /** One to change. */
  reply?: CommunityReply;
  /** Until the server has it the words stay. */
  onSend: (written: Written) => void;
  onCancelModify?: () => void;
}

/** At the foot of a post. */
export function CommunityGalleryReplyWrite({ reply, onSend, onCancelModify }: Props) {
  const input = useInput(replyText(reply?.ment), { focused: !!reply });
  const [photo, setPhoto] = useState<UploadFile | undefined>(reply?.images?.[0]);
  const { value, setValue, setFocused } = input;
  const clear = () => {
    // Whoever writes on while a slow line has the reply keeps what is new.
    setValue((now) => (now.startsWith(value) ? now.slice(value.length).trimStart() : now));
    setFocused(false);
    setPhoto(undefined);
  };
  return (
    <MessageBar
      input={input}
      label="댓글"
      placeholder="댓글을 입력해주세요"
      picture={photo}
      onChangePicture={setPhoto}
      sendTitle={reply ? '수정' : '등록'}
      onSend={() =>
        onSend({
          replyId: reply?.replyId,
          ment: value,
          images: photo && [photo],
          onSent: clear,
        })
      }
      onCancel={onCancelModify}
    />
  );
}
