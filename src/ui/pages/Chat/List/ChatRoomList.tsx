import type { ReactElement, ReactNode } from 'react';
import { memo, useCallback, useState } from 'react';
import { View } from 'react-native';

import { type Conversation, useConversation } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import type { Missing } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';

interface NoChatsProps {
  text?: string;
  /** The way to a first chat. */
  buttonTitle?: string;
  onPress?: () => void;
}

export const NoChats = ({ text, buttonTitle, onPress }: NoChatsProps) => (
  <EmptyView
    picture={AppAssets.images.illustration._80.no_chat}
    title="채팅 내역이 없어요!"
    text={text}
  >
    {!!buttonTitle && <TextButton title={buttonTitle} isOutline onPress={onPress} />}
  </EmptyView>
);

interface Props {
  /** Pinned rooms stand first, with a line below them. */
  pinned: ChatRoom[];
  others: ChatRoom[];
  /** Draws the line also where no other room follows. */
  hasLastLine?: boolean;
  renderRoom: (room: ChatRoom, talk: Conversation) => ReactElement | null;
  banner?: ReactElement;
  /** What narrows the list, beneath the banner. */
  filters?: ReactNode;
  empty: ReactElement;
  /** Where this list is the one that loads. */
  missing?: Missing;
}

interface RoomRowProps extends Pick<Props, 'renderRoom'> {
  room: ChatRoom;
}

/** Takes its own talk: a message draws one row again, not the list. */
const RoomRow = memo(function RoomRow({ room, renderRoom }: RoomRowProps) {
  const talk = useConversation(room);
  return renderRoom(room, talk);
});

/** One that comes above rows that somebody looks at would push them away from under a finger. */
function useSteadyBanner(banner: ReactElement | undefined, hasRows: boolean) {
  const navigation = useAppNavigation();
  const [isShown, setShown] = useState(!!banner);
  if (banner && !isShown && (!hasRows || !navigation.isFocused())) setShown(true);
  return isShown ? banner : undefined;
}

export function ChatRoomList({
  pinned,
  others,
  hasLastLine,
  renderRoom,
  banner,
  filters,
  empty,
  missing,
}: Props) {
  const rooms = [...pinned, ...others];
  const steadyBanner = useSteadyBanner(banner, rooms.length > 0);
  const line = hasLastLine || others.length > 0 ? pinned.length - 1 : -1;
  const renderItem = useCallback(
    ({ item, index }: { item: ChatRoom; index: number }) => (
      <View>
        <RoomRow room={item} renderRoom={renderRoom} />
        {index === line && <Divider width="100%" color={Color.Grayscale_2} style={styles.line} />}
      </View>
    ),
    [renderRoom, line],
  );
  return (
    <List
      // Enough rows wait outside the view for a flick.
      drawDistance={600}
      data={rooms}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        <>
          {steadyBanner}
          {filters}
        </>
      }
      ListEmptyComponent={missing ? <NotLoaded {...missing} shape="person" /> : empty}
    />
  );
}

const styles = {
  line: Style({ my: 4 }),
};
