/*
 * Draws the bar under a job: a heart that switches the bookmark, and one main button chosen by how
 * the job stands for this tutor. The standing, from standingOf, picks between a closed notice,
 * accepting an offer, applying by letter and opening the chat. Accepting happens right here, while
 * applying moves to JobOfferFormPage and hears back through onComplete. Both report success
 * through the same say function.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { JobOffer } from '@/records/academy';
import { type JobStanding, roomOfJob, standingOf } from '@/rules/job';
import { saveJobBookmark } from '@/state/changes/jobs';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { beside, HeartButton } from '@/ui/components/buttons/HeartButton';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton, type TextButtonProps } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useTakeJob } from '@/ui/hooks/useTakeJob';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

interface Props {
  jobOfferId: Id;
  job: JobOffer;
  showToast: ShowToast;
}

function Heart({ jobOfferId, job, showToast }: Props) {
  // With required off, the heart also draws for a visitor without a user; its press then ends at
  // the check for userId.
  const userId = useLoginUser({ required: false }).user?.id;
  const { is_bookmarked = false, zzim_count = 0 } = job;
  const { mutate: toggle } = useSyncMutation(
    ['bookmark_job', jobOfferId],
    async () => {
      if (userId === undefined) return;
      // Sends the opposite of what is drawn. The message below reads the same old value: with
      // is_bookmarked true, false is sent and the toast says the job was removed.
      const answer = await saveJobBookmark(userId, jobOfferId, !is_bookmarked);
      // A refused change is explained, and the success toast is skipped.
      if (!answer.isSuccess) return sayRefusal(answer);
      const done = is_bookmarked ? '목록에서 삭제되었습니다.' : '목록에 추가되었습니다.';
      showToast(`찜한 공고 ${done}`);
    },
    { isAside: true },
  );
  return (
    <HeartButton isOn={is_bookmarked} color={Color.ZuzodiRizuz} onPress={() => void toggle()}>
      {Parser.numberWithCommas(zzim_count)}
    </HeartButton>
  );
}

/** Keeps the job in mind, and does what comes next between the tutor and the academy. */
export function BottomBar(props: Props) {
  const { jobOfferId, job, showToast } = props;
  const navigation = useAppNavigation();
  const take = useTakeJob(jobOfferId);
  // Built from this page's navigation and toast, since the form calls it only after it has gone
  // back.
  const say = sayOn(navigation, showToast);
  // Accepting an offer needs no letter, so take is called without text, where the form passes its
  // value.
  const { mutate: accept } = useSyncMutation(['take_job', jobOfferId], async () => {
    if (await take()) say('채용 제안을 수락했어요!');
  });

  // Hands over the whole job, as the form draws its head from it without loading anything.
  const apply = () =>
    navigation.navigate('JobOfferFormPage', {
      jobOffer: job,
      onComplete: () => say('학원에 내 선생님 프로필과 지원서를 전달했어요!'),
    });
  const openRoom = () => {
    const roomId = roomOfJob(job);
    // Without a room there is nothing to open, and the press does nothing.
    if (roomId === undefined) return;
    navigation.navigate('ChatRoomPage', { roomId, jobOfferId, jobOffer: job });
  };
  // Typed as a Record over JobStanding, so a new standing won't compile until it has a button
  // here. The closed entry has no onPress: it is a notice in the shape of a button.
  const buttons: Record<JobStanding, TextButtonProps> = {
    closed: {
      title: '마감된 공고입니다',
      buttonColor: Color.Grayscale_1,
      textColor: Color.Grayscale_4,
    },
    offered: { title: '제안 수락', onPress: () => void accept() },
    open: { title: '지원하기', onPress: apply },
    talking: { title: '상담내역 보기', ...quiet, onPress: openRoom },
  };
  return (
    <Row style={styles.bar}>
      <Heart {...props} />
      <TextButton {...buttons[standingOf(job)]} style={Layout.fit} buttonStyle={beside} />
    </Row>
  );
}

const styles = {
  bar: Style({ px: 16, py: 8, g: 12, bt: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
};
