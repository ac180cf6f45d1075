import type { School as SchoolRecord } from '@/records/codes';
import { searchByName } from '@/utils/codes';

import type { School } from '../params';

const shownName = ({ name, address }: SchoolRecord) => {
  const state = address?.state?.shortName;
  return state ? `[${state}] ${name}` : name;
};

/** The schools with the keyword in their name, by how early it stands in the name as shown. */
export function searchSchools(schools: readonly SchoolRecord[], keyword: string): School[] {
  const placeOf = ({ name }: School) => {
    const place = name.indexOf(keyword);
    return place < 0 ? Infinity : place;
  };
  return searchByName(schools, keyword)
    .map((school) => ({ id: school.id, name: shownName(school) }))
    .sort((a, b) => (placeOf(a) === placeOf(b) ? 0 : placeOf(a) - placeOf(b)));
}
