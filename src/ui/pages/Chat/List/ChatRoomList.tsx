import type { ReactElement } from 'react';
import { memo, useCallback } from 'react';
import { View } from 'react-native';

import { isAcademyEntry, roomIdOf } from '@/contexts/LiveChat';
import type { ChatListEntry } from '@/records/chat';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { List } from '@/ui/components/layout/List';
import { Text } from '@/ui/components/native';

interface NoChatsProps {
  text: string;
  buttonTitle: string;
  onPress: () => void;
}

export const NoChats = ({ text, buttonTitle, onPress }: NoChatsProps) => (
  <Column style={styles.empty}>
    <SizedImage source={AppAssets.images.illustration._80.no_chat} size={80} />
    <Text style={styles.title}>채팅 내역이 없어요!</Text>
    <Text style={styles.text}>{text}</Text>
    <TextButton title={buttonTitle} isOutline style={styles.button} onPress={onPress} />
  </Column>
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
}: Props<Entry>) {
  const line = hasLastLine || others.length > 0 ? pinned.length - 1 : -1;
  const renderItem = useCallback(
    ({ item, index }: { item: Entry; index: number }) => (
      <View>
        <RoomRow entry={item} renderRoom={renderRoom} />
        {index === line && <Divider style={styles.line} />}
      </View>
    ),
    [renderRoom, line],
  );
  return (
    <List
      data={[...pinned, ...others]}
      renderItem={renderItem}
      keyExtractor={(entry, index) =>
        String((isAcademyEntry(entry) ? entry.apply_id : roomIdOf(entry)) ?? index)
      }
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
    />
  );
}

const styles = {
  empty: Style({ item: 'center', pt: 80, px: 24 }),
  title: Style({ t: 'h3-m', mt: 16, tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  button: Style({ mt: 24 }),
  line: Style({ my: 4 }),
};
