/*
 * Leads a tutor from the end of one paid month to the request for the next. Asking replaces this
 * page with the payment page. Declining opens the sheet of reasons, which comes back through one
 * of two callbacks: one leaves this page, the other opens the cancellation sheet. Once a
 * cancellation is reported, the page locks its buttons, shows a toast and leaves by itself.
 */
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { counterpartOf, getEscrowPlanRoundCount } from '@/rules/class';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

/**
 * Milliseconds, used both for the toast and for the wait before the page leaves, so that the
 * message can be read to its end. Change them together.
 */
const TOAST = 2000;

/** Near the end of a month its tutor is led to ask for the next. */
export default function RequestNextPlanEscrowPaymentPage() {
  const navigation = useAppNavigation();
  const { classItem } = useScreenParams<'RequestNextPlanEscrowPaymentPage'>();
  const { isTutor } = useLoginUser();
  const { height } = useScreenSize();
  const { toast, showToast } = usePageToast();
  const [isEnding, setEnding] = useState(false);
  // This return must stay below the hooks: React needs the same hooks in the same order on every
  // render, with or without a classItem.
  if (!classItem) return <MissingPage />;
  const { id: classId, lessonType } = classItem;
  const counterpart = counterpartOf(classItem, { isTutor });

  // Handed to the sheet of reasons as its onCancelEscrowPayment, so the cancellation sheet opens
  // after the tutor has said there that the lessons end.
  const end = () =>
    navigation.navigate('CancelEscrowPaymentBottomSheetModal', {
      classId: classId ?? 0,
      targetUser: counterpart,
      // isEnding disables both buttons for the 2000 ms in which the toast is up. Without it the
      // tutor could still open another screen, and the delayed goBack would then hit that one.
      onCancelEscrowPayment() {
        setEnding(true);
        showToast('안심결제 해지 신청이 완료되었습니다.', TOAST);
        setTimeout(navigation.goBack, TOAST);
      },
    });
  // A class without an id opens nothing. The test is against undefined, so an id of 0 would still
  // pass here.
  const decline = () =>
    classId !== undefined &&
    navigation.navigate('EscrowNotRequestBottomSheetModal', {
      classId,
      onCancelEscrowPayment: end,
      onDiscuss: navigation.goBack,
    });
  // replace takes this page off the stack, so going back from the payment page doesn't return to
  // the question. The flags follow lessonType: 'normal' gives true and false, 'demo_class' gives
  // false and true, and another type such as 'short_term' leaves both false.
  const request = () =>
    navigation.replace('EscrowPaymentInfoPage', {
      class_: classItem,
      isRequestPaymentNextPlan: lessonType === 'normal',
      isChangeToNormal: lessonType === 'demo_class',
    });

  // The month in the text is the round count plus one: a count of 2 asks for month 3. The top
  // padding grows with the screen, so a height of 800 gives 112.
  return (
    <PageView style={styles.page} toast={toast} toastPosition={styles.toast}>
      <ScrollView
        style={Layout.fit}
        contentContainerStyle={[styles.content, { paddingTop: height * 0.14 }]}
      >
        <SizedImage source={AppAssets.images.illustration._100.receipt} size={100} />
        <Text role="heading" aria-level={1} style={styles.text}>
          {`${counterpart?.nickname ?? ''} 학부모님과\n수업을 계속 진행할 예정이시라면\n${
            getEscrowPlanRoundCount(classItem) + 1
          }개월 차 수업료 결제를 요청해주세요`}
        </Text>
      </ScrollView>
      <Column style={styles.buttons}>
        <TextButton
          title="다음에"
          {...quiet}
          disabled={isEnding}
          textStyle={styles.buttonText}
          onPress={decline}
        />
        <TextButton
          title="결제 요청하기"
          disabled={isEnding}
          textStyle={styles.buttonText}
          onPress={request}
        />
      </Column>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  toast: { b: 150 },
  content: Style({ item: 'center', px: 16, pb: 24 }),
  text: Style({ t: 'h2-m', tx: 'center', mt: 8, tColor: Color.Grayscale_9 }),
  buttons: Style({ px: 15, pt: 12, pb: 34, g: 8 }),
  buttonText: Style({ t: 'h3-m' }),
};
