/*
 * Shows up to two outlined buttons in a row, one for a review and one for a reputation, depending
 * on which of the optional props are given. Both come from one helper that closes the menu before
 * it runs the handler.
 */
import { Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';

import type { ChatRoomSettingProps } from './ChatRoomSettingModal';

type Props = Pick<ChatRoomSettingProps, 'close' | 'review' | 'onReputationPress'>;

export function MenuReviews({ close, review, onReputationPress }: Props) {
  // With neither prop the whole row is left out, not drawn empty.
  if (!review && !onReputationPress) return null;
  const button = (title: string, onPress: () => void) => (
    <TextButton
      title={title}
      {...outline}
      style={styles.button}
      onPress={() => {
        close();
        onPress();
      }}
    />
  );
  return (
    <Row style={styles.row}>
      {review && button(review.title, review.press)}
      {onReputationPress && button('평판 남기기', onReputationPress)}
    </Row>
  );
}

const styles = {
  row: Style({ g: 8 }),
  button: Style({ layout: ['fit'] }),
};
