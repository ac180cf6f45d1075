/*
 * Lists a tutor's lesson rooms, pinned ones apart from the others, and lets the tutor narrow them
 * by payment method. The rooms come from a shared hook, pass the local method filter and are then
 * drawn by `renderRoom` with their labels and a few facts about the student. The unread counts
 * arrive as props and only light the badges of the filter chips.
 */
import { useCallback, useMemo, useState } from 'react';

import type { Conversation } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import type { LessonPaymentMethod } from '@/records/request';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';
import { LabelSelectorItemWithBadge } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import { requestRowLabels } from './chatRow';
import { useChatRooms } from '../useChatRooms';
import { useShownRooms } from '../useShownRooms';
import { useChatBanner } from './Banner';
import { ChatListItemView } from './ChatListItemView';
import { ChatRoomList, NoChats } from './ChatRoomList';
import { RowLabels } from './RowLabels';
import { useEnterRoom } from './useEnterRoom';

interface Props {
  directUnreadMessageCount: number;
  escrowUnreadMessageCount: number;
}

/**
 * A room without an offer or without a payment method counts as 'direct', so each room belongs to
 * a method and none drops out of both chips.
 */
const methodOf = ({ lessonOffer }: ChatRoom): LessonPaymentMethod =>
  lessonOffer?.paymentMethod ?? 'direct';

/** What the tutor has to remember of the student: 고2, 여자, 수학 외 1 */
function Student({ room }: { room: ChatRoom }) {
  const { request, subjects } = room.lessonOffer ?? {};
  // Absent facts are dropped before joining, so a student with only a grade and a subject reads as
  // 고2 · 수학, without a doubled separator.
  const facts = [
    request?.lessonGrade?.name,
    GetGender(request?.gender),
    Parser.convertSubjectToString(subjects, { size: 2, noNeedCountText: true }),
  ];
  // The test covers students and parents alike. Once one of them has a `deletedAt`, the row keeps
  // its labels but shows no facts.
  const isGone = room.members?.some(
    ({ userRole, user }) => userRole !== 'tutor' && user?.deletedAt,
  );
  if (isGone) return null;
  return (
    <Text style={styles.facts} numberOfLines={1}>
      {facts.filter(Boolean).join(' · ')}
    </Text>
  );
}

/** A tutor's rooms with students and parents. */
export function LessonRequestTab({ directUnreadMessageCount, escrowUnreadMessageCount }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { goSearchRequest } = useSearchLesson(navigation);
  const { missing } = useChatRooms('lesson');
  const { pinned, others } = useShownRooms('lesson');
  // Undefined means that rooms of both methods show.
  const [method, setMethod] = useState<LessonPaymentMethod>();
  // The chips need an escrow room and, besides, either `hasFilters` or a chosen method. The second
  // way keeps them on screen while a method is chosen, so that the choice can be undone even when
  // `hasFilters` is false.
  const { banner, hasFilters } = useChatBanner();
  const open = useEnterRoom(user);

  const isShown = (room: ChatRoom) => !method || methodOf(room) === method;
  // This looks at the rooms before the method filter. Taken from the filtered rooms, it would turn
  // false as soon as 'direct' is chosen, and the chips would vanish together with the way back.
  const hasEscrow = [...others, ...pinned].some((room) => methodOf(room) === 'escrow');

  const chips = useMemo(
    () =>
      [
        { code: '', name: '전체' },
        { code: 'direct', name: '직접결제', badgeEnabled: directUnreadMessageCount > 0 },
        { code: 'escrow', name: '안심결제', badgeEnabled: escrowUnreadMessageCount > 0 },
      ].map((chip) => ({ ...chip, selected: chip.code === (method ?? '') })),
    [method, directUnreadMessageCount, escrowUnreadMessageCount],
  );

  // The function is made anew only when `user` changes. Any further value read in here has to join
  // the dependencies, or rows will go on showing the old one.
  const renderRoom = useCallback(
    (room: ChatRoom, talk: Conversation) => (
      <ChatListItemView user={user} room={room} talk={talk} onPress={() => open(room)}>
        <RowLabels labels={room.lessonOffer ? requestRowLabels(room.lessonOffer) : []}>
          <Student room={room} />
        </RowLabels>
      </ChatListItemView>
    ),
    // Opening follows the user.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [user],
  );

  return (
    <ChatRoomList
      pinned={pinned.filter(isShown)}
      others={others.filter(isShown)}
      hasLastLine
      missing={missing}
      renderRoom={renderRoom}
      banner={banner}
      filters={
        hasEscrow &&
        (hasFilters || !!method) && (
          <RadioButtonContainer
            items={chips}
            itemProvider={LabelSelectorItemWithBadge}
            itemContainerStyle={styles.chips}
            onItemSelected={({ code }) =>
              setMethod((code || undefined) as LessonPaymentMethod | undefined)
            }
          />
        )
      }
      empty={
        <NoChats
          text={'학생찾기 목록에서 원하는 공고를 찾아\n과외를 제안해 보세요.'}
          buttonTitle="학생찾기 바로가기"
          onPress={() => goSearchRequest()}
        />
      }
    />
  );
}

const styles = {
  chips: Style({ layout: ['row'], px: 11, pt: 4 }),
  facts: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.Grayscale_6 }),
};
