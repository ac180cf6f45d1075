/*
 * Sets the price of the ticked files beside the member's cash and shows whether it is enough.
 * useMyLearningContentCash supplies the balance as well as the verdict, so the badge and the
 * colour of the balance follow one answer. While the balance is unknown, a reload link takes its
 * place and the badge is left out.
 */
import { useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { ReloadLink } from '@/ui/components/loaders/ReloadLink';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

interface Props {
  /** Nothing is ticked. */
  isEmpty: boolean;
  /**
   * Can be 0 although files are ticked, when none of them has a price, which is why isEmpty is
   * passed separately.
   */
  sum: number;
}

const short = { icon: 'alert-circle', text: '캐시 부족', color: Color.VelmosOrange } as const;
const enough = { icon: 'checkmark-circle', text: '구매 가능', color: Color.ZuzodiRizuz } as const;

/** What the ticked files cost, beside what the member has. */
export function CartSum({ isEmpty, sum }: Props) {
  const { myCash, missing, isShortOf } = useMyLearningContentCash();
  // One choice yields icon, text and colour together, so they cannot contradict each other. With
  // nothing ticked the badge is hidden and the balance turns grey, whatever was chosen here.
  const { icon, text, color } = isShortOf(sum) ? short : enough;
  return (
    <Row style={styles.box}>
      {!isEmpty && myCash !== undefined && (
        <Row style={styles.state}>
          <VectorIcon name={icon} size={18} color={color} />
          <Text style={[styles.stateText, { color }]}>{text}</Text>
        </Row>
      )}
      <Column style={styles.sums}>
        <LabeledValueText label="내 캐시">
          {myCash === undefined ? (
            <ReloadLink {...missing} />
          ) : (
            <Text style={[styles.amount, { color: isEmpty ? Color.Grayscale_8 : color }]}>
              {Parser.numberWithCommas(myCash)}
            </Text>
          )}
        </LabeledValueText>
        <Divider width="100%" />
        <LabeledValueText label="결제 캐시">
          <Text style={styles.amount}>{Parser.numberWithCommas(sum)}</Text>
        </LabeledValueText>
      </Column>
    </Row>
  );
}

const styles = {
  box: Style({ flex: 'end', g: 16, m: 16, p: 16, r: 8, bgColor: Color.Grayscale_1 }),
  state: Style({ g: 4, layout: ['grow', 'row'] }),
  stateText: Style({ t: 'b1-m' }),
  sums: Style({ w: 170, shrink: 1, g: 8 }),
  amount: Style({ t: 'b1-b' }),
};
