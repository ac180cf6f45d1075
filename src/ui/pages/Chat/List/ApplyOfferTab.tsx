/*
 * Lists a tutor's rooms with academies and narrows them by how the contact began. useShownRooms
 * gives the pinned and the other rooms, isShown filters both by the chosen kind, and ChatRoomList
 * calls renderRoom with a room and its talk. useChatRooms is used here for its missing state
 * alone. The banner comes from useChatBanner, whose hasFilters also has a say in whether the
 * filter chips appear.
 */
import { useCallback, useState } from 'react';

import type { Conversation } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';

import { useChatRooms } from '../useChatRooms';
import { useShownRooms } from '../useShownRooms';
import { useChatBanner } from './Banner';
import { ChatListItemView } from './ChatListItemView';
import { ChatRoomList, NoChats } from './ChatRoomList';

/**
 * The codes are compared with a room's apply_type. The empty code means no filter and is selected
 * at first, in step with the initial value of kind.
 */
const kinds = [
  { code: '', name: '전체', selected: true },
  { code: 'tutor', name: '지원한 공고' },
  { code: 'academy', name: '받은 제안' },
];

/** A tutor's rooms with academies, one for each job. */
export function ApplyOfferTab() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { missing } = useChatRooms('academy');
  const { pinned, others } = useShownRooms('academy');
  const [kind, setKind] = useState('');
  const { banner, hasFilters } = useChatBanner();
  // With kind 'tutor' only rooms whose apply_type is 'tutor' pass; a room without jobApply passes
  // only while kind is empty.
  const isShown = ({ jobApply }: ChatRoom) => !kind || jobApply?.apply_type === kind;

  // Has to keep its identity: the rows of ChatRoomList are memoized on it, and a new function at
  // each render would draw them all again.
  const renderRoom = useCallback(
    (room: ChatRoom, talk: Conversation) => {
      const { job_offer, apply_type, apply_at } = room.jobApply ?? {};
      // A room without a job offer draws nothing, so the code below can count on job_offer being
      // there.
      if (!job_offer) return null;
      const { job_offer_id: jobOfferId, title } = job_offer;
      const open = () => {
        // The chat page is opened with both ids; if either is missing, a press does nothing.
        if (!room.id || !jobOfferId) return;
        const params = { roomId: room.id, room, jobOfferId, jobOffer: job_offer };
        navigation.navigate('ChatRoomPage', { ...params, apply_type, apply_at });
      };
      return (
        <ChatListItemView user={user} room={room} talk={talk} onPress={open}>
          <Row style={styles.labels}>
            {!!apply_at && (
              <Label
                title="지원완료"
                color={Color.ZuzodiRizuz_L2}
                fontColor={Color.ZuzodiRizuz_D2}
              />
            )}
            {!!title && <Label title={title} style={styles.title} />}
          </Row>
        </ChatListItemView>
      );
    },
    [navigation, user],
  );

  // A chosen kind keeps the chips in place even if hasFilters turns false. Otherwise the list
  // would stay narrowed with no way back to all rooms.
  return (
    <ChatRoomList
      pinned={pinned.filter(isShown)}
      others={others.filter(isShown)}
      hasLastLine
      missing={missing}
      renderRoom={renderRoom}
      banner={banner}
      filters={
        (hasFilters || !!kind) && (
          <RadioButtonContainer
            items={kinds}
            itemProvider={LabelSelectorItem}
            itemContainerStyle={styles.chips}
            onItemSelected={({ code }) => setKind(String(code ?? ''))}
          />
        )
      }
      empty={
        <NoChats
          text={'마음에 드는 학원 공고에\n지원해보세요.'}
          buttonTitle="채용공고목록 바로가기"
          onPress={() => navigation.navigate('SearchJobOfferPage')}
        />
      }
    />
  );
}

const styles = {
  chips: Style({ layout: ['row'], px: 11, pt: 4 }),
  labels: Style({ g: 4, mt: 6 }),
  title: Style({ shrink: 1 }),
};
