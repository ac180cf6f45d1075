/*
 * Asks which ways of holding lessons the member wants, for tutors and for tutees and parents
 * alike. The answer lives in the shared signup data, not in this step: the checkboxes are drawn
 * from it, and each change writes the whole new selection back. Going on is possible once at least
 * one method is chosen.
 */
import type { SelectorItem } from '@/records/selection';
import type { LessonMethodCode } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from './StepPage';
import { useSignupData } from './useSignupData';

/**
 * Each item needs a code, because the step reads `code!` without a check. The codes are what is
 * stored; the names are only shown.
 */
const methods: SelectorItem<LessonMethodCode>[] = [
  { code: 'offline', name: '대면과외' },
  { code: 'online', name: '화상과외' },
];

const Method = ({ name, selected }: SelectorItem) => (
  <Row style={[styles.method, selected && { borderColor: Color.ZuzodiRizuz }]}>
    <VectorIcon
      name={selected ? 'checkbox' : 'square-outline'}
      color={selected ? Color.ZuzodiRizuz : Color.Grayscale_4}
    />
    <Text style={styles.name}>{name}</Text>
  </Row>
);

/** Both kinds of signup ask how lessons are to be held. */
export function SelectLessonMethodStepView({ step, stepSize, goNext }: StepProps) {
  // Before the first answer `methods` is undefined; the empty list keeps `includes` working and
  // the button disabled. With ['offline'] the length is 1 and the button opens.
  const [{ userRole, methods: chosen = [] }, change] = useSignupData();
  // Decides the wording of the title and whether the step counter shows, which is for tutors
  // alone.
  const isTutor = userRole === 'tutor';
  return (
    <StepPage
      title={`어떤 과외를 ${isTutor ? '하실건가요?' : '원하시나요?'}`}
      subTitle="원하는 과외방식을 모두 선택해주세요."
      counter={isTutor ? { step, stepSize } : undefined}
      footer={<TextButton title="다음" disabled={!chosen.length} onPress={goNext} />}
    >
      <CheckBoxContainer
        items={methods.map((item) => ({ ...item, selected: chosen.includes(item.code!) }))}
        itemProvider={Method}
        itemContainerStyle={styles.list}
        onItemSelected={(items) => change({ methods: items.map(({ code }) => code!) })}
      />
    </StepPage>
  );
}

const styles = {
  list: Style({ g: 10, mt: 24 }),
  method: Style({ g: 10, h: 56, px: 16, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  name: Style({ t: 'h3-r', tColor: Color.Grayscale_8 }),
};
