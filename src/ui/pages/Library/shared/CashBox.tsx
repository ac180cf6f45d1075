/*
 * Shows the member's cash with a way to its details, a way to charge it, and a link to reload it.
 * Both ways share one handler builder, which tells the holder after navigating.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { Color, Style } from '@/theme';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { ReloadLink } from '@/ui/components/loaders/ReloadLink';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/** What the member has to spend. */
export function CashBox({ onLeave }: { onLeave?: () => void }) {
  const navigation = useAppNavigation();
  // An unknown amount leaves just the label, while a cash of 0 is still written out, because the
  // test is against undefined.
  const { myCash, missing } = useMyLearningContentCash();
  // Returns the press handler instead of navigating at once, so it can be called while rendering.
  // `onLeave` comes after the navigation, which lets a holder such as `CategorySelectorView` close
  // itself then.
  const go = (page: 'LearningContentMyCashPage' | 'LearningContentChargeCashPage') => () => {
    navigation.navigate(page);
    onLeave?.();
  };
  return (
    <Row style={styles.box}>
      <Row style={styles.cash} onPress={go('LearningContentMyCashPage')}>
        <VectorIcon name="won" size={20} color={Color.ZuzodiRizuz_D1} />
        <Text style={styles.label}>내 캐시</Text>
        {myCash !== undefined && (
          <Text style={styles.amount}>{Parser.numberWithCommas(myCash)}</Text>
        )}
      </Row>
      <ReloadLink {...missing} />
      <UnderlineTextButton title="충전하기" onPress={go('LearningContentChargeCashPage')} />
    </Row>
  );
}

const styles = {
  box: Style({ flex: 'between', px: 16, py: 12, r: 8, bgColor: Color.Grayscale_1 }),
  cash: Style({ g: 6 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  amount: Style({ t: 'h3-b', tColor: Color.ZuzodiRizuz_D1 }),
};
