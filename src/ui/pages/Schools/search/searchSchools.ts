import type { School as SchoolRecord } from '@/records/codes';
import { searchByName } from '@/utils/codes';

import type { School } from '../params';

const shownName = ({ name, address }: SchoolRecord) => {
  const state = address?.state?.shortName;
  return state ? `[${state}] ${name}` : name;
};

/** The schools with the keyword in their name, by how early it stands in the name as shown. */
export function searchSchools(schools: readonly SchoolRecord[], keyword: string): School[] {
  const byPlace: School[][] = [];
  const otherCase: School[] = [];
  for (const school of searchByName(schools, keyword)) {
    const name = shownName(school);
    const place = name.indexOf(keyword);
    (place < 0 ? otherCase : (byPlace[place] ??= [])).push({ id: school.id, name });
  }
  // `flat` leaves out the places at which nothing stands.
  return [...byPlace.flat(), ...otherCase];
}
