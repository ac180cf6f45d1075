/*
 * Draws the two ways of paying as a group of radio cards. `methodsWith` builds the cards'
 * contents, with the numbered steps of safe payment in the escrow card, and `PaymentMethodCards`
 * adds the selection and the press. The choice itself lives with the caller: a press goes out
 * through `onChosen`, and the card is marked only when `chosen` comes back changed.
 */
import { View } from 'react-native';

import type { LessonPaymentMethod } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';

import { PressArea } from '../buttons/PressArea';
import { VectorIcon } from '../icons/VectorIcon';
import { Divider } from '../labels/Divider';
import { NumberBadge } from '../labels/NumberBadge';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';
import {
  RadioButtonItemWithDesc,
  type RadioButtonItemWithDescProps,
} from '../selectors/RadioButtonItem';
import { SelectorStyles } from '../selectors/SelectorStyles';

interface Props {
  /**
   * While it is missing, neither card is marked.
   */
  chosen?: LessonPaymentMethod;
  onChosen: (method: LessonPaymentMethod) => void;
  /** Adds a button that explains safe payment. */
  onMorePress?: () => void;
}

/**
 * `card` clips its content, so a band stretched to the full width can't draw past the card's edge.
 */
const styles = {
  card: [SelectorStyles.roundedItem, { overflow: 'hidden' }],
  chosen: { borderColor: Color.ZuzodiRizuz },
  desc: Style({ t: 'b2-r', tColor: Color.Grayscale_6, shrink: 1 }),
  direct: { marginTop: 8 },
  shield: { marginLeft: 4 },
  steps: Style({ g: 8, mt: 12 }),
  step: { gap: 8, alignItems: 'flex-start' },
  more: Style({ self: 'start', g: 2, px: 10, py: 6, r: 6, bgColor: Color.Grayscale_2 }),
  moreText: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  band: Style({ layout: ['center'], g: 6, py: 8, self: 'stretch', bgColor: Color.VelmosBlue_L3 }),
  bandText: Style({ t: 'c1-m', tColor: Color.VelmosBlue }),
} as const;

/**
 * The order gives the badges their numbers, from 1 on, and each text is also its row's key, so no
 * two may be alike.
 */
const steps = [
  '수업료를 결제하시면 토스페이먼츠(PG사)에 안전하게 보관돼요.',
  '이후 회차별 수업이 완료된 경우에만 수업료가 선생님에게 정산돼요.',
];

/**
 * The button for more shows only when there is something to call, and the callback gets no press
 * event.
 */
const SafePayment = ({ onMorePress }: Pick<Props, 'onMorePress'>) => (
  <Column style={styles.steps}>
    <Divider width="100%" color={Color.Grayscale_2} />
    {steps.map((text, index) => (
      <Row key={text} style={styles.step}>
        <NumberBadge number={index + 1} />
        <Text style={styles.desc}>{text}</Text>
      </Row>
    ))}
    {onMorePress && (
      <Row role="button" style={styles.more} onPress={() => onMorePress()}>
        <Text style={styles.moreText}>안심결제 자세히 알아보기</Text>
        <VectorIcon name="chevron-forward" size={12} color={Color.Grayscale_7} />
      </Row>
    )}
  </Column>
);

const OnlyGangnam = () => (
  <Row style={styles.band}>
    <VectorIcon name="alert-circle-outline" size={16} color={Color.VelmosBlue} />
    <Text style={styles.bandText}>현재 강남구 학부모님만 이용가능</Text>
  </Row>
);

type Method = RadioButtonItemWithDescProps & SelectorItem<LessonPaymentMethod>;

/**
 * The order here is the order on the screen. It is a function because the escrow card carries
 * `onMorePress` inside its description; the direct card has no use for it.
 */
const methodsWith = (onMorePress?: () => void): Method[] => [
  {
    code: 'direct',
    name: '선생님에게 수업료 직접결제',
    desc: (
      <Text style={[styles.desc, styles.direct]}>
        회원님께서 선생님께 직접 수업료를 결제하는 방식이에요.
      </Text>
    ),
  },
  {
    code: 'escrow',
    name: '벨모과외로 안심결제',
    titleIcon: (
      <View style={styles.shield}>
        <VectorIcon name="shield-checkmark" size={20} color={Color.VelmosBlue} />
      </View>
    ),
    desc: <SafePayment onMorePress={onMorePress} />,
    bottomDesc: <OnlyGangnam />,
  },
];

/** The two ways to pay for lessons, explained. */
export const PaymentMethodCards = ({ chosen, onChosen, onMorePress }: Props) => (
  <View role="radiogroup">
    {methodsWith(onMorePress).map(({ code, ...method }) => {
      const isChosen = code === chosen;
      // A method without a `code` would report nothing. There is no check against `chosen`, so
      // pressing the marked card calls `onChosen` again with the same method.
      const choose = () => code && onChosen(code);
      // The area and the radio item share `choose`, so the card answers alike wherever it is
      // pressed.
      return (
        <PressArea key={code} onPress={choose}>
          <RadioButtonItemWithDesc
            {...method}
            selected={isChosen}
            backgroundColor={isChosen ? Color.ZuzodiRizuz_L3 : Color.White}
            itemStyle={[styles.card, isChosen && styles.chosen]}
            onPress={choose}
          />
        </PressArea>
      );
    })}
  </View>
);
