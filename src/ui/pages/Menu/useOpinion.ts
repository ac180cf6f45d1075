/*
 * Opens a dialog for the member's text and sends it on completion. A ref keeps the draft between
 * openings, so typing redraws nothing and each opening starts from the latest text.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { SettingApiService } from '@/services/SettingApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** Asks what the member thinks of the service. */
export function useOpinion({ id }: LoginUser, showToast: ShowToast) {
  const navigation = useAppNavigation();
  /** What was left, or could not be sent, stands there again. */
  const unsent = useRef('');
  const { mutate: send } = useSyncMutation('send_opinion', async (text: string) => {
    const answer = await SettingApiService.sendOpinion(id, text);
    // Leaves before the draft is cleared, so a refused text is there at the next opening.
    if (!answer.isSuccess) return sayRefusal(answer);
    // Cleared only if it is still the text just sent; something newer, typed while the sending
    // ran, stays.
    if (unsent.current === text) unsent.current = '';
    sayOn(navigation, showToast)('의견을 보내주셔서 감사합니다.');
  });

  return () =>
    navigation.navigate('FormDialogWithDescModal', {
      title: '벨모과외에 의견 보내기',
      description: '더 나은 벨모과외가 될 수 있도록 의견을 들려주세요.',
      placeholder: '내용을 입력해주세요',
      initialValue: unsent.current,
      onChangeText: (text) => void (unsent.current = text),
      onComplete: (text) => void send(text),
    });
}
