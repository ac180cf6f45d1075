/*
 * Checks that a listed school takes its name and region from the list, not from the bracketed
 * search label, and that a choice whose id is not listed passes through unchanged.
 */
import type { School } from '@/records/codes';

import { foundSchool } from './schoolForm';

test('a school found by its name with the region is kept with the two apart', () => {
  const state = { id: 'a', name: '서울특별시', shortName: '서울', orderSeq: 1 };
  const schools = [{ id: 7, name: '한강고등학교', address: { state } }] as School[];
  expect(foundSchool(schools, { id: 7, name: '[서울] 한강고등학교' })).toEqual({
    id: 7,
    name: '한강고등학교',
    address: { state: { name: '서울특별시', shortName: '서울' } },
  });
  const unlisted = { id: 0, name: '목록에 없음' };
  expect(foundSchool(schools, unlisted)).toEqual(unlisted);
});
