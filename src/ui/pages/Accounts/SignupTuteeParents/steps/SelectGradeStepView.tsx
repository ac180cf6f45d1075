/*
 * Picks the student's grade and, where the grade has departments, one of them in a modal. Choices
 * go into the shared signup data, and the wizard moves on once the answer is complete. Someone who
 * isn't a parent yet can also switch to that role here, which changes the grades on offer.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';

import { ChoiceList } from '../../steps/ChoiceList';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';
import { gradesFor } from './grades';

export function SelectGradeStepView({ goNext }: StepProps) {
  const navigation = useAppNavigation();
  const { lessonGrades } = useSystemCode();
  const [{ userRole, lessonGrade, lessonGradeDepartment }, change] = useSignupData();
  const grades = gradesFor(lessonGrades, userRole);

  const choose = (id: number) => {
    const departments = grades.find((grade) => grade.id === id)?.departments ?? [];
    if (!departments.length) {
      // Clears the department of an earlier choice; signupRequest would otherwise send it along
      // with a grade that has none.
      change({ lessonGrade: id, lessonGradeDepartment: undefined });
      return goNext();
    }
    // Stored before the modal opens, so the list beneath already marks the new grade.
    change({ lessonGrade: id });
    navigation.navigate('SelectLessonGradeDepartmentModal', {
      lessonGradeDepartments: departments,
      initialValue: { code: lessonGradeDepartment, name: '' },
      // With departments, the wizard moves on only from this callback, after the department is
      // stored.
      onComplete: ({ code }) => {
        change({ lessonGradeDepartment: code });
        goNext();
      },
    });
  };
  const becomeParent = () =>
    navigation.navigate('SelectParentsGenderModal', {
      // Doesn't move on: the step renders again with userRole 'parent', so gradesFor lifts the age
      // limit and puts the youngest grade first, and the block with this button disappears. The
      // gender stored here is the parent's own; the student's is asked for in a later step.
      onComplete: (parentsGender) => change({ userRole: 'parent', parentsGender }),
    });

  return (
    <StepPage title="수업받을 학생의 학년을 알려주세요">
      <ChoiceList
        items={grades.map(({ id, name }) => ({ code: id, name }))}
        chosen={lessonGrade}
        onChosen={choose}
      />
      {userRole !== 'parent' && (
        <Column style={styles.parents}>
          <Divider width="100%" height={8} color={Color.Grayscale_1} style={styles.band} />
          <Text style={styles.note}>
            {
              '만 14세 미만의 회원은 가입이 불가능해요.\n학부모 회원님이라면 학부모 유형으로 회원가입을 진행해주세요.'
            }
          </Text>
          <TextButton
            {...outline}
            isSmall
            title="학부모 회원가입"
            endIcon="chevron-forward"
            onPress={becomeParent}
          />
        </Column>
      )}
    </StepPage>
  );
}

const styles = {
  parents: Style({ item: 'center', mt: 24, g: 16 }),
  band: Style({ self: 'stretch' }),
  note: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
