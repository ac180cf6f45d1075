import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { JobOffer } from '@/records/academy';
import { AcademyApplyApiService } from '@/services/AcademyApplyApiService';
import { ChatRoomState } from '@/state/atoms';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';

import { ChattingView } from './ChattingView';
import { RoomMenu } from './RoomMenu';
import type { RoomBodyProps } from './types';

type Props = Pick<RoomBodyProps, 'header' | 'jobOffer' | 'showToast' | 'onChatExit'>;

/** A tutor talks to an academy about a job. */
export function ChatRoomFromAcademyTutorView({
  header,
  jobOffer: loaded,
  showToast,
  onChatExit,
}: Props) {
  const navigation = useAppNavigation();
  const userId = useLoginUser({ required: false }).user?.id;
  const [jobOffer, setJobOffer] = useState(loaded);
  const [followed, setFollowed] = useState(loaded);
  if (followed !== loaded) {
    setFollowed(loaded);
    setJobOffer(loaded);
  }

  // The menu leads to the job from there.
  useEffect(() => {
    if (!jobOffer) return;
    store.set(
      ChatRoomState,
      (room) => room && { ...room, jobApply: { ...room.jobApply, job_offer: jobOffer } },
    );
  }, [jobOffer]);

  const { mutate: accept } = useSyncMutation(
    'acceptJobOffer',
    async ({ job_offer_id: jobOfferId }: JobOffer) => {
      if (userId === undefined || jobOfferId === undefined) return;
      const { isSuccess, applyResult } = await AcademyApplyApiService.Accept({
        jobOfferId,
        userId,
      });
      if (!isSuccess || !applyResult) return;
      const { state, applyAt: apply_at, chatRoomId: chat_room_id } = applyResult;
      setJobOffer((held) => ({ ...held, state, apply_at, chat_room_id }));
      showToast('채용 제안을 수락했어요!');
    },
  );

  return (
    <>
      <RoomMenu moduleType="academy" showToast={showToast} onChatExit={onChatExit} />
      {jobOffer && (jobOffer.apply_at || jobOffer.job_offer_id === undefined) && (
        <TextButton
          title="공고 보기"
          buttonColor={Color.ZuzodiRizuz_L3}
          textColor={Color.ZuzodiRizuz_D2}
          style={styles.bar}
          onPress={() => navigation.navigate('JobOfferDetailPage', { jobOffer })}
        />
      )}
      {jobOffer && !jobOffer.apply_at && jobOffer.job_offer_id !== undefined && (
        <TextButton
          title="✓ 채용제안 수락하기"
          style={styles.bar}
          onPress={() => void accept(jobOffer)}
        />
      )}
      <ChattingView moduleType="academy" header={header} />
    </>
  );
}

const styles = { bar: Style({ px: 16, py: 8 }) };
