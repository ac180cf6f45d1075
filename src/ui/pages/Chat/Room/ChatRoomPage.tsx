/*
 * Opens one room from the screen's params, loads it and lays out its header and body.
 * `ChatRoomPage` checks the room id and gives `Room` a key; `Room` gathers room, member and job
 * and hands them down. `RoomBody` gets a kind that tells it which view to show. Until both room
 * and member are known, neither header nor body is drawn.
 */
import { type RoomName, useConversation } from '@/contexts/LiveChat';
import { useAppNavigation, useCheckedParams, useScreenParams } from '@/platform/navigation';
import { useJobOffer } from '@/state/hooks/useJobOffer';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { LoadingPicture } from '@/ui/components/loaders/LoadingPicture';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import type { Id } from '@/utils/ids';

import { isOpening } from '../Messages/chatMessage';
import { agreedLessonType, bodyOf, describeMember, hasOpenProfile } from './chatRoom';
import { ChatRoomHeader } from './ChatRoomHeader';
import { RoomBody } from './RoomBody';
import { useLiveChatRoomContext } from './useLiveChatRoomContext';

/** The list knew the last message: those before it are on their way. */
function Earlier({ room }: { room: RoomName }) {
  // When the first message is the opening one, nothing comes before it, and the picture goes even
  // if loading still runs.
  const [first] = useConversation(room).messages;
  if (first && isOpening(first)) return null;
  return (
    <Column style={styles.earlier}>
      <LoadingPicture />
    </Column>
  );
}

function Room({ roomId }: { roomId: Id }) {
  const { jobOfferId, apply_type, apply_at, ...params } = useCheckedParams<'ChatRoomPage'>(
    'jobOfferId',
    'apply_type',
    'apply_at',
    'open',
  );
  // Used both by the room's context hook and by `openProfile`.
  const navigation = useAppNavigation();
  // What the member has agreed to elsewhere counts here, too.
  const { user } = useLoginUser({ required: false, needFetch: jobOfferId === undefined });
  const { toast, showToast } = usePageToast();

  const { room, target, isLoading, isLoaded, missing } = useLiveChatRoomContext({
    roomId,
    jobOfferId,
    user,
    navigation,
    initRoom: params.room,
  });
  // The job from the params fills in for as long as the hook knows none.
  const { known: job = params.jobOffer, isLoading: isLoadingJob } = useJobOffer(jobOfferId);
  // A room that is already there stays in view while its messages load; the page counts as busy
  // for the room only as long as there is none. Loading the job always counts.
  useBusyWhile((isLoading && !room) || isLoadingJob);

  // Falsy unless loading has failed, so it can be tested as well as drawn.
  const failure = missing?.hasFailed && <NotLoaded {...missing} title="대화를 불러오지 못했어요" />;
  // This must come after the hooks above, which have to run on every render. With no failure the
  // page is simply empty.
  if (!room || !target) return <PageView>{failure}</PageView>;

  // The presence of a job offer id alone decides this; it steers the description and the choice of
  // the body.
  const isAcademy = jobOfferId !== undefined;
  const isGone = target.user?.deletedAt || target.user?.isBlock;
  // The press is ignored for a member without an open profile or without a `userId`, though the
  // card stays pressable.
  const openProfile = () => {
    if (!hasOpenProfile(target) || target.userId === undefined) return;
    navigation.navigate('LessonTutorDetailPage', { lessonTutor: { id: target.userId } });
  };
  // A failure takes the header's place before the loading picture. `apply_type` is held back until
  // `apply_at` is set, because the card shows its label for any value.
  return (
    <PageView
      withKeyboard
      keyboardAutoDismiss={false}
      toast={toast}
      toastPosition={{ b: 60 }}
      style={styles.page}
    >
      <ChatRoomHeader
        target={target}
        description={describeMember(target, room, isAcademy)}
        descriptionTextColor={isGone ? Color.ZidudiVov : undefined}
        apply_type={apply_at ? apply_type : undefined}
        lessonType={agreedLessonType(room.lessonOffer ?? {})}
        offer={room.lessonOffer}
        onPressProfile={openProfile}
      />
      <RoomBody
        kind={bodyOf(target, isAcademy)}
        jobOffer={job}
        isLoaded={isLoaded}
        header={failure || (isLoading && <Earlier room={room} />)}
        // Where a step begins depends on how far the two have come by now.
        open={isLoaded ? params.open : undefined}
        showToast={showToast}
        onChatExit={params.onChatExit}
        onBlockExit={params.onBlockExit}
      />
    </PageView>
  );
}

/** The chat with one other member. */
export default function ChatRoomPage() {
  // Both ids go into the key: room 7 without a job gives "undefined 7", with job 3 it gives "3 7",
  // so a change of either one mounts a new `Room` with fresh state.
  const { roomId, jobOfferId } = useScreenParams<'ChatRoomPage'>();
  if (roomId === undefined) return <MissingPage />;
  // What was typed in one room must not stand in the next.
  return <Room key={`${jobOfferId} ${roomId}`} roomId={roomId} />;
}

const styles = { page: Style({ p: 0 }), earlier: Style({ item: 'center', py: 12 }) };
