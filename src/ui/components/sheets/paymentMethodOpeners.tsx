/*
 * Asks tutors about safe payment: whether to allow it, to stop allowing it, or to accept it for
 * one offer. The openers are plain functions that hand words and a `body` to
 * `OpenConfirmBottomSheet`, and the decision comes back through the caller's callback. Two of the
 * bodies also lead to the page that explains safe payment, through the handler that `useExplainer`
 * makes.
 */
import { Platform } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { green } from '../buttons/looks';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { GreyNote, SheetText } from './confirmBodies';
import { OpenConfirmBottomSheet } from './openers';

const { illustration } = AppAssets.images;

/** Opens the page that explains safe payment. */
function useExplainer() {
  // The links are drawn within the sheet, so on iOS `goBack` closes that sheet first and
  // `navigate` then opens the page. In the reverse order `goBack` would take away the page just
  // opened.
  const navigation = useAppNavigation();
  return () => {
    // An iOS page would open beneath the sheet.
    if (Platform.OS === 'ios') navigation.goBack();
    navigation.navigate('EscrowPaymentDetailPage', {});
  };
}

/**
 * A component of its own because `useExplainer` is a hook: the openers run from event handlers,
 * where hooks may not be called. `useExplainer()` in `onPress` runs during render, and what it
 * returns is the handler.
 */
function ExplainerLink() {
  return (
    <Text role="link" style={styles.link} onPress={useExplainer()}>
      안심결제 자세히 알아보기
    </Text>
  );
}

function ExplainerButton() {
  return (
    <Row role="link" style={styles.button} onPress={useExplainer()}>
      <Text style={styles.buttonText}>안심결제 자세히 알아보기</Text>
      <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_8} />
    </Row>
  );
}

export function OpenAgreeEscrowPaymentMethodBottomSheet(
  navigation: AppNavigation,
  onConfirm: () => void,
) {
  OpenConfirmBottomSheet(navigation, {
    icon: illustration._100.safe_payment,
    title: '더 많은 과외가 성사될 수 있는\n[안심결제도 가능]으로 상태를 변경할까요?',
    body: (
      <>
        <SheetText style={{ marginTop: 16 }}>
          {
            '상태 변경 시 안심결제를 희망하는 학부모님과도 상담할 수 있어 더 많은 과외가 성사될 수 있어요.\n언제든지 상태를 변경하여 새로운 과외는 직접 결제받는 방식으로 진행하실 수 있어요.'
          }
        </SheetText>
        <GreyNote style={{ marginTop: 16 }}>
          {
            '안심결제 이용 시 카카오 알림톡으로 정산, 수업료 결제 안내를 드리고 있어요.\n가능 상태로 변경하실 경우, 카카오 알림톡을 받게 돼요. (수신설정: 벨모과외 안심결제 채널 > 채널차단)'
          }
        </GreyNote>
        <ExplainerLink />
      </>
    ),
    buttonProps: { title: '가능 상태로 변경', ...green },
    onConfirm,
  });
}

export function OpenDisAgreeEscrowPaymentMethodBottomSheet(
  navigation: AppNavigation,
  onConfirm: () => void,
) {
  // `cancelButtonProps` sets a style and no title, so this opener leaves the words of the cancel
  // button to the sheet.
  OpenConfirmBottomSheet(navigation, {
    title: '더 많은 과외가 성사될 수 있는\n안심결제 가능 상태를 [불가] 상태로 변경할까요?',
    description:
      '현재 진행중인 안심결제 수업은 종료되지 않고, 계속 [안심결제] 결제방식으로 수업이 진행됩니다.',
    cancelButtonProps: { style: Layout.fit },
    buttonProps: { title: '불가 상태로 변경', ...green },
    onConfirm,
  });
}

/** `onResult` is told whether this user always agrees from now on. */
export function OpenChangePaymentMethodAndSendOfferBottomSheet(
  navigation: AppNavigation,
  onResult: (isAlways: boolean) => void,
  onCancel?: () => void,
  userId?: string,
) {
  OpenConfirmBottomSheet(navigation, {
    icon: illustration._100.safe_payment,
    title: '안심결제에 동의한 선생님만\n이 공고에 과외를 제안할 수 있어요!',
    description:
      '안심결제를 지원하는 선생님을 찾는 공고에요.\n안심결제에 동의하고 과외를 제안하시겠어요?',
    body: <ExplainerButton />,
    checkBoxText: '안심결제에 항상 동의하고 이 팝업 다시 보지 않기',
    cancelButtonTitle: '다음에',
    buttonProps: { title: '동의하고 과외 제안하기', ...green },
    // The check box counts only for a known user: with the id "me" a ticked box gives true,
    // without an id it gives false although the box is shown. `Boolean` keeps a missing id from
    // reaching `onResult` as undefined. Cancelling calls `onCancel` instead, and `onResult` stays
    // silent.
    onConfirm: (isChecked) => onResult(Boolean(userId) && isChecked),
    onCancel,
  });
}

const styles = {
  link: Style({ t: 'b1-r', tx: 'center', mt: 40, tColor: Color.ZuzodiRizuz_D1 }),
  button: Style({ mt: 16, px: 16, py: 13, g: 4, b: 1, r: Radius.md, bgColor: Color.White }),
  buttonText: Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8 }),
};
