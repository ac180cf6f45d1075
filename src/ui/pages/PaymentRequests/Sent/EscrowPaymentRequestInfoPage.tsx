/*
 * Shows a tutor one payment request made to a parent, as a list with a heading for its stage, a
 * row for each asked item and a footer of possible changes and benefits. The page parameters name
 * the request, `usePaymentRequestInfo` fetches it, and `sentLessons` turns it into the rows that
 * list and footer share. When a form in the footer reports a changed request, `showNewer` keeps it
 * in state. From then on its ids replace those of the parameters, so the fetch, the store lookup
 * and the chat room updates follow the new request.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useRoomNews } from '@/contexts/LiveChat';
import { useCheckedParams } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { type PaymentStage, paymentStageOf } from '@/rules/payment';
import { transactions, useRecord } from '@/state/records';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { type SentLessons, sentLessons } from './sentRequest';
import { GoneRequest } from '../shared/GoneRequest';
import { usePaymentRequestInfo } from '../shared/usePaymentRequestInfo';
import { SentBenefits } from './SentBenefits';
import { SentLessonsItem } from './SentLessonsItem';
import { SentSteps } from './SentSteps';

/**
 * Like the other message lists here, a title followed by a text; `Heading` takes them apart by
 * position, so the order matters.
 */
const waiting = [
  '학부모님의\n수업료 결제를 기다리고 있어요',
  '학부모님이 요청 내용을 확인하고\n수업료를 결제하면 수업을 시작해주세요.',
];
const scheduled = [
  '학부모님에게 보낼\n수업료 결제 요청을 저장했어요',
  '학부모님에게는 다음 회차의 첫 수업일이\n시작되기 7일 전에 결제 요청 메시지를 전송할게요.',
];
/**
 * Partial on purpose of the lookup in `Heading`: a stage without an entry falls through to the
 * waiting or scheduled message.
 */
const answers: Partial<Record<PaymentStage, string[]>> = {
  paid: ['학부모님이\n수업료를 결제했어요', '이제 수업을 시작해주세요.'],
  refused: [
    '학부모님이\n수업료 결제 요청을 거절했어요',
    '학부모님과 협의된 수업 내용이 맞는지 확인해주세요.',
  ],
};

function Heading({ request }: { request: EscrowTransaction }) {
  const told = answers[paymentStageOf(request)];
  // The stage wins over the state. Without an answer for the stage, `scheduled` picks its own
  // message and any other state, even a missing one, gets the waiting message.
  const [title, text] = told ?? (request.state === 'scheduled' ? scheduled : waiting);
  return (
    <Column style={styles.heading}>
      <SizedImage source={AppAssets.images.illustration.checking_deposit} size={100} />
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </Column>
  );
}

const keyOf = ({ id }: SentLessons) => String(id);

/** What a tutor has asked a parent to pay for. */
export default function EscrowPaymentRequestInfoPage() {
  const { handleModifyPaymentRequest, ...given } = useCheckedParams<'EscrowPaymentRequestInfoPage'>(
    'classId',
    'offerId',
    'transactionId',
  );
  const { toast, showToast } = usePageToast();
  // The one that has taken the place of the request that the page was opened for.
  const [newer, setNewer] = useState<EscrowTransaction>();
  // The three ids switch together. Keeping an old `transactionId` beside the new class would go on
  // naming the replaced request.
  const ids = newer
    ? { classId: newer.class_?.id, offerId: newer.offer?.id, transactionId: newer.id }
    : given;
  const { transaction, isNamed, missing, refusal, refetch } = usePaymentRequestInfo(ids, showToast);
  const known = useRecord(transactions, ids.transactionId);
  // The fetched request comes first, then the one a form handed over, then the stored copy, so
  // something can be shown before the fetch ends. The empty object lets the code below run when
  // there is none.
  const request = transaction ?? newer ?? known ?? {};
  const stage = paymentStageOf(request);
  // Stays above the early returns, because React needs the same hooks in the same order on each
  // render.
  useRoomNews(request.offer?.chatRoomId, refetch);

  if (!isNamed) return <MissingPage />;
  if (refusal) return <GoneRequest reason={refusal} />;

  const lessons = sentLessons(request);
  // A failed load takes over the page only when there are no rows; lessons from a stored or handed
  // over request stay visible.
  if (!lessons.length && missing) {
    return (
      <PageView toast={toast}>
        <NotLoaded {...missing} title="결제 요청을 불러오지 못했어요" />
      </PageView>
    );
  }
  // Passed to the steps as `onChanged`. It informs the opener, if that gave a handler, and then
  // moves this page to the new request.
  const showNewer = (changed: EscrowTransaction) => {
    handleModifyPaymentRequest?.(changed);
    setNewer(changed);
  };
  return (
    <PageView style={Layout.noPadding} toast={toast} toastPosition={{ b: 60 }}>
      <List
        data={lessons}
        maintainVisibleContentPosition={{ disabled: true }}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <SentLessonsItem lessons={item} number={lessons.length > 1 ? index + 1 : undefined} />
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={<Heading request={request} />}
        ListFooterComponent={
          <>
            {lessons.length > 0 && stage !== 'paid' && (
              <SentSteps request={request} showToast={showToast} onChanged={showNewer} />
            )}
            <SentBenefits lessons={lessons} matching={request.offer?.matching} />
          </>
        }
      />
    </PageView>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = {
  heading: Style({ item: 'center', px: 16, pt: 8, pb: 24, g: 8, bb: 8, bColor: Color.Grayscale_1 }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 8, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
  separator: Style({ h: 1, mx: 16, bgColor: Color.Grayscale_2 }),
};
