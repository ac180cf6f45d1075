/*
 * Builds the sections for learners who go to school: region and name, the student card, and two
 * kinds of grades. They translate between the flat fields of the record and the shapes that the
 * inner forms take, and every edit leaves through `change`.
 */
import { View } from 'react-native';

import { Color, Font, Style } from '@/theme';
import { FormSection } from '@/ui/components/forms/FormSection';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { SectionProps } from './ExtraProfileForm';
import { schoolStateOf } from './rules';
import { SchoolAuthForm } from './SchoolAuthForm';
import { SchoolForm } from './SchoolForm';
import { TextSection } from './TextSection';

/**
 * Resets the three fields in a single change, because region and name are checked as a pair.
 * `authSchool` is not among them, so the card photo survives a reset.
 */
const noSchool = { schoolStateId: '', schoolStateName: '', schoolName: '' };

/**
 * Region id and region name are written together, since `schoolStateOf` returns undefined when
 * either is lacking and the row would then look unchosen.
 */
export const SchoolSections = ({ profile, change }: SectionProps) => (
  <>
    <FormSection
      title="학생 학교정보"
      headerButton={
        <Row style={styles.reset} onPress={() => change(noSchool)}>
          <VectorIcon name="refresh" size={14} color={Color.Grayscale_6} />
          <Text style={styles.resetText}>초기화</Text>
        </Row>
      }
    >
      <SchoolForm
        schoolState={schoolStateOf(profile)}
        onStateChange={({ id, name }) => change({ schoolStateId: id, schoolStateName: name })}
        schoolName={profile.schoolName}
        onSchoolNameChange={(schoolName) => change({ schoolName })}
      />
    </FormSection>
    <FormSection title="학생 학교인증">
      <SchoolAuthForm
        authSchool={profile.authSchool}
        onChange={(authSchool) => change({ authSchool })}
      />
    </FormSection>
  </>
);

/**
 * Takes the props whole so that they can be spread into both text sections, which differ only in
 * the field they edit and in their wording.
 */
export const GradeSection = (section: SectionProps) => (
  <View>
    <TextSection
      {...section}
      field="schoolGrade"
      title="학생의 내신(학교) 성적"
      placeholder="예: 반에서 5등, 평균 2.3등급, 평균 90점 등"
    />
    <Divider width="100%" color={Color.Grayscale_2} />
    <TextSection
      {...section}
      field="mockExamGrade"
      title="학생의 모의고사 성적"
      placeholder="국영수탐구 순서로 입력(예: 23234)"
    />
  </View>
);

const styles = {
  reset: Style({ g: 4 }),
  resetText: [Font.style.Caption1_R, { color: Color.Grayscale_6 }],
};
