/*
 * Draws the room's toggles and ties them to the mutations of useRoomSwitches. No toggle keeps a
 * position here: it is read from chatRoom, and a press sends the opposite value, so the display
 * follows the record.
 */
import type { RoomName } from '@/contexts/LiveChat';
import type { ChatMember, ChatRoom } from '@/records/chat';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SimpleToggleSwitch } from '@/ui/components/toggles/SimpleToggleSwitch';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { useRoomSwitches } from './useRoomSwitches';

interface SwitchProps {
  title: string;
  /**
   * A missing value counts as off, so the first press then sends true.
   */
  isOn?: boolean;
  /**
   * The result is dropped with void, so a handler has to report its own failures.
   */
  onChange: (isOn: boolean) => unknown;
}

const Switch = ({ title, isOn = false, onChange }: SwitchProps) => (
  <Row style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <SimpleToggleSwitch
      aria-label={title}
      toggleState={isOn}
      onPress={() => void onChange(!isOn)}
    />
  </Row>
);

interface Props {
  name: RoomName;
  /** The other member. */
  other: ChatMember;
  chatRoom: ChatRoom;
  showToast: ShowToast;
}

export function MenuSwitches({ name, chatRoom, other, showToast }: Props) {
  // The id may be undefined here; the mutations then return without saving anything.
  const userId = useLoginUser({ required: false }).user?.id;
  const { pin, notify, bookmarkTutor } = useRoomSwitches(name, userId, showToast);
  // The toggle for the tutor needs the id as well as the role. The tutor record itself may be
  // missing, and the toggle then shows as off.
  const { tutorId, tutor } = chatRoom.lessonOffer ?? {};
  return (
    <Column style={styles.list}>
      <Switch title="즐겨찾기" isOn={chatRoom.isBookmarked} onChange={pin} />
      {other.user?.userRole === 'tutor' && tutorId !== undefined && (
        <Switch
          title="찜한 선생님 목록에 추가"
          isOn={tutor?.isBookmark}
          onChange={(isBookmark) => bookmarkTutor({ tutorId, isBookmark })}
        />
      )}
      <Switch title="채팅방 알림 받기" isOn={chatRoom.isAlarm} onChange={notify} />
    </Column>
  );
}

const styles = {
  list: Style({ g: 12 }),
  row: Style({ flex: 'between' }),
  title: Style({ t: 'b1-r' }),
};
