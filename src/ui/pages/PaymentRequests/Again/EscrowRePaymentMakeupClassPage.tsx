/*
 * Lets a tutor correct a single make-up lesson and returns it to the page's opener. Edits stay in
 * local state and are validated on each render, so the submit button has a current reason for
 * refusing. Nothing is sent from here.
 */
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { MissingPage } from '@/ui/components/layout/MissingPage';

import type { MakeUpAgainParams } from '../params';
import { MakeupClassPaymentItem } from '../Form/MakeUps/MakeupClassPaymentItem';
import { AgainForm, AgainNote } from './AgainForm';
import { ValidatePaymentRequestSession } from '../Form/validation';

function LessonForm({ session: given, onModifyPaymentRequest }: MakeUpAgainParams) {
  const navigation = useAppNavigation();
  // The given lesson is only the starting value. Edits replace the local one, and leaving the page
  // without confirming discards them.
  const [session, setSession] = useState(given);
  return (
    <AgainForm
      title={
        '학부모님과 협의된 내용으로\n수업정보를 수정하고\n다시 보충 수업료 결제를 요청해주세요'
      }
      notes={
        <AgainNote>
          정규수업 외, 시험 특강 등을 추가로 진행하기로 협의한 경우에만 보충수업료 결제를 요청할 수
          있어요.
        </AgainNote>
      }
      failure={ValidatePaymentRequestSession(session).systemMessage}
      onConfirm={() => {
        // Hands over the edited lesson, not the given one, and then closes the page without
        // waiting for an answer.
        onModifyPaymentRequest(session);
        navigation.goBack();
      }}
    >
      <MakeupClassPaymentItem sessionInfo={session} onItemChanged={setSession} />
    </AgainForm>
  );
}

/** A tutor corrects date and fee of one make-up lesson. Whoever opened the page sends them. */
export default function EscrowRePaymentMakeupClassPage() {
  const { session, onModifyPaymentRequest } = useScreenParams<'EscrowRePaymentMakeupClassPage'>();
  // The callback is required as well: without it the corrected lesson would have nowhere to go.
  if (!session || !onModifyPaymentRequest) return <MissingPage />;
  return <LessonForm session={session} onModifyPaymentRequest={onModifyPaymentRequest} />;
}
