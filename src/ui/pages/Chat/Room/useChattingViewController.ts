import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';

import { inputAfter } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatModuleType } from '@/records/chat';
import { CTAState } from '@/state/atoms/session';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';
import { useInput } from '@/ui/components/forms/useInput';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { useChattingViewModel } from './useChattingViewModel';

/** The conversation with its input: who may write, and what becomes of a text that was not sent. */
export function useChattingViewController({ moduleType }: { moduleType: ChatModuleType }) {
  const model = useChattingViewModel({ moduleType });
  const { user, isTutor, isConnected, reconnect, send, takeBack, showToast, setModalOpen } = model;
  const navigation = useAppNavigation();
  const setCTAs = useSetAtom(CTAState);
  const checkIdentity = useIdentityCheck({ setCTAs });
  const mayWrite = isTutor || !!user?.isAuth;

  const messageInput = useInput(model.draft, {
    writtenAs: 'message',
    onFocus() {
      // Above the keyboard the panel would cover what is said.
      setModalOpen(false);
      if (mayWrite || !user) return;
      messageInput.props.ref.current?.blur();
      navigation.navigate('NeedCertiCompleteModal', {
        fromChat: true,
        onCancel: navigation.goBack,
        onConfirm: checkIdentity,
      });
    },
  });
  const { value, setValue } = messageInput;

  useEffect(() => Keyboard.dismiss, []);
  const keepDraft = useEffectEvent(() => model.keepDraft(value));
  useEffect(() => () => keepDraft(), []);

  useEffect(() => {
    takeBack((held) => {
      setValue((written) => inputAfter(written, held));
      if (held.returned === undefined || held.returned === held.arrived) return;
      // Another page may lie over the room by then.
      const tell = navigation.isFocused() ? showToast : Utility.NormalToast;
      tell(held.refusal ?? '메시지를 보내지 못했어요. 다시 전송해주세요.');
    });
  }, [takeBack, setValue, showToast, navigation]);

  /** True once the message has gone out; otherwise the member hears why not. */
  const sendOrTell: typeof send = (...message) => {
    if (isConnected && send(...message)) return true;
    reconnect();
    showToast('연결이 끊어졌어요. 잠시 후 다시 전송해주세요.');
    return false;
  };

  /** A text that could not be sent stays where it is. */
  function sendInput(): boolean {
    const isSent = sendOrTell(Parser.Trim(value));
    if (isSent) setValue('');
    return isSent;
  }

  return { ...model, send: sendOrTell, mayWrite, messageInput, sendInput };
}
