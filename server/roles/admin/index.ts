import { Refusal, type Operations } from '../../call';

/** Typed-in schools get ids far above those of the code tables. */
let lastId = 900_000;
const add: Operations[string] = ({ query }) => ({
  item: { id: ++lastId, name: query.text('name') ?? '' },
});

export const admin: Operations = {
  // 0 is "no minimum"; a test asks for an outdated build through /control/reply.
  'GET /api/admin/ForceUpdate': () => ({ forceUpdate: { androidVer: 0, iosVer: 0 } }),
  'POST /api/admin/university/addUniversity': add,
  'POST /api/admin/university/addCampus': add,
  'POST /api/admin/university/addDepartment': add,
  'POST /api/admin/subject/suggestSubject': ({ town, query }) => {
    const subjectName = query.text('subjectName');
    if (!subjectName) throw new Refusal('과목 이름을 입력해주세요.');
    town.log('subject', { subjectName, groupKey: query.text('groupKey') });
  },
};
