import type { MembershipStatus } from '@/records/membership';
import { MembershipLevelPoint } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

const { lv1, lv2, lv3, lv4, lv5, lv6 } = MembershipLevelPoint;
/** Where each level begins, the first one at 0. */
const beginnings = [lv1, lv2, lv3, lv4, lv5, lv6];

/** 200만점 이상 */
export const standards = beginnings.map((points, index) => ({
  level: index + 1,
  points: `${Parser.numberWithCommas(points / 10_000)}만점 이상`,
}));

/** How far it is to the next level, counted from no points at all. */
export function progressOf({ level = 0, point = 0 }: MembershipStatus) {
  const target = beginnings[level] ?? lv6;
  return { level, point, target, rate: point / target, next: level < 6 ? level + 1 : undefined };
}
