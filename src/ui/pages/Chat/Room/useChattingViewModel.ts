/*
 * Joins the live conversation of a chat module with the login state, a toast and the open flag of
 * a modal. `room` and `me` are taken out before the rest is spread, so callers don't get them from
 * here.
 */
import { useState } from 'react';

import { useLiveChatView } from '@/contexts/LiveChat';
import type { ChatModuleType } from '@/records/chat';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useToast } from '@/ui/components/toast/useToast';

/** What the conversation of the open room is drawn from. */
export function useChattingViewModel({ moduleType }: { moduleType: ChatModuleType }) {
  const { room, me, ...conversation } = useLiveChatView(moduleType);
  const { user, isTutor } = useLoginUser({ required: false });
  const { Toast, showToast } = useToast();
  const [isModalOpen, setModalOpen] = useState(false);
  return {
    ...conversation,
    Toast,
    showToast,
    isModalOpen,
    setModalOpen,
    user,
    isTutor,
  };
}
