/*
 * Puts a button in the header that toggles the settings menu, and draws that menu for the current
 * room. The open flag lives in a shared atom, and the room and the other member come from
 * ChatRoomSelector instead of props. What follows a block, a report or an exit is decided here: a
 * toast, the dropping of the room, the way back.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { ChatRoomSelector, dropRoom, roomName } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatModuleType } from '@/records/chat';
import { chatRoomSettingModalState } from '@/state/atoms/chat';
import { HeaderImageButton } from '@/ui/components/header/HeaderImageButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { CustomIcon } from '@/ui/components/icons/CustomIcon';
import { KebabIcon } from '@/ui/components/icons/pictures';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';

import { ChatRoomSettingModal, type ChatRoomSettingProps } from './Menu/ChatRoomSettingModal';
import type { RoomBodyProps } from './types';

interface Props
  extends
    Pick<RoomBodyProps, 'showToast' | 'onChatExit' | 'onBlockExit'>,
    Pick<
      ChatRoomSettingProps,
      'review' | 'onReputationPress' | 'onReviewChanged' | 'handleShowToast'
    > {
  moduleType: ChatModuleType;
  /** A question is open that comes first. */
  disabled?: boolean;
}

/** The button in the header, and the menu that it opens over the room. */
export function RoomMenu({
  moduleType,
  disabled,
  showToast,
  onChatExit,
  onBlockExit,
  ...menu
}: Props) {
  const navigation = useAppNavigation();
  // While disabled, presses are ignored and the menu is held shut, but the flag keeps its value,
  // so a menu that was open shows again afterwards.
  const [isOpen, setOpen] = useAtom(chatRoomSettingModalState);
  const { room, target } = useAtomValue(ChatRoomSelector);
  // The atom outlives this component. Without the reset on unmount, the next room would start with
  // its menu open.
  useEffect(() => () => setOpen(false), [setOpen]);

  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (!room || !target) return null;

  const onBlocked = (isBlock: boolean) => {
    const done = isBlock ? '차단' : '차단 해제';
    showToast(`${target.user?.nickname ?? ''}님을 ${done}했습니다.`);
    // Dropped for a block and an unblock alike, but in academy rooms only; a lesson room is kept.
    if (moduleType === 'academy') dropRoom(roomName(moduleType, room.id));
    onBlockExit?.();
    // The way back waits, so that the toast above can be read first.
    setTimeout(navigation.goBack, TIME_TO_READ);
  };
  return (
    <>
      <HeaderRight dependency={[disabled]}>
        <HeaderImageButton
          label="더보기"
          icon={<CustomIcon icon={KebabIcon} size={24} />}
          onPress={() => !disabled && setOpen((wasOpen) => !wasOpen)}
        />
      </HeaderRight>
      <ChatRoomSettingModal
        {...menu}
        moduleType={moduleType}
        chatRoom={room}
        isOpen={isOpen && !disabled}
        close={() => setOpen(false)}
        isDeletedUser={moduleType === 'lesson' && !!target.user?.deletedAt}
        onBlocked={onBlocked}
        onReported={() => showToast('신고가 정상적으로 접수되었습니다.')}
        onChatExit={() => {
          onChatExit?.();
          // No toast is shown here, so the page goes back at once, after the caller has been told.
          navigation.goBack();
        }}
      />
    </>
  );
}
