/*
 * Asks a parent why a lesson did not take place and reports it, which cancels the session. A
 * listed reason or typed words fill the local state, `reasonText` picks which of them is sent, and
 * the mutation either closes the sheet and calls `onRefused` or tells of the refusal. After a
 * failed reply the server's own state of the journal decides.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { journalRefused } from '@/state/changes/journals';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { LineInput } from '@/ui/components/forms/LineInput';
import { RadioButtonItem } from '@/ui/components/selectors/RadioButtonItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';
import { sayDone } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { answerHeard } from './answerHeard';
import { reasons, reasonText } from './reasons';

const ReasonItem = (item: SelectorItem) => <RadioButtonItem {...item} itemStyle={styles.item} />;

/** The parent says why there was no lesson. */
export default function EscrowSessionNotProgressBottomSheetModal() {
  const navigation = useAppNavigation();
  const { report, onRefused } = useCheckedParams<'EscrowSessionNotProgressBottomSheetModal'>();
  const { user } = useLoginUser();
  const [chosen, setChosen] = useState<string>();
  const [text, setText] = useState('');

  // Without a user, a report or either id it ends quietly and sends nothing.
  const { mutate: send } = useSyncMutation('cancel_session_on_report', async () => {
    const { classId, sessionId } = report ?? {};
    if (!user || !report || !classId || !sessionId) return;
    const ids = { userId: user.id, classId, sessionId };
    const answer = await EscrowLessonClassApiService.cancelSessionOnReport({
      ...ids,
      reason: reasonText(text, chosen),
    });
    // A failed reply does not prove that the cancellation failed. If the server already holds
    // 'canceled', this goes on as a success; a failed look-up gives undefined and ends in the
    // refusal below.
    const heard = answer.isSuccess ? 'canceled' : await answerHeard(ids);
    if (heard !== 'canceled') {
      // Confirmed on another phone meanwhile: there is nothing left to say here.
      if (heard === 'confirmed') navigation.goBack();
      return sayRefusal(answer);
    }
    journalRefused(report);
    // The sheet has to go before `onRefused` runs: the journal's page shows a dialog there, and a
    // later `goBack` would act on that dialog instead.
    sayDone(navigation, '고객센터에서 확인 후 연락드릴게요.', () => {
      navigation.goBack();
      onRefused?.();
    });
  });

  return (
    <ScrollBottomSheet
      title={'수업이 진행되지 않은\n이유를 알려주세요'}
      description={'이유를 알려주시면 벨모과외 고객센터에서\n도움을 드릴 수 있어요.'}
      contentContainerStyle={styles.body}
      bottomButton={
        <TextButton
          title="확인"
          disabled={!chosen}
          style={styles.button}
          onPress={() => void send()}
        />
      }
    >
      <SelectorContainer<SelectorItem<string>>
        items={reasons.map((item) => ({ ...item, selected: item.code === chosen }))}
        itemRole="radio"
        itemProvider={ReasonItem}
        itemContainerStyle={styles.items}
        onItemSelected={({ code }) => setChosen(code)}
      />
      <LineInput
        label="기타 이유"
        placeholder="기타 이유를 알려주세요"
        value={text}
        onChangeText={(next) => {
          setText(next);
          // Typing selects 'etc', which also enables the button. Clearing the text leaves 'etc'
          // chosen, and then its name '기타' is sent. Picking 'change' afterwards leaves the text in
          // place, and that text is still what is sent.
          if (next.trim()) setChosen('etc');
        }}
      />
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ mt: 24, px: 16 }),
  items: Style({ mb: 8 }),
  item: Style({ px: 0, py: 10 }),
  button: Style({ px: 16, pt: 20, pb: 16 }),
};
