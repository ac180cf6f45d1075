/*
 * Lets the tutor mark up to three of the subjects chosen earlier. A press on a chip goes through
 * markSpecialized, and either the new list is stored in the signup data or a toast explains the
 * limit. Going on takes at least one mark. The other button opens the subject picker, whose new
 * choice replaces the list and so clears the marks.
 */
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import type { StepProps } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { popularGroups } from '@/utils/subjectGroups';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';
import { markSpecialized } from './specialized';
import { useSubjectPicker } from './useSubjectPicker';

/**
 * Shown in two cases: for a fourth mark, and for going on without one.
 */
const LIMIT_TEXT = '전문과목을 3개 이하로 선택해주세요.';

export function SelectSpecializedSubjectsStepView({ step, stepSize, goNext }: StepProps) {
  const [{ subjectsForTutor: subjects = [] }, change] = useSignupData();
  const { toast, showToast } = usePageToast();
  // No onChosen is passed, so after a new choice the tutor stays on this step and marks afresh.
  const chooseAgain = useSubjectPicker({
    excludeSubjectGroupNames: [...popularGroups, '주요과목'],
  });
  // The button can be pressed without a mark: only its colour differs, and the press brings up the
  // toast.
  const hasMark = subjects.some(({ isSpecialized }) => isSpecialized);

  const mark = (id: string) => {
    // With three marks set, pressing a fourth subject gives undefined and changes nothing, while
    // pressing a marked one gives a list with two marks. A mark can thus be taken off at the
    // limit.
    const next = markSpecialized(subjects, id);
    if (next) change({ subjectsForTutor: next });
    else showToast(LIMIT_TEXT);
  };
  return (
    <StepPage
      title={'선택하신 과목 중 전문과목을\n최대 3개 선택해주세요'}
      subTitle={'해당 과목 선생님 목록에서 내 프로필이\n더 먼저, 더 많이 노출됩니다.'}
      counter={{ step, stepSize }}
      toast={toast}
      footer={
        <ButtonRow>
          <TextButton
            title="재선택"
            buttonColor={Color.Grayscale_2}
            textColor={Color.Grayscale_7}
            style={Layout.fit}
            onPress={chooseAgain}
          />
          <TextButton
            title="선택 완료"
            buttonColor={hasMark ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
            style={styles.wide}
            onPress={() => (hasMark ? goNext() : showToast(LIMIT_TEXT))}
          />
        </ButtonRow>
      }
    >
      <SelectorContainer
        items={subjects.map(({ id, name, isSpecialized }) => ({
          code: id,
          name,
          selected: isSpecialized,
        }))}
        itemProvider={LabelSelectorItem}
        itemContainerStyle={styles.chips}
        onItemSelected={({ code }) => mark(code!)}
      />
    </StepPage>
  );
}

const styles = {
  chips: { ...Style({ layout: ['row'], wrap: true, mt: 24 }), justifyContent: 'center' },
  wide: { flex: 2 },
} as const;
