/*
 * Fills the "+" panel of a tutor with rows that depend on the state of the safety number.
 * `useSafetyNumberSteps` supplies the number, what is known when it is missing, and the steps to
 * get or change it. Sending goes through the `sendMessage` of the room, and the rows on safe
 * tutoring and on the rules stand below in each drawn state.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { useSafetyNumberSteps } from '@/ui/hooks/useSafetyNumberSteps';
import { Utility } from '@/utils/Utility';

import type { ChatPanelProps } from '../../Room/ChattingView';
import { PanelRow, PanelSheet } from './PanelSheet';
import { RuleConsentRow } from './RuleConsentRow';

/** The "+" panel of tutors: a number to call them by that is not their own. */
export function SafetyNumberModal({ sendMessage, close }: ChatPanelProps) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // The callback is handed to the steps as their word of success: it reminds the tutor that people
  // already in talks need the new number.
  const { safetyNumber, missing, refetch, openGuide, change } = useSafetyNumberSteps(() =>
    ShowConfirmDialog(navigation, {
      title: '안심번호를 변경했어요!',
      description: '상담중인 학생/학부모님이 있다면 새로운 안심번호를 알려주세요.',
    }),
  );
  // `ver: 1` together with `safetyNumber` in the body is what makes `cardOf` draw this message as
  // a card rather than as plain text.
  const send = () => {
    close();
    sendMessage('전화 또는 문자상담을 원하시면 아래의 버튼을 눌러주세요.', {
      ver: 1,
      body: { safetyNumber },
    });
  };

  // With a user, a number that is missing without a failure leaves the panel undrawn, so the row
  // for getting a number does not appear in that state.
  if (user && missing && !missing.hasFailed) return null;
  // A failure brings the retry row, a number brings the rows to send and change it, and the row
  // for getting one needs both to be absent.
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
        <PanelRow icon="download" title="무료로 안심번호 발급받기" onPress={openGuide} />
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
