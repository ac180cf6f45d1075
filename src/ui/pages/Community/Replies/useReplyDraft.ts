import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { useWritten } from '@/platform/navigation';
import type { CommunityReply, UploadFile } from '@/records/community';
import { sharedAtom } from '@/state/sharedAtom';

import { replyText } from './replyText';

export interface ReplyDraft {
  text: string;
  photo?: UploadFile;
}

/** With which a change of a reply begins. */
export const toDraft = ({ ment, images }: CommunityReply = {}): ReplyDraft => ({
  text: replyText(ment),
  photo: images?.[0],
});

type Change = (held: ReplyDraft) => ReplyDraft;

const nothing: ReplyDraft = { text: '' };
const ReplyDraftsState = sharedAtom<Readonly<Record<number, ReplyDraft>>>('replyDrafts', {});

/**
 * What was begun under a post. It waits there for whoever leaves the post and comes back. One bar of
 * the page may say `isKept`: there it outlives a reload, too.
 */
export function useReplyDraft(communityId: number, isKept: boolean) {
  const [drafts, setDrafts] = useAtom(ReplyDraftsState);
  const [kept, keep, isBack] = useWritten(isKept ? 'reply' : undefined, () => nothing);
  const draft = drafts[communityId] ?? kept;
  useEffect(() => keep(draft), [draft, keep]);
  const change = (next: Change) =>
    setDrafts((all) => ({ ...all, [communityId]: next(all[communityId] ?? kept) }));
  const takeBack = useEffectEvent(() => change((held) => held));
  useEffect(() => {
    if (isBack) takeBack();
  }, [isBack]);
  return [draft, change] as const;
}

type Edits = Readonly<Record<number, Partial<ReplyDraft>>>;
const ReplyEditsState = sharedAtom<Edits>('replyEdits', {});

/** What a reply is being changed to. That waits as well, until it is sent or given up. */
export function useReplyEdit(reply: CommunityReply = {}) {
  const { replyId = 0 } = reply;
  const [edits, setEdits] = useAtom(ReplyEditsState);
  const first = toDraft(reply);
  const change = (next: Change) =>
    setEdits((all) => {
      const { text, photo } = next({ ...first, ...all[replyId] });
      // The rest may change on another device meanwhile.
      const own = {
        ...(text !== first.text && { text }),
        ...(photo !== first.photo && { photo }),
      };
      return { ...all, [replyId]: own };
    });
  const forget = () => setEdits((all) => ({ ...all, [replyId]: {} }));
  return [{ ...first, ...edits[replyId] }, change, forget] as const;
}
