/*
 * Lists the lesson rooms of a student or parent, each row with the labels of its offer and the
 * subjects it is about. It applies no filter of its own: the surrounding tab sets the shared one,
 * and this code draws the rooms, opens the pressed one and words the empty list.
 */
import { type ComponentProps, useCallback } from 'react';

import type { Conversation } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';
import { Parser } from '@/utils/Parser';

import { tutorRowLabels } from './chatRow';
import { useShownRooms } from '../useShownRooms';
import { useChatBanner } from './Banner';
import { ChatListItemView } from './ChatListItemView';
import { ChatRoomList, NoChats } from './ChatRoomList';
import { RowLabels } from './RowLabels';
import { useEnterRoom } from './useEnterRoom';

function TutorLabels({ room }: { room: ChatRoom }) {
  const offer = room.lessonOffer;
  // Here only the tutor's account counts. Outside escrow, a deleted tutor loses the recommendation
  // labels in `tutorRowLabels`, while the label for the state of the matching stays.
  const isGone = room.members?.some(
    ({ userRole, user }) => userRole === 'tutor' && user?.deletedAt,
  );
  // A room without an offer shows no labels.
  return (
    <RowLabels labels={offer ? tutorRowLabels(offer, !!isGone) : []}>
      <Text style={styles.subjects} numberOfLines={1}>
        {Parser.convertSubjectToString(offer?.subjects, { size: 2, noNeedCountText: true })}
      </Text>
    </RowLabels>
  );
}

interface Props extends Pick<ComponentProps<typeof ChatRoomList>, 'missing'> {
  /**
   * Affects only the text of the empty list: with a request chosen it speaks of that request,
   * otherwise it invites to ask a tutor in general.
   */
  hasRequest: boolean;
}

/** The rooms of a student or parent, as far as the filter keeps them. */
export function TutorRooms({ hasRequest, missing }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { goSearchTutor } = useSearchLesson(navigation);
  // Handed on whole, since pinned and other rooms need no further narrowing here, unlike in the
  // tutor's list.
  const rooms = useShownRooms('lesson');
  const { banner } = useChatBanner();
  const open = useEnterRoom(user);

  // `open` is not among the dependencies, so the rows keep the one from the render in which `user`
  // last changed. A new value read in here must be added to them.
  const renderRoom = useCallback(
    (room: ChatRoom, talk: Conversation) => (
      <ChatListItemView user={user} room={room} talk={talk} onPress={() => open(room)}>
        <TutorLabels room={room} />
      </ChatListItemView>
    ),
    // Opening follows the user.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [user],
  );
  return (
    <ChatRoomList
      {...rooms}
      renderRoom={renderRoom}
      banner={banner}
      missing={missing}
      empty={
        <NoChats
          text={
            hasRequest
              ? '선택하신 요청서로 과외를 상담한 이력이 없어요.\n마음에 드는 선생님에게 과외상담을 요청해보세요.'
              : '마음에 드는 선생님에게\n과외상담을 요청해 보세요.'
          }
          buttonTitle="선생님 찾기 바로가기"
          onPress={() => goSearchTutor()}
        />
      }
    />
  );
}

const styles = { subjects: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.Grayscale_6 }) };
