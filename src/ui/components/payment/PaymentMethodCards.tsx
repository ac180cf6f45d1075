import type { LessonPaymentMethod } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';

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
import { SelectorContainer } from '../selectors/SelectorContainer';
import { SelectorStyles } from '../selectors/SelectorStyles';

interface Props {
  chosen?: LessonPaymentMethod;
  onChosen: (method: LessonPaymentMethod) => void;
}

const styles = {
  desc: Style({ t: 'b2-r', tColor: Color.Grayscale_6, shrink: 1 }),
  direct: { marginTop: 8 },
  steps: Style({ g: 8, mt: 12 }),
  step: { gap: 8, alignItems: 'flex-start' },
  band: Style({ layout: ['center'], g: 6, py: 8, bgColor: Color.VelmosBlue_L3 }),
  bandText: Style({ t: 'c1-m', tColor: Color.VelmosBlue }),
} as const;

const steps = [
  '수업료를 결제하시면 토스페이먼츠(PG사)에 안전하게 보관돼요.',
  '이후 회차별 수업이 완료된 경우에만 수업료가 선생님에게 정산돼요.',
];

const SafePayment = () => (
  <Column style={styles.steps}>
    <Divider width="100%" color={Color.Grayscale_2} />
    {steps.map((text, index) => (
      <Row key={text} style={styles.step}>
        <NumberBadge number={index + 1} />
        <Text style={styles.desc}>{text}</Text>
      </Row>
    ))}
  </Column>
);

const OnlyGangnam = () => (
  <Row style={styles.band}>
    <VectorIcon name="alert-circle-outline" size={16} color={Color.VelmosBlue} />
    <Text style={styles.bandText}>현재 강남구 학부모님만 이용가능</Text>
  </Row>
);

type Method = RadioButtonItemWithDescProps & SelectorItem<LessonPaymentMethod>;

const methods: Method[] = [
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
    titleIcon: <VectorIcon name="shield-checkmark" size={20} color={Color.VelmosBlue} />,
    desc: <SafePayment />,
    bottomDesc: <OnlyGangnam />,
  },
];

/** The two ways to pay for lessons, explained. */
export const PaymentMethodCards = ({ chosen, onChosen }: Props) => (
  <SelectorContainer
    items={methods.map((method) => ({
      ...method,
      selected: method.code === chosen,
      backgroundColor: method.code === chosen ? Color.ZuzodiRizuz_L3 : Color.White,
    }))}
    itemRole="radio"
    itemProvider={RadioButtonItemWithDesc}
    itemWrapperStyle={SelectorStyles.roundedItem}
    onItemSelected={({ code }) => code && onChosen(code)}
  />
);
