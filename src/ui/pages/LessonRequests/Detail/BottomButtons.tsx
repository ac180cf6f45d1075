/*
 * Draws the row of buttons at the bottom of a request. The choice is made beforehand and arrives
 * as `bar`; this code maps it to titles, looks and the callbacks from the parent.
 */
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton, type TextButtonProps } from '@/ui/components/buttons/TextButton';
import { lightGreen, quiet } from '@/ui/components/buttons/looks';

import type { BottomBar } from './bottomBar';

interface Props {
  bar: BottomBar;
  onReopen: () => void;
  onLift: () => void;
  onShowOffers: () => void;
  onOffer: () => void;
  onOfferAgain: () => void;
  onShowConversation: () => void;
}

/**
 * The `Record` over `BottomBar` makes the compiler demand an entry for each state, so a new one
 * cannot be forgotten here. 'read' and 'sent' only inform: they are disabled and have no handler.
 */
const buttonsOf = (props: Props): Record<BottomBar, TextButtonProps[]> => ({
  reopen: [{ title: '과외 모집공고 재오픈', ...quiet, onPress: props.onReopen }],
  manage: [
    { title: '끌어올리기', ...lightGreen, onPress: props.onLift },
    { title: '받은 제안 확인', onPress: props.onShowOffers },
  ],
  offer: [{ title: '과외 제안하기', onPress: props.onOffer }],
  none: [],
  conversation: [{ title: '대화내역 보기', ...quiet, onPress: props.onShowConversation }],
  offerAgain: [{ title: '다시 과외 제안하기', onPress: props.onOfferAgain }],
  read: [{ title: '내 제안 읽음', disabled: true }],
  sent: [{ title: '과외 제안 완료', disabled: true }],
});

export function BottomButtons(props: Props) {
  const buttons = buttonsOf(props)[props.bar];
  // The state 'none' has an empty list; returning null avoids an empty white bar with padding.
  if (!buttons.length) return null;
  // Titles serve as keys and must differ within one state. `style` follows the spread, so it wins
  // over a style the button's look may bring.
  return (
    <ButtonRow style={bar}>
      {buttons.map((button) => (
        <TextButton key={button.title} {...button} style={Layout.fit} />
      ))}
    </ButtonRow>
  );
}

const bar = Style({ g: 8, px: 16, py: 12, bgColor: Color.White });
