import type { ReactElement } from 'react';
import { memo, useCallback } from 'react';
import { View } from 'react-native';

import { isAcademyEntry, roomIdOf } from '@/contexts/LiveChat';
import type { ChatListEntry } from '@/records/chat';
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
    {!!buttonTitle && (
      <TextButton title={buttonTitle} isOutline style={styles.button} onPress={onPress} />
    )}
  </EmptyView>
);

interface Props<Entry extends ChatListEntry> {
  /** Pinned rooms stand first, with a line below them. */
  pinned: Entry[];
  others: Entry[];
  /** Draws the line also where no other room follows. */
  hasLastLine?: boolean;
  renderRoom: (entry: Entry) => ReactElement | null;
  header?: ReactElement;
  empty: ReactElement;
  /** Where this list is the one that loads. */
  missing?: Missing;
}

interface RoomRowProps {
  entry: ChatListEntry;
  renderRoom: (entry: never) => ReactElement | null;
}

/** Drawn again when its room changes, not when others pass it. */
const RoomRow = memo(function RoomRow({ entry, renderRoom }: RoomRowProps) {
  return renderRoom(entry as never);
});

export function ChatRoomList<Entry extends ChatListEntry>({
  pinned,
  others,
  hasLastLine,
  renderRoom,
  header,
  empty,
  missing,
}: Props<Entry>) {
  const line = hasLastLine || others.length > 0 ? pinned.length - 1 : -1;
  const renderItem = useCallback(
    ({ item, index }: { item: Entry; index: number }) => (
      <View>
        <RoomRow entry={item} renderRoom={renderRoom} />
        {index === line && <Divider width="100%" color={Color.Grayscale_2} style={styles.line} />}
      </View>
    ),
    [renderRoom, line],
  );
  return (
    <List
      // Enough rows wait outside the view for a flick.
      drawDistance={600}
      data={[...pinned, ...others]}
      renderItem={renderItem}
      keyExtractor={(entry, index) =>
        String((isAcademyEntry(entry) ? entry.apply_id : roomIdOf(entry)) ?? index)
      }
      ListHeaderComponent={header}
      ListEmptyComponent={missing ? <NotLoaded {...missing} shape="person" /> : empty}
    />
  );
}

const styles = {
  button: Style({ mt: 24 }),
  line: Style({ my: 4 }),
};
