/*
 * Subject step: the button opens the subject page for the stored grade, and the answer replaces
 * the stored subjects and moves on. The current subjects are passed along as the initial value,
 * with their ids turned into strings, and their names show above the button.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';
import { Parser } from '@/utils/Parser';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectTuteeSubjectStepView({ goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [{ lessonGrade, subjects = [] }, change] = useSignupData();
  const pick = () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      // Parents choose from what their child may learn.
      userRole: 'tutee',
      lessonGradeId: lessonGrade,
      initialValue: subjects.map(({ id, name }) => ({ id: String(id), name })),
      excludeSubjectGroupNames: ['선점 유망', '신설 인기', '주요과목'],
      isRequired: true,
      onComplete: (items) => {
        // An empty answer neither clears the stored subjects nor moves on.
        if (!items.length) return;
        // The picked item's code becomes the subject's id. The assertion only satisfies the
        // compiler; nothing checks at run time that a code is there.
        change({ subjects: items.map(({ code, name }) => ({ id: code!, name })) });
        goNext();
      },
    });
  return (
    <StepPage title="수업이 필요한 과목을 선택해주세요">
      {subjects.length > 0 && <Text style={styles.chosen}>{Parser.joinNames(subjects)}</Text>}
      <TextButton title="과목 선택" isOutline style={styles.button} onPress={pick} />
    </StepPage>
  );
}

const styles = {
  chosen: Style({ t: 'b1-r', tx: 'center', mt: 24, tColor: Color.Grayscale_7 }),
  button: { marginTop: 24 },
};
