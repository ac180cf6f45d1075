/*
 * Lays out the profile tab of a tutor page as a column of sections. The sections defined here,
 * apart from the pass note, read the tutor from the page's context through useShownTutor, so they
 * need a ShownTutor provider above them and fall back to an empty record without one. The identity
 * and university sections stay even when nothing is known, while the documents, pass note and
 * personality disappear when they have nothing to show.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { TutorPassNote } from '@/records/tutor';
import { Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { AskedFact, Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { TutoringDocRow } from '@/ui/components/labels/TutoringDocRow';
import { Section } from '@/ui/components/layout/Section';
import { Written } from '@/ui/components/text/Written';
import { GetAttendingState, GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import { DocumentsOnRequest } from './DocumentsOnRequest';
import { KeptDocument } from './KeptDocument';
import { SchoolSection } from './SchoolSection';
import { useShownTutor } from './shownTutor';
import { TabBlocks } from './TabBlocks';

/**
 * Gender and age are passed on only once the identity is confirmed. Until then both facts receive
 * false instead of a value, even if the record already holds a gender or a birthday. The strict
 * comparison makes a missing user count as unconfirmed.
 */
function IdentitySection() {
  const { user } = useShownTutor();
  const isAuth = user?.isAuth === true;
  return (
    <Section title="선생님 정보" mark={<AuthFlag isAuth={isAuth} />}>
      <AskedFact label="성별">{isAuth && GetGender(user.gender)}</AskedFact>
      <AskedFact label="나이">{isAuth && Parser.convertBirthdayToAge(user.birthday)}</AskedFact>
    </Section>
  );
}

function BusinessDocuments() {
  const navigation = useAppNavigation();
  const { listAuthDoc = [] } = useShownTutor();
  // Pending or refused documents are dropped here, and with none approved the whole section goes,
  // guide button included. Expired ones are skipped later, in the map, so the index used as a
  // fallback key counts positions in the approved list.
  const approved = listAuthDoc.filter(({ state }) => state === 'approved');
  if (!approved.length) return null;
  return (
    <Section
      title="과외 영업에 필요한 서류 인증"
      mark={
        <TextButton
          {...outline}
          isSmall
          title="안내"
          endIcon="information-circle-outline"
          style={styles.guide}
          onPress={() => navigation.navigate('BusinessAuthDocCertiGuideModal')}
        />
      }
    >
      {approved.map(
        (document, index) =>
          !document.isExpired && <TutoringDocRow key={document.id ?? index} {...document} />,
      )}
    </Section>
  );
}

/**
 * The mark here follows univAuthStatus, not the identity flag of the section above, so one can be
 * confirmed without the other. The campus is appended to the university name only when there is a
 * name: "A" with campus "B" reads "A B", and a campus without a university gives no text.
 */
function UniversitySection() {
  const { univInfo, univGrade, attendingState, univAuthStatus, univAuth } = useShownTutor();
  const { name, campus } = univInfo ?? {};
  return (
    <Section title="대학 정보" mark={<AuthFlag isAuth={univAuthStatus === 'accept'} />}>
      <AskedFact label="대학명">{name && [name, campus?.name].filter(Boolean).join(' ')}</AskedFact>
      <AskedFact label="학과">{campus?.department?.name}</AskedFact>
      <AskedFact label="학번">{univGrade?.name}</AskedFact>
      <Fact label="학적상태" placeholder={attendingState ? '' : '미등록'}>
        {GetAttendingState(attendingState)}
      </Fact>
      <KeptDocument name={univAuth?.authenticationDocument} />
    </Section>
  );
}

function PassNoteSection({ passNote }: { passNote?: TutorPassNote }) {
  // Two conditions must hold: the tutor has opened the note, and it has a category, a type or a
  // text. A note with just a text shows that text without the facts, since those depend on the
  // type's name. The double negations turn an empty string or 0 into false, which React does not
  // draw.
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
  // An entry without a name becomes an empty array, which flatMap removes, so "A", nameless, "B"
  // reads "A, B" with no stray comma.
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
  guide: Style({ ml: 'auto' }),
};
