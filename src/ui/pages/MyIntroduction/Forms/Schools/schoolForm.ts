import type { School } from '@/records/codes';
import type { TutorSchool } from '@/records/tutor';
import { sameId } from '@/utils/ids';

/** By this id the server learns that the tutor took the school away. */
export const noSchool: TutorSchool = { id: -1, name: '' };

/** The search names schools with their region; the introduction keeps the two apart. */
export function foundSchool(
  schools: readonly School[],
  chosen: Pick<TutorSchool, 'id' | 'name'>,
): TutorSchool {
  const school = schools.find(({ id }) => sameId(id, chosen.id));
  if (!school) return chosen;
  const { name, shortName } = school.address.state;
  return { id: school.id, name: school.name, address: { state: { name, shortName } } };
}
