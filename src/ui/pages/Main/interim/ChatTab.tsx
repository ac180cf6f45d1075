/*
 * Fills the chat tab with a notice and sends a notification on to its chat room. Without a
 * signed-in user, a module type and a room id the tab just stays open.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { saveRuleConsent } from '@/state/session/consents';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';

import { InterimPage } from './InterimPage';

export default function ChatTab() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'ChatTab'>();
  const { user, isStdRuleAgree } = useLoginUser();

  useNotificationLanding(params, () => {
    const { moduleType, roomId, open, jobOfferId } = params;
    if (!user || !moduleType || !roomId) return;
    // Academy rooms get the job offer, the others the sheet to open.
    const openRoom = () =>
      navigation.navigate('ChatRoomPage', {
        roomId,
        ...(moduleType === 'academy' ? { jobOfferId } : { open: open as 'matching' | 'progress' }),
      });
    if (isStdRuleAgree) return openRoom();
    // The room waits for the consent to the rules. It opens after the consent is saved, and if
    // saving fails it stays closed.
    navigation.navigate('StdRuleAgreePage', {
      onComplete: async () => {
        await saveRuleConsent();
        openRoom();
      },
    });
  });

  return (
    <InterimPage
      icon={AppAssets.images.illustration._80.no_chat}
      title="채팅방을 준비하고 있어요"
      text={'선생님과 회원님의 대화가\n곧 이곳에 모여요.'}
    />
  );
}
