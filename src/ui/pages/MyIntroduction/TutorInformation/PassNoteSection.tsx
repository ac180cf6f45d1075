/*
 * Shows the tutor's admission note and opens the form that changes it. The card is drawn from the
 * introduction itself, while the form starts from the note that `useWritten` gives. When the form
 * completes, the new note goes to `savePassNote` together with the one the card was showing.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { TutorPassNote } from '@/records/tutor';
import { savePassNote } from '@/state/changes/tutors';
import { Color, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { AskedFact, Fact, Value } from '@/ui/components/text/Fact';

import { useIntroduction, useWritten } from '../shared/introduction';

const REASON =
  '학생/학부모 회원은 본인이 선택할 전형을\n경험한 선생님을 찾는 경우가 많아요.\n합격전형을 입력하면 검색결과에 더 많이 노출될 수 있어요.';

/**
 * Needs both names. A category without a type falls back to a blank `Value`, so the divider never
 * stands with text on one side only.
 */
function Admission({ passCategory, passType }: TutorPassNote) {
  if (!passCategory?.name || !passType?.name) return <Value />;
  return (
    <Row style={styles.admission}>
      <Text style={styles.text}>{passCategory.name}</Text>
      <Divider height={12} />
      <Text style={styles.text}>{passType.name}</Text>
    </Row>
  );
}

export function PassNoteSection() {
  const navigation = useAppNavigation();
  const tutor = useIntroduction();
  const written = useWritten(tutor);
  const { passNote } = tutor;

  const edit = () =>
    navigation.navigate('LessonTutorPassHandwritingFormPage', {
      initialValue: written.passNote,
      // `passNote` is the note of the render in which the form was opened, so the save can tell
      // the new note from what the tutor saw. `void` drops the promise: the form does not wait for
      // the save.
      onComplete: (note) => void savePassNote(note, passNote),
    });
  // Three cases: an open note shows its facts, a note that is not open shows only '비공개', and no
  // note at all shows the prompt to write one. Only the first can be pressed as a whole; the other
  // two are edited through the header.
  return (
    <Section level={1}>
      <FormHeader label="대학 합격수기" toolTip={REASON} onEditPress={edit} />
      {passNote?.openPassSugi ? (
        <Column style={styles.facts} onPress={edit}>
          <Fact label="합격 전형">
            <Admission {...passNote} />
          </Fact>
          <AskedFact label="고등학교 종류">{passNote.highschoolType}</AskedFact>
          <AskedFact label="성적">{passNote.score}</AskedFact>
          <AskedFact label="스펙">{passNote.spec}</AskedFact>
          <Value>{passNote.ment}</Value>
        </Column>
      ) : (
        <View style={styles.facts}>
          <Value placeholder={passNote ? '비공개' : '대학 합격수기를 입력해주세요'} />
        </View>
      )}
    </Section>
  );
}

const styles = {
  facts: Style({ g: 8 }),
  admission: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
};
