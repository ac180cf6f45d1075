/*
 * Shows the two questions that come before a coupon is issued or used. Neither touches the coupon:
 * the confirm button runs the caller's callback and hands it close, so the caller decides when the
 * dialog goes. The pieces of the longer text are string literals where a space or line break at
 * their edge must survive, since JSX drops those at line ends.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { green } from '@/ui/components/buttons/looks';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';

/** Runs on the press, and closes the question once it is settled. */
type Answer = (close: () => void) => Promise<void>;

/**
 * The dialog stays up while the code is fetched, as useCoupons calls close only after that.
 */
export const askToIssue = (navigation: AppNavigation, onPress: Answer) =>
  ShowDialog(navigation, {
    title: '쿠폰을 발급할까요?',
    body: (
      <Column style={styles.rules}>
        <DotText>이 쿠폰은 1인 1회만 발급 가능해요.</DotText>
        <DotText>쿠폰은 양도 및 판매가 불가능해요.</DotText>
        <DotText>쿠폰 사용처 및 사용방법은 자세히보기 버튼을 눌러 확인해주세요.</DotText>
      </Column>
    ),
    buttons: [closeButton('취소'), { title: '발급받기', ...green, flex: 3, onPress }],
    page: navigation.key,
  });

/** To be answered by whoever takes the money. */
export const askToUse = (navigation: AppNavigation, onPress: Answer) =>
  ShowDialog(navigation, {
    title: '쿠폰을 사용하려면, 결제를 담당하시는 분에게 이 팝업을 보여주세요',
    body: (
      <Text style={styles.text}>
        {'쿠폰사용 버튼을 누를 경우 쿠폰이 사용처리 돼요.\n이 쿠폰은 '}
        <Text style={styles.strong}>1인 1회</Text>
        {'만 사용할 수 있으니, '}
        <Text style={styles.strong}>반드시 결제 전 담당자가 쿠폰사용을 처리</Text>
        하는 경우에만 버튼을 눌러주세요.
      </Text>
    ),
    buttons: [closeButton('취소'), { title: '쿠폰사용', ...green, onPress }],
    page: navigation.key,
  });

/**
 * strong sets nothing but the colour, because a nested Text takes its size and font from the Text
 * around it.
 */
const styles = {
  rules: Style({ mt: 12, p: 12, g: 4, r: Radius.md, bgColor: Color.Grayscale_1 }),
  text: Style({ t: 'b2-r', mt: 12, tColor: Color.Grayscale_6 }),
  strong: { color: Color.ZuzodiRizuz_D1 },
};
