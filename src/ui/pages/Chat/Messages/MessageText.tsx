import { useContext } from 'react';

import type { ChatMessage } from '@/records/chat';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { isOfService } from './chatMessage';
import { ConversationContext } from './ConversationContext';
import { LongPressTextContainer } from './LongPressTextContainer';

/** Members may lead one another to pages and phone numbers, not into apps. */
const memberLink = /^(https?|tel):/i;

/** What was written, with its addresses as links and its link elements as buttons below. */
export function MessageText({ message }: { message: ChatMessage }) {
  const { target, showToast } = useContext(ConversationContext);
  const { text, tags } = Parser.parseATags(message.message ?? '');
  const links = tags.filter(({ href }) => isOfService(message, target) || memberLink.test(href));
  return (
    <>
      {!!text && (
        <LongPressTextContainer text={text} showToast={showToast}>
          <HyperLinkTextContainer>
            <Text style={styles.text}>{Parser.escapeCharacters(text)}</Text>
          </HyperLinkTextContainer>
        </LongPressTextContainer>
      )}
      {links.map(({ tag, href, text: title }) => (
        <GreyButton key={tag} title={title} onPress={() => Utility.OpenURL(href)} />
      ))}
    </>
  );
}

interface GreyButtonProps {
  title: string;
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
