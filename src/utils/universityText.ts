/**
 * Builds the texts that name a university, with campus and department where they are given. 한국대학교
 * shortens to 한국대, and missing parts leave no gap.
 */
export const getUniversityShortName = (name: string | null | undefined) =>
  name?.replaceAll('대학교', '대');

interface UniversityText {
  name?: string;
  shortName?: string | null;
  campus?: { name?: string } | null;
}

/** 한국대[서울] */
export function getUniversityInfoText(
  university: UniversityText | null | undefined,
): string | undefined {
  if (!university?.name) return undefined;
  // An empty `shortName` is kept here; only null or undefined falls back.
  const name = university.shortName ?? getUniversityShortName(university.name);
  const campus = university.campus?.name;
  // Drops brackets within the campus name, so that only the outer pair remains.
  return campus ? `${name}[${campus.replace(/[[\]]/g, '')}]` : name;
}

/** 한국대학교 서울 */
export const getUniversityAndCampus = (
  university: UniversityText | null | undefined,
): string | undefined =>
  university?.name && [university.name, university.campus?.name].filter(Boolean).join(' ');

interface StudiesText extends Pick<UniversityText, 'name' | 'shortName'> {
  campus?: { shortName?: string | null; department?: { name?: string } | null } | null;
}

/** 한국대서울 수학과 */
export function getStudiesText({ name, shortName, campus }: StudiesText = {}): string {
  // Here an empty `shortName` does fall back, to the full name.
  const school = `${shortName || name || ''}${campus?.shortName ?? ''}`;
  return [school, campus?.department?.name].filter(Boolean).join(' ');
}
