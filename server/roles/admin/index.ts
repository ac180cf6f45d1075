import type { UniversityInfo } from '@/records/tutor';
import { type Call, Refusal, type Operations } from '../../call';
import { listedCampus, listedUniversity } from '../../codes';

/** Far above the ids of the code tables. */
const FIRST_ID = 900_001;

interface Named {
  id: number;
  name: string;
}

/** Takes up what a member typed in, under the level above it. */
function add({ town, query }: Call, place: (item: Named) => UniversityInfo) {
  const name = query.text('name');
  if (!name) throw new Refusal('이름을 입력해주세요.');
  // What broke off is sent again: the same names are the same school.
  const names = JSON.stringify(place({ id: 0, name }));
  const held = town.addedUniversities.find((one) => one.names === names);
  const item = { id: held?.id ?? FIRST_ID + town.addedUniversities.size, name };
  town.addedUniversities.add({ id: item.id, names, univInfo: place(item) });
  return { item };
}

const found = (univInfo: UniversityInfo | undefined): UniversityInfo => {
  if (!univInfo) throw new Refusal('학교를 찾을 수 없어요.');
  return univInfo;
};

function addCampus(call: Call) {
  const id = call.query.text('univId');
  const above = found(call.town.addedUniversities.get(id)?.univInfo ?? listedUniversity(id));
  return add(call, (campus) => ({ ...above, campus }));
}

function addDepartment(call: Call) {
  const id = call.query.text('campusId');
  const above = found(call.town.addedUniversities.get(id)?.univInfo ?? listedCampus(id));
  return add(call, (department) => ({ ...above, campus: { ...above.campus, department } }));
}

export const admin: Operations = {
  // 0 is "no minimum"; a test asks for an outdated build through /control/reply.
  'GET /api/admin/ForceUpdate': () => ({ forceUpdate: { androidVer: 0, iosVer: 0 } }),
  'POST /api/admin/university/addUniversity': (call) => add(call, (university) => university),
  'POST /api/admin/university/addCampus': addCampus,
  'POST /api/admin/university/addDepartment': addDepartment,
  'POST /api/admin/subject/suggestSubject': ({ town, query }) => {
    const subjectName = query.text('subjectName');
    if (!subjectName) throw new Refusal('과목 이름을 입력해주세요.');
    town.log('subject', { subjectName, groupKey: query.text('groupKey') });
  },
};
