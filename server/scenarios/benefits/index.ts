import type { Town } from '../../town';
import { daysAgo } from '../build';
import { coupons } from './coupons';
import { levels } from './levels';
import { news } from './news';

/**
 * Points of members who have taught or learned here for long; the other levels are their
 * neighbours'.
 */
const members: [id: string, level: number, point: number][] = [
  ['107', 6, 12_340_000],
  ['108', 5, 3_000_000],
  ['109', 2, 143_000],
  ['110', 4, 612_500],
  ['252', 1, 52_500],
  ['301', 2, 125_000],
  ['331', 3, 310_000],
];

const pupils = ['별이엄마', '새벽별', '하루한장', '솔이아빠', '파란우산', '달리는거북이'];

/** How many deals of late earned points. 준호쌤 had none: he may order no card. */
const deals: [id: string, count: number][] = [
  ['107', 23],
  ['110', 6],
];

/** What there is for members, and what 민지쌤 has made of it. */
export function fillBenefits(town: Town) {
  levels.forEach(([level, roles, benefit], i) =>
    town.benefits.add({ id: i + 1, level, roles, benefit }),
  );
  const [startedAt, finishedAt] = [daysAgo(12), daysAgo(-18)];
  town.events.add({ id: 'goods', startedAt, finishedAt });
  news(startedAt, finishedAt).forEach((item, i) => town.benefitNews.add({ id: i + 1, ...item }));
  for (const coupon of coupons) town.bookCoupons.add(coupon);

  town.setMark(town.eventEntries, '101', 'goods', true);
  const keep = (couponId: number, made: object) =>
    town.couponUses.add({ id: `101-${couponId}`, ...made });
  keep(8601, { code: '3019-7742-1180', issuedAt: daysAgo(1) });
  keep(8602, { usedAt: daysAgo(4) });
  keep(8611, { code: '5520-0394-6671', issuedAt: daysAgo(30) });
}

/** A tutor for each level, and learners on some. */
export function addMemberships(town: Town) {
  for (const [id, level, point] of members) town.member(id).membership = { level, point };
  for (const [id, length] of deals) {
    const member = town.member(id);
    member.matchingCount = length;
    member.membership.earned = Array.from({ length }, (_, i) => ({
      completedAt: daysAgo(3 + i * 8),
      nickname: pupils[i % pupils.length],
      point: 37_500 + (i % 5) * 12_500,
    }));
  }
  for (const id of ['106', '108', '110']) town.setMark(town.eventWishes, id, 'goods', true);
  const card = { userId: '107', namecardId: 1, nameKorea: '박서윤', nameEnglish: 'Park Seoyun' };
  for (const level of [4, 5]) {
    town.nameCards.add({
      ...card,
      id: `107-${level}`,
      level,
      nickname: '서윤쌤',
      phoneNumber: '010-0000-0107',
      email: 'seoyun@mail.example',
      address: '서울특별시 강남구 벨모과외로 24-1, 과외아파트 102동 309호',
      createdAt: daysAgo(700 - level * 100),
    });
  }
}

/** More partners than a page has room for. */
export function stackCoupons(town: Town, count: number) {
  for (let i = 1; i <= count; i++) {
    const coupon = coupons[i % 5];
    town.bookCoupons.add({ ...coupon, id: 9000 + i, name: `${coupon.name} ${i}호점` });
  }
}
