/*
 * Shows which documents the tutor can provide on request, with a free text below, and opens a form
 * to change them. The edit button and a press on the body both start the same edit. The form's
 * values come back through `onComplete` and go to the save.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useSaveTutorChanges } from '@/state/hooks/useSaveTutorChanges';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { documentsOnRequest } from '@/ui/components/labels/documentTexts';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Value } from '@/ui/components/text/Fact';

import { useIntroduction, useWritten } from '../shared/introduction';

export function DocumentsOnRequestSection() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const tutor = useIntroduction();
  // The section displays `tutor`, while the form starts from `written`.
  const written = useWritten(tutor);
  const save = useSaveTutorChanges(tutor.id, user?.id);
  // Each `code` is also the name of a field on the tutor record, and a truthy field puts the
  // document's name in the list. If none is set, one `Value` without content takes the place of
  // the names.
  const offered = documentsOnRequest.filter(({ code }) => tutor[code]);

  // The fields are picked one by one, so a further document flag has to be added here too, or the
  // form opens without it. `opened` hands the save the record as this render had it.
  const edit = () =>
    navigation.navigate('LessonTutorAvailableDocumentFormPage', {
      initialValue: {
        canUniversityStudyGradeDocument: written.canUniversityStudyGradeDocument,
        canCsatGradeDocument: written.canCsatGradeDocument,
        canPersonalTutorIdcard: written.canPersonalTutorIdcard,
        availableDocument: written.availableDocument,
      },
      // Left out, an empty text would leave the old one, or the question open.
      onComplete: (values) =>
        void save(
          { ...values, availableDocument: values.availableDocument ?? '' },
          { opened: tutor },
        ),
    });
  return (
    <Section level={1}>
      <FormHeader
        label="요청시 제공가능 서류"
        toolTip={'학생/학부모님에게 미팅 시 제공할 수 있는\n서류를 알려주세요'}
        onEditPress={edit}
      />
      <Column style={styles.body} onPress={edit}>
        {offered.map(({ name }) => (
          <Value key={name}>{name}</Value>
        ))}
        {offered.length === 0 && <Value />}
        <Text style={styles.title}>추가 제공가능 서류</Text>
        <Value>{tutor.availableDocument}</Value>
      </Column>
    </Section>
  );
}

const styles = {
  body: Style({ g: 8 }),
  title: Style({ t: 'b2-r', mt: 8, tColor: Color.Grayscale_6 }),
};
