import { useAtom } from 'jotai';

import type { UploadFile } from '@/records/community';
import { sharedAtom } from '@/state/sharedAtom';

export interface ReplyDraft {
  text: string;
  photo?: UploadFile;
}
type Change = (held: ReplyDraft) => ReplyDraft;

const nothing: ReplyDraft = { text: '' };
const ReplyDraftsState = sharedAtom<Readonly<Record<number, ReplyDraft>>>('replyDrafts', {});

/** What was begun under a post. It waits there for whoever leaves the post and comes back. */
export function useReplyDraft(communityId: number) {
  const [drafts, setDrafts] = useAtom(ReplyDraftsState);
  const change = (next: Change) =>
    setDrafts((all) => ({ ...all, [communityId]: next(all[communityId] ?? nothing) }));
  return [drafts[communityId] ?? nothing, change] as const;
}
