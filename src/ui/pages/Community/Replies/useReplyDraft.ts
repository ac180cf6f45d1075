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
