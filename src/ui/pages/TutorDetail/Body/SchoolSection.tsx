/*
 * Shows the tutor's schools and high school results, each behind its own consent flag. The flags
 * are applied first, and what survives decides whether the section appears at all.
 */
import type { TutorSchool } from '@/records/tutor';
import { Section } from '@/ui/components/layout/Section';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Fact } from '@/ui/components/text/Fact';

import { useShownTutor } from './shownTutor';

/**
 * The region's short form goes before the school: "서울" and "A고" read "서울 A고". Without a named
 * region the school stands alone.
 */
const nameOf = ({ name, address }: TutorSchool) =>
  [address?.state?.name && address.state.shortName, name].filter(Boolean).join(' ');

/** The schools and grades that the tutor shows. */
export function SchoolSection() {
  const tutor = useShownTutor();
  const middleschool = tutor.openMiddleSchool && tutor.middleschool?.name && tutor.middleschool;
  const highschool = tutor.openHighSchool && tutor.highschool?.name && tutor.highschool;
  const grade = tutor.openHighSchoolScore && tutor.highschoolStudyGrade;
  // Pictures of the results share the flag of the written grade, so closing it withholds both. The
  // fallback array covers a closed flag as well as a missing list.
  const images = (tutor.openHighSchoolScore && tutor.highschoolStudyGradeImages) || [];
  if (!middleschool && !highschool && !grade && !images.length) return null;
  return (
    <Section title="학교 정보">
      {middleschool && <Fact label="중학교">{nameOf(middleschool)}</Fact>}
      {highschool && <Fact label="고등학교">{nameOf(highschool)}</Fact>}
      {(grade || images.length > 0) && <Fact label="고교 성적">{grade}</Fact>}
      {images.length > 0 && <PhotoStrip photos={images} />}
    </Section>
  );
}
