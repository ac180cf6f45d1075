/*
 * Draws the text of a message and, after it, the links that were written as elements in it.
 * Parser.parseATags splits the two, and who wrote the message decides how the links look: as grey
 * buttons for the service, as plain linked text for anyone else. GreyButton is shared with the
 * cards that stand below a text.
 */
import { useContext } from 'react';

import type { ChatMessage } from '@/records/chat';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HyperLinkTextContainer, linkStyle } from '@/ui/components/labels/HyperLinkTextContainer';
import { withoutTurns } from '@/ui/components/labels/linkPieces';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { isOfService } from './chatMessage';
import { ConversationContext } from './ConversationContext';
import { LongPressTextContainer } from './LongPressTextContainer';

/** Members may lead one another to pages and phone numbers, not into apps. */
const memberLink = /^(https?|tel):/i;

/**
 * What was written, with its addresses as links. The service's link elements are buttons below; those
 * of others say where they lead, so that nobody takes them for the service's.
 */
export function MessageText({ message }: { message: ChatMessage }) {
  const { target, showToast } = useContext(ConversationContext);
  // Decides two things at once: which link elements are accepted and how they are drawn.
  const hasButtons = isOfService(message, target);
  // The callback accepts any address from the service. From others only http, https and tel pass,
  // in upper or lower case.
  const { text, tags: links } = Parser.parseATags(
    message.message ?? '',
    ({ href }) => hasButtons || memberLink.test(href),
  );
  return (
    <>
      {!!text && (
        <LongPressTextContainer text={text} showToast={showToast}>
          <HyperLinkTextContainer>
            <Text style={styles.text}>{Parser.escapeCharacters(text)}</Text>
          </HyperLinkTextContainer>
        </LongPressTextContainer>
      )}
      {links.map(({ href, text: title }, index) => {
        const open = () => Utility.OpenURL(href);
        // The index is the key because one message may hold the same address twice, and the order
        // is fixed by its text.
        if (hasButtons) return <GreyButton key={index} title={title} onPress={open} />;
        // A title equal to its address is shown once. Otherwise the address follows in brackets,
        // without tel: in front: the title Call and the address tel:123 give Call (123).
        return (
          <Text key={index} role="link" style={[styles.text, linkStyle]} onPress={open}>
            {withoutTurns(title === href ? href : `${title} (${href.replace(/^tel:/i, '')})`)}
          </Text>
        );
      })}
    </>
  );
}

interface GreyButtonProps {
  title: string;
  /**
   * Changes the color of the caption alone. The press still arrives, so the caller has to ignore
   * it where nothing should happen.
   */
  isOff?: boolean;
  onPress: () => void;
}

export const GreyButton = ({ title, isOff, onPress }: GreyButtonProps) => (
  <TextButton
    title={title}
    buttonColor={Color.Grayscale_2}
    textColor={isOff ? Color.Grayscale_4 : Color.Grayscale_6}
    style={styles.button}
    textStyle={styles.caption}
    onPress={onPress}
  />
);

const styles = {
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  button: Style({ mt: 12 }),
  caption: Style({ t: 'b1-r' }),
};
