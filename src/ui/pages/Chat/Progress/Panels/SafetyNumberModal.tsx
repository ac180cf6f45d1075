import { useAppNavigation } from '@/platform/navigation';
import { SafetynumberApiService } from '@/services/SafetynumberApiService';
import { settings } from '@/settings';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { ShowAlertDialog, ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { Utility } from '@/utils/Utility';

import type { ChatPanelProps } from '../../Room/ChattingView';
import { PanelRow, PanelSheet } from './PanelSheet';
import { RuleConsentRow } from './RuleConsentRow';
import { useSafetyNumber } from './useSafetyNumber';

/** The "+" panel of tutors: a number to call them by that is not their own. */
export function SafetyNumberModal({ sendMessage, close }: ChatPanelProps) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { data: { safetyNumber, dDay } = {}, missing, refetch } = useSafetyNumber();
  const tell = (title: string, description: string) =>
    ShowConfirmDialog(navigation, { title, description });

  const { mutate: issue } = useSyncMutation(['issue_safety_number', user?.id], async () => {
    if (!user) return;
    const { isSuccess } = await SafetynumberApiService[safetyNumber ? 'Modify' : 'Request'](
      user.id,
    );
    if (!isSuccess) return;
    void refetch();
    if (safetyNumber) {
      tell(
        '안심번호를 변경했어요!',
        '상담중인 학생/학부모님이 있다면 새로운 안심번호를 알려주세요.',
      );
    } else {
      tell(
        '안심번호를 발급받았어요!',
        `안심번호는 회원가입 시 인증한 핸드폰번호\n${user.phoneNumber}와 연결됩니다.\n\n채팅창에서 플러스버튼을 눌러 상대방에게 안심번호를 전송할 수 있어요.`,
      );
    }
  });
  const change = () => {
    if (dDay) {
      return tell('아직 안심번호를 변경할 수 없어요!', '안심번호는 7일에 한 번 변경할 수 있어요.');
    }
    ShowAlertDialog(navigation, {
      title: '안심번호를 변경할까요?',
      description:
        '안심번호를 변경하면 지금 사용하고 있는 안심번호는 즉시 만료되어 더 이상 사용할 수 없어요.\n\n상담 중인 학생/학부모님이 있다면 안심번호 변경 후 새로운 번호를 알려주셔야 해요.',
      buttonTitle: '변경',
      buttonColor: Color.ZuzodiRizuz,
      onButtonPress: () => void issue(),
    });
  };
  const send = () => {
    close();
    sendMessage('전화 또는 문자상담을 원하시면 아래의 버튼을 눌러주세요.', {
      ver: 1,
      body: { safetyNumber },
    });
  };

  if (user && missing && !missing.hasFailed) return null;
  return (
    <PanelSheet>
      {missing?.hasFailed && (
        <PanelRow
          icon="refresh"
          title="안심번호를 불러오지 못했어요"
          value="다시 시도"
          onPress={() => void refetch()}
        />
      )}
      {!!safetyNumber && (
        <>
          <PanelRow icon="send" title="내 안심번호 보내기" value={safetyNumber} onPress={send} />
          <PanelRow icon="refresh" title="내 안심번호 변경" onPress={change} />
        </>
      )}
      {!safetyNumber && !missing?.hasFailed && (
        <PanelRow
          icon="download"
          title="무료로 안심번호 발급받기"
          onPress={() =>
            navigation.navigate('SafetyNumberGuidePage', { onRequest: () => void issue() })
          }
        />
      )}
      <PanelRow
        icon="book"
        title="안전하게 과외하는 방법"
        onPress={() => Utility.OpenURL(settings.guides.safeTutoring)}
      />
      <RuleConsentRow />
    </PanelSheet>
  );
}
