/*
 * Asks how urgently a tutor is wanted, with one radio row and label for each state. A choice is
 * stored and leads to the next step, except not_needed, which ends the wizard early through
 * complete. With addOtherAccount the wording changes and not_needed isn't offered, which leaves
 * two of the three rows and no early end.
 */
import type { RequestRequirementState } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';
import { Label, type LabelProps } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

/**
 * data holds the props that StateRow spreads into the Label at the end of the row.
 */
type State = SelectorItem<RequestRequirementState, LabelProps>;

const states: State[] = [
  {
    code: 'needed',
    name: '네, 빠른 매칭을 원해요',
    data: { title: '과외급함', color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov },
  },
  {
    code: 'thinking',
    name: '네, 과외를 생각중이에요',
    data: { title: '생각중', color: Color.VelmosBlue_L3, fontColor: Color.VelmosBlue },
  },
  { code: 'not_needed', name: '과외를 구하지 않아요', data: { title: '생각없음' } },
];

const StateRow = ({ name, selected, data }: State) => (
  <Row style={[styles.row, selected && { borderColor: Color.ZuzodiRizuz }]}>
    <RadioButton selected={selected} />
    <Text style={styles.name}>{name}</Text>
    <Label {...data} />
  </Row>
);

/**
 * addOtherAccount arrives through the props of this step's item in stepsOf, beside what StepProps
 * declares.
 */
interface Props extends StepProps {
  addOtherAccount?: boolean;
}

export function SelectLessonRequirementStateStepView({ goNext, complete, addOtherAccount }: Props) {
  const [data, change] = useSignupData();
  // For not_needed the new state is merged into the data by hand, because data is the snapshot of
  // this render and wouldn't show a change made just before. A lesson request is still sent with
  // the account, with the answers of the skipped steps unset unless given earlier; useSignup then
  // opens the main page instead of the completion page.
  const choose = ({ code }: State) => {
    // Who looks for nobody needs no further questions.
    if (code === 'not_needed') return complete({ ...data, requirementState: code });
    change({ requirementState: code });
    goNext();
  };
  return (
    <StepPage
      title={addOtherAccount ? '과외 선생님이 급하게 필요하신가요?' : '과외 선생님을 찾고계신가요?'}
      subTitle={
        addOtherAccount
          ? '과외급함을 선택할 경우 선생님이 먼저 과외를\n제안할 확률이 높아져요.'
          : undefined
      }
    >
      <SelectorContainer
        items={states
          .filter(({ code }) => !addOtherAccount || code !== 'not_needed')
          .map((item) => ({ ...item, selected: item.code === data.requirementState }))}
        itemRole="radio"
        itemProvider={StateRow}
        itemContainerStyle={styles.list}
        onItemSelected={choose}
      />
    </StepPage>
  );
}

const styles = {
  list: Style({ g: 10, mt: 24 }),
  row: Style({ g: 10, h: 56, px: 16, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  name: Style({ t: 'h3-r', layout: ['fit'], tColor: Color.Grayscale_8 }),
};
