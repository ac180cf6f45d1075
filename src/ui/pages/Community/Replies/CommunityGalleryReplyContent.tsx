/*
 * Draws the text and picture of a reply, leaving out whichever is missing. The text is cleaned by
 * replyText before it is tested or shown.
 */
import type { CommunityReply } from '@/records/community';
import { Color, Radius, Style } from '@/theme';
import { UrlImageWithPopup } from '@/ui/components/images/UrlImageWithPopup';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Column } from '@/ui/components/layout/Column';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';

import { replyText } from './replyText';

/** What a reply says. */
export function CommunityGalleryReplyContent({ reply }: { reply: CommunityReply }) {
  const text = replyText(reply.ment);
  // Only the first picture is shown, even if the reply holds more.
  const photo = reply.images?.[0]?.fileUrl;
  // This comes before the normal drawing so that neither text nor picture of a blocked member
  // appears. A reply with only a picture leaves nothing in its place.
  if (reply.user?.isBlock) {
    return text ? <BlockedText>댓글이에요.</BlockedText> : null;
  }
  return (
    <Column style={styles.content}>
      {!!text && (
        <HyperLinkTextContainer>
          <Text style={styles.text}>{text}</Text>
        </HyperLinkTextContainer>
      )}
      {!!photo && (
        <UrlImageWithPopup
          url={photo}
          size={160}
          radius={Radius.md}
          resizeMode="contain"
          bgColor={Color.Grayscale_1}
          style={styles.photo}
        />
      )}
    </Column>
  );
}

const styles = {
  content: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  photo: Style({ self: 'start' }),
};
