import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { askedItems } from '@/rules/payment';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { ScrollView, Text } from '@/ui/components/native';
import {
  EscrowPaymentAcceptBottomSheet,
  EscrowPaymentRejectBottomSheet,
} from '@/ui/components/sheets/confirmOpeners';
import { DotText } from '@/ui/components/text/DotText';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { type Id, sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { EscrowRequestPaymentItem } from './EscrowRequestPaymentItem';
import { type AnswerKind, chosenOf, totalOf } from '../shared/answer';

interface Props {
  transaction: EscrowTransaction;
  kind: AnswerKind;
  isTutor: boolean;
  onOpenChat: () => void;
  onPay: (ids: Id[], amount: number) => void;
  onRefuse: () => void;
}

const notes = [
  '협의한 수업 정보가 맞다면 수업료를 결제해주세요.',
  '결제하신 수업료는 토스페이먼츠(PG사)에 안전하게 보관했다가, 회차별 수업이 완료되면 선생님에게 정산됩니다.',
  '선택하지 않은 수업은 자동으로 결제 거절됩니다.',
];

function headingOf({ classes, class_, sessions = [], offer }: EscrowTransaction, isTutor: boolean) {
  const name = counterpartOf({ offer: offer ?? class_?.offer }, { isTutor })?.nickname ?? '';
  const who = `${name} 선생님이\n`;
  if (sessions.length === 0) {
    return `${who}${classes?.length || 1}건의 수업료 결제를 요청했어요`;
  }
  const subject = Parser.convertSubjectToString(class_?.subjects, { size: 1 });
  return `${who}${subject}에 대한\n${sessions.length}건의 보충수업료 결제를 요청했어요`;
}

/** What the parent pays of a request. */
export function PaymentChoice({ transaction, kind, isTutor, onOpenChat, onPay, onRefuse }: Props) {
  const navigation = useAppNavigation();
  const items = askedItems(transaction);
  const isNextPlan = kind === 'nextPlan';
  const [ids, setIds] = useState<Id[]>(() => (isNextPlan ? items.map(({ id }) => id) : []));
  const chosen = chosenOf(items, ids);
  const total = totalOf(chosen);
  const page = useRef<ScrollViewInstance>(null);
  const topOfItems = useRef(0);

  const toggle = (id: Id) =>
    setIds((held) => {
      const others = held.filter((one) => !sameId(one, id));
      return others.length < held.length ? others : [...held, id];
    });
  const pay = () =>
    onPay(
      chosen.map(({ id }) => id),
      total,
    );
  const decide = () => {
    if (items.length === 0) return;
    if (chosen.length === items.length) {
      EscrowPaymentAcceptBottomSheet(navigation, Parser.won(total), pay);
    } else {
      // On small screens the boxes to tick lie further down.
      page.current?.scrollTo({ y: topOfItems.current });
      const refusesAll = chosen.length === 0;
      EscrowPaymentRejectBottomSheet(navigation, refusesAll ? onRefuse : pay, refusesAll);
    }
  };

  return (
    <>
      <ScrollView ref={page} style={Layout.fit} contentContainerStyle={styles.content}>
        <SizedImage source={AppAssets.images.illustration._100.receipt} size={100} />
        <Text role="heading" aria-level={1} style={styles.title}>
          {headingOf(transaction, isTutor)}
        </Text>
        <Box>
          {notes.map((note) => (
            <DotText key={note}>{note}</DotText>
          ))}
        </Box>
        <TextButton title="선생님과의 채팅내역 보기" {...outline} onPress={onOpenChat} />
        <Column
          style={styles.cards}
          onLayout={({ nativeEvent }) => (topOfItems.current = nativeEvent.layout.y)}
        >
          {items.map((item) => (
            <EscrowRequestPaymentItem
              key={item.id}
              item={item}
              isChosen={chosen.includes(item)}
              isNextPlanPayment={isNextPlan}
              onPress={() => toggle(item.id)}
            />
          ))}
        </Column>
      </ScrollView>
      <Column style={styles.bar}>
        <LabeledValueText label="결제할 총 수업료" childrenStyle={styles.amount}>
          {Parser.won(total)}
        </LabeledValueText>
        <TextButton title="선택한 수업 결제" disabled={items.length === 0} onPress={decide} />
      </Column>
    </>
  );
}

const styles = {
  content: Style({ px: 16, pt: 8, pb: 32, g: 24 }),
  title: Style({ t: 'h1-b', mt: -8, tColor: Color.Grayscale_9 }),
  cards: Style({ g: 16 }),
  bar: Style({ px: 16, pt: 12, pb: 16, g: 12, bt: 1, bColor: Color.Grayscale_2 }),
  amount: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz_D1 }),
};
