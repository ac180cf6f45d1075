import { Style } from '@/theme';
import { HeaderTitle } from '@/ui/components/header/HeaderTitle';
import { Row } from '@/ui/components/layout/Row';

import { dealStatus } from './chatRoom';
import { ChatRoomHeaderBody, type ChatRoomHeaderProps } from './ChatRoomHeaderBody';

/** Puts the other member's card into the page's header. */
export function ChatRoomHeader(props: ChatRoomHeaderProps) {
  const { target, description, lessonType, apply_type, offer } = props;
  return (
    <HeaderTitle
      // Read marks move with every message; the card shows none.
      dependency={[target.user, description, lessonType, apply_type, offer && dealStatus(offer)]}
    >
      <Row style={styles.title}>
        <ChatRoomHeaderBody {...props} />
      </Row>
    </HeaderTitle>
  );
}

const styles = { title: Style({ layout: ['fit'] }) };
