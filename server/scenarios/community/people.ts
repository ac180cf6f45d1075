/*
 * Adds the people who appear on the boards, then gives points, blocks and event pictures to them
 * and to members from elsewhere. Accounts come before everything else, since the later steps look
 * members up by id. Among those are 101, 116, 201 and 301, which are not created here, so they
 * have to be in the town before addNeighbours runs.
 */
import type { UserRole } from '@/records/user';
import { studiesOf } from '../../codes';
import { addTutor } from '../../roles/lesson/introduction';
import type { Town } from '../../town';
import { addMember, daysAgo, picture, SEOUL } from '../build';

/**
 * The last three digits of the phone number are the id, so ids need to stay three digits long and
 * unique.
 */
type Tutor = [id: string, nickname: string, gender: 'M' | 'F', departmentId: number, grade: number];

/** They look for nobody just now, and are met in the community alone. */
const tutors: Tutor[] = [
  ['107', '서윤쌤', 'F', 5999, 24],
  ['108', '준호쌤', 'M', 7059, 20],
  ['109', '은채쌤', 'F', 5999, 25],
  ['110', '시우쌤', 'M', 6091, 22],
  ['111', '홍보왕쌤', 'M', 5999, 21],
  ['904', '유나쌤', 'F', 5999, 19],
];

type Other = [id: string, role: UserRole, nickname: string, gender: 'M' | 'F', city?: string];

const others: Other[] = [
  ['251', 'tutee', '꿀팁요정', 'F'],
  ['252', 'tutee', '조용한고양이', 'F'],
  ['253', 'tutee', '급식왕', 'M'],
  ['254', 'tutee', '수포자탈출기', 'F'],
  ['331', 'parent', '나은맘', 'F', '송파구'],
  ['332', 'parent', '도하아빠', 'M', '강남구'],
  ['333', 'parent', '윤서맘', 'F', '서초구'],
  ['334', 'parent', '공구맘', 'F', '강남구'],
];
/**
 * A city used in the list above needs an entry here, or its address would get no id.
 */
const cityIds: Record<string, number> = { 강남구: 1, 서초구: 15, 송파구: 18 };

/** Every grade has somebody, and some have none yet. */
/* prettier-ignore */
const points: Record<string, number> = {
  101: 1250, 102: 620, 103: 40, 104: 2400, 106: 5300, 107: 11_200, 108: 1800, 109: 90, 110: 740,
  116: 130, 201: 180, 202: 1020, 253: 2100, 254: 15, 301: 760, 302: 60, 331: 5100, 332: 320,
};

/** One person of each role has blocked somebody, and some are blocked. */
const blocks = [
  ['102', '111'],
  ['201', '251'],
  ['301', '334'],
  ['252', '102'],
  ['252', '201'],
];

export function addNeighbours(town: Town) {
  for (const [i, [id, nickname, gender, departmentId, univGradeId]] of tutors.entries()) {
    const account = addMember(town, 'tutor', {
      id,
      nickname,
      gender,
      phoneNumber: `01000000${id}`,
      createdAt: daysAgo(30 + i * 83),
      authentications: [
        { type: 'auth_self', state: 'accept' },
        { type: 'auth_academic', state: 'accept' },
      ],
    });
    const { univInfo } = studiesOf(departmentId)!;
    addTutor(town, account, { lessonRequirementState: 'not_needed', univInfo, univGradeId });
  }
  // Withdrawn only after the tutor record exists, so the posts and the note of 904 still have
  // somebody behind them.
  town.member('904').deletedAt = daysAgo(9);

  for (const [id, userRole, nickname, gender, city] of others) {
    const state = { id: SEOUL, name: '서울특별시', shortName: '서울' };
    // Without a city the address is undefined as a whole, as for the four tutees.
    const address = city ? { state, city: { id: cityIds[city], name: city } } : undefined;
    addMember(town, userRole, { id, nickname, gender, phoneNumber: `01000000${id}`, address });
  }

  for (const [id, point] of Object.entries(points)) town.member(id).communityPoint = point;
  // The first of a pair blocks the second. It works one way: 252 blocks 201, while 201 blocks 251.
  for (const [userId, targetId] of blocks) town.setMark(town.blocks, userId, targetId, true);
  const event = { boardType: ['tutor' as const], imageType: 'badge' as const };
  town.member('108').eventBranding = { ...event, image: picture('badge') };
  town.member('331').eventBranding = {
    boardType: ['salon'],
    imageType: 'profile',
    image: picture('cat'),
  };
}
