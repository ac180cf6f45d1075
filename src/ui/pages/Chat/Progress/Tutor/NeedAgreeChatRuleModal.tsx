/*
 * Opens a dialog with the rules that fit the way of payment and a warning about breaking them. It
 * is called like a function and never rendered as a component, so it can use no hooks and needs
 * `navigation` handed in. Agreeing waits for `onPressAgree` and closes the dialog whether that
 * succeeds or fails; declining closes it and records nothing.
 */
import type { ReactNode } from 'react';

import type { AppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { Parser } from '@/utils/Parser';

interface Options {
  navigation: AppNavigation;
  /** Ends with the server's answer; the dialog stays until then. */
  onPressAgree: () => Promise<void>;
  /**
   * True shows `safeRules`, false `directRules`; the warning beneath is the same for both.
   */
  isEscrowPaymentOffer: boolean;
}

/**
 * Both helpers set only a colour, because text nested in text takes size and font from the text
 * around it.
 */
const Strong = ({ children }: { children: string }) => (
  <Text style={styles.strong}>{children}</Text>
);
const Bad = ({ children }: { children: string }) => <Text style={styles.bad}>{children}</Text>;

/**
 * `map` also hands over the index and the array, and calls `unbroken` detached from `Parser`. A
 * second parameter or a use of `this` there would change these lines.
 */
const safeRules: ReactNode[] = [
  '과외가 성사되면, 채팅창 상단의 수업료 결제 요청하기를 눌러 학부모님에게 수업료 결제를 요청해주세요.',
  '첫 수업일 전까지 수업료 결제를 요청해주세요.',
  '첫 달 수업료는 매 회차별 수업료에서 벨모과외 이용요금이 제외된 후 정산돼요.',
].map(Parser.unbroken);
/**
 * Rules with emphasis are cut into pieces because `unbroken` is given plain strings. The blanks at
 * the ends of the pieces are the only spaces between them and the emphasised words. The lists
 * never change, so the index can serve as key.
 */
const directRules: ReactNode[] = [
  <>
    {Parser.unbroken('과외가 성사되면, 채팅창 상단의 상담 상태를 ')}
    <Strong>{Parser.unbroken('과외 성사')}</Strong>
    {Parser.unbroken('로 변경하여 첫 수업일을 입력해주세요.')}
  </>,
  <>
    {Parser.unbroken('수업료를 받으시면 ')}
    <Strong>{Parser.unbroken('첫 수업일 전까지 이용요금을 납부')}</Strong>
    {Parser.unbroken('해주세요.')}
  </>,
  Parser.unbroken(
    '첫 수업일로부터 7일이 지나기 전에 이용요금을 납부해야 규칙 위반으로 처리되지 않아요.',
  ),
];

/** The rules to which a tutor agrees before the first word in a room. */
export const NeedAgreeChatRuleModal = ({
  navigation,
  onPressAgree,
  isEscrowPaymentOffer,
}: Options) =>
  ShowDialog(navigation, {
    body: (
      <>
        <Text role="heading" aria-level={1} style={styles.title}>
          {'채팅을 시작하기 전에 아래의\n벨모과외 이용규칙에 동의해주세요'}
        </Text>
        <Box style={styles.box}>
          {(isEscrowPaymentOffer ? safeRules : directRules).map((rule, index) => (
            <DotText key={index}>{rule}</DotText>
          ))}
        </Box>
        <Text style={styles.penalty}>
          위 벨모과외 이용규칙 위반 시 <Bad>서비스 사용이 영구히 제한</Bad>되며, 내야 할{' '}
          <Bad>이용요금의 3배액을 추가로 배상</Bad>하시게 됩니다.
        </Text>
      </>
    ),
    buttons: [
      { ...quiet, title: '미동의', flex: 0.4, onPress: (close) => close() },
      { title: '동의', onPress: (close) => onPressAgree().finally(close) },
    ],
  });

const styles = {
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_8 }),
  box: Style({ my: 20 }),
  strong: { color: Color.Grayscale_8 },
  bad: { color: Color.ZidudiVov },
  penalty: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
