/*
 * Shows the academy conversation with its menu and, above the messages, at most one button about
 * the job. The job offer arrives as a prop and is copied into the shared room state, which is
 * where the menu finds it.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { ChatRoomState } from '@/state/atoms/chat';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useTakeJob } from '@/ui/hooks/useTakeJob';

import { ChattingView } from './ChattingView';
import { RoomMenu } from './RoomMenu';
import type { RoomBodyProps } from './types';

type Props = Pick<RoomBodyProps, 'header' | 'jobOffer' | 'showToast' | 'onChatExit'>;

/** A tutor talks to an academy about a job. */
export function ChatRoomFromAcademyTutorView({ header, jobOffer, showToast, onChatExit }: Props) {
  const navigation = useAppNavigation();

  // The menu leads to the job from there.
  useEffect(() => {
    if (!jobOffer) return;
    // The updater leaves an empty state empty, and the spreads keep the other fields of the room
    // and of `jobApply`.
    store.set(
      ChatRoomState,
      (room) => room && { ...room, jobApply: { ...room.jobApply, job_offer: jobOffer } },
    );
  }, [jobOffer]);

  const take = useTakeJob(jobOffer?.job_offer_id);
  // The toast appears only if `take` resolves to something truthy.
  const { mutate: accept } = useSyncMutation('acceptJobOffer', async () => {
    if (await take()) showToast('채용 제안을 수락했어요!');
  });

  // The two buttons exclude each other. Accepting needs a `job_offer_id` and no `apply_at` yet;
  // with an `apply_at`, or without the id, the button leads to the job's page instead.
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
        <TextButton title="✓ 채용제안 수락하기" style={styles.bar} onPress={() => void accept()} />
      )}
      <ChattingView moduleType="academy" header={header} />
    </>
  );
}

const styles = { bar: Style({ px: 16, py: 8 }) };
