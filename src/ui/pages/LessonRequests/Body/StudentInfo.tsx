/*
 * Renders what a request says of the student: a card with grade, gender and department, then one
 * labelled row for each further detail that was filled in. The card reads the request itself, the
 * rows read its `extraProfile`, and `schoolText` joins the school's parts into one line. Empty
 * details leave no row behind, so the section can shrink to the card alone.
 */
import type { LessonRequest } from '@/records/request';
import { Color, Radius, Style } from '@/theme';
import { CertificationIcon } from '@/ui/components/icons/CertificationIcon';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { GetGender } from '@/utils/labels';
import { Facts } from '@/ui/components/text/Facts';
import { Section } from '@/ui/components/layout/Section';
import { Parser } from '@/utils/Parser';

import { schoolText } from './texts';

/** The student to be taught, and what else the owner told of them. */
export function StudentInfo({ request }: { request: LessonRequest }) {
  // The grade of the lesson goes before the user's own grade, which only fills in when the request
  // names none. The card gets an object with the fixed role 'tutee' instead of `user`, because the
  // one who asks may be a parent.
  const { gender, lessonGrade, lessonGradeDepartment, user } = request;
  // Without an extra profile all details read as undefined and `schoolText` returns '', so no row
  // is drawn.
  const extraProfile = request.extraProfile ?? {};
  const { authSchool, tuteeLevel, schoolGrade, mockExamGrade, listPersonality } = extraProfile;
  // The chip for an approved school sits inside the row of this text: with an empty `school` it
  // stays away too, whatever the state of `authSchool`.
  const school = schoolText(extraProfile);
  // The `!!` before each condition matters: a bare '' or a length of 0 would itself become a child
  // of the section, and React Native refuses text outside a text component. An empty
  // `listPersonality` has length 0, which `!!` turns into false.
  return (
    <Section title="수업받을 학생 정보">
      <MemberLine
        user={{ userRole: 'tutee', gender }}
        name={null}
        facts={
          <Facts>
            {[
              lessonGrade?.name ?? user?.grade?.name,
              GetGender(gender, 'tutee'),
              lessonGradeDepartment?.name,
            ]}
          </Facts>
        }
        style={styles.card}
      />
      {!!school && (
        <Fact label="학교 정보">
          <Text style={styles.value}>{school}</Text>
          {authSchool?.authSchoolState === 'approved' && (
            <Row style={styles.chip}>
              <CertificationIcon width={14} height={14} />
              <Text style={styles.chipText}>
                {authSchool.authSchoolName}{' '}
                <Text style={styles.document}>{authSchool.authSchoolDocument} 제출</Text> 완료
              </Text>
            </Row>
          )}
        </Fact>
      )}
      {!!tuteeLevel && <Fact label="레벨(실력)">{tuteeLevel}</Fact>}
      {!!schoolGrade && <Fact label="내신성적">{schoolGrade}</Fact>}
      {!!mockExamGrade && <Fact label="모의고사 성적">{mockExamGrade}</Fact>}
      {!!listPersonality?.length && <Fact label="성격">{Parser.joinNames(listPersonality)}</Fact>}
    </Section>
  );
}

const styles = {
  card: Style({ p: 12, mb: 4, r: Radius.md, bgColor: Color.Grayscale_1 }),
  value: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  chip: Style({ self: 'start', g: 4, mt: 6, px: 8, py: 4, r: 6, bgColor: Color.Grayscale_2 }),
  chipText: Style({ t: 'c2-r', shrink: 1, tColor: Color.Grayscale_7 }),
  document: Style({ t: 'c2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
