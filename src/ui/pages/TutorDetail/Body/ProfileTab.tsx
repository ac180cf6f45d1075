import type { ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { TutorPassNote } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { Facts } from '@/ui/components/text/Facts';
import { Written } from '@/ui/components/labels/Line';
import { TutoringDocRow } from '@/ui/components/labels/TutoringDocRow';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { GetAttendingState, GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import { DocumentsOnRequest } from './DocumentsOnRequest';
import { AskedFact, Fact } from './Fact';
import { KeptDocument } from './KeptDocument';
import { SchoolSection } from './SchoolSection';
import { useShownTutor } from './shownTutor';
import { TabBlocks } from './TabBlocks';

const Heading = ({ title, children }: { title: string; children: ReactNode }) => (
  <Row style={styles.heading}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </Row>
);

function IdentitySection() {
  const { user } = useShownTutor();
  const isAuth = user?.isAuth === true;
  return (
    <Section>
      <Heading title="선생님 정보">
        <AuthFlag isAuth={isAuth} />
      </Heading>
      <AskedFact label="성별">{isAuth && GetGender(user.gender)}</AskedFact>
      <AskedFact label="나이">{isAuth && Parser.convertBirthdayToAge(user.birthday)}</AskedFact>
    </Section>
  );
}

function BusinessDocuments() {
  const navigation = useAppNavigation();
  const { listAuthDoc = [] } = useShownTutor();
  const approved = listAuthDoc.filter(({ state }) => state === 'approved');
  if (!approved.length) return null;
  return (
    <Section>
      <Heading title="과외 영업에 필요한 서류 인증">
        <Row
          style={styles.guide}
          hitSlop={8}
          onPress={() => navigation.navigate('BusinessAuthDocCertiGuideModal')}
        >
          <Text style={styles.guideText}>안내</Text>
          <VectorIcon name="information-circle-outline" size={14} color={Color.Grayscale_6} />
        </Row>
      </Heading>
      {approved.map(
        (document, index) =>
          !document.isExpired && <TutoringDocRow key={document.id ?? index} {...document} />,
      )}
    </Section>
  );
}

function UniversitySection() {
  const { univInfo, univGrade, attendingState, univAuthStatus, univAuth } = useShownTutor();
  const { name, campus } = univInfo ?? {};
  return (
    <Section>
      <Heading title="대학 정보">
        <AuthFlag isAuth={univAuthStatus === 'accept'} />
      </Heading>
      <AskedFact label="대학명">{name && [name, campus?.name].filter(Boolean).join(' ')}</AskedFact>
      <AskedFact label="학과">{campus?.department?.name}</AskedFact>
      <AskedFact label="학번">{univGrade?.name}</AskedFact>
      <AskedFact label="학적상태">{GetAttendingState(attendingState)}</AskedFact>
      <KeptDocument name={univAuth?.authenticationDocument} />
    </Section>
  );
}

function PassNoteSection({ passNote }: { passNote?: TutorPassNote }) {
  const { passCategory, passType, ment, openPassSugi } = passNote ?? {};
  if (!openPassSugi || !(passCategory?.name || passType?.name || ment)) return null;
  return (
    <Section title="대학 합격수기">
      {!!passType?.name && (
        <>
          <Fact label="합격전형">
            <Facts>{[passCategory?.name, passType.name]}</Facts>
          </Fact>
          <Fact label="고등학교 종류">{passNote?.highschoolType}</Fact>
          {!!passNote?.score && <Fact label="성적">{passNote.score}</Fact>}
          {!!passNote?.spec && <Fact label="스펙">{passNote.spec}</Fact>}
        </>
      )}
      <Written>{ment}</Written>
    </Section>
  );
}

/** Who the tutor is, and what has been checked. */
export function ProfileTab() {
  const { passNote, listPersonality = [] } = useShownTutor();
  const personality = listPersonality.flatMap(({ name }) => name || []).join(', ');
  return (
    <TabBlocks>
      <IdentitySection />
      <BusinessDocuments />
      <UniversitySection />
      <PassNoteSection passNote={passNote} />
      <SchoolSection />
      {listPersonality.length > 0 && (
        <Section title="성격">
          <Written>{personality}</Written>
        </Section>
      )}
      <DocumentsOnRequest />
    </TabBlocks>
  );
}

const styles = {
  heading: Style({ g: 6, mb: 4 }),
  title: Style({ t: 'h2-b', shrink: 1, tColor: Color.Grayscale_9 }),
  guide: Style({ g: 2, ml: 'auto', px: 8, py: 3, b: 1, r: 6 }),
  guideText: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
