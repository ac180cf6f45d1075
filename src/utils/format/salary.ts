/*
 * Writes the salary of a job offer as Korean text, once in brief and once in detail. Both forms
 * look the type code up in `pays`, and the kind of pay found there decides which fields are read
 * and in which unit. A code that the table does not name leaves only the label. The brief form
 * fills in a missing share through `withBothShares`, while the detailed one writes the shares as
 * the offer holds them.
 */
import type { JobOfferSalary } from '@/records/academy';

import { GetShortJobOfferSalaryType } from '../jobOfferLabels';
import { numberWithCommas } from './numbers';

type Amount = number | undefined;
type Pay = 'monthly' | 'hourly' | 'ratioWithBasePay' | 'ratio' | undefined;

const pays: Record<string, Pay> = {
  SALARY_TYPE_01: 'monthly',
  SALARY_TYPE_02: 'monthly',
  SALARY_TYPE_03: 'hourly',
  SALARY_TYPE_04: 'hourly',
  SALARY_TYPE_05: 'ratioWithBasePay',
  SALARY_TYPE_06: 'ratio',
};

/** 1.13 units of 10,000 won are 11,299.999… in floating point. */
const inWon = (amount: number) => `${numberWithCommas(Math.round(amount * 10_000))}원`;

const inUnits = (amount: number) => `${numberWithCommas(amount)}만원`;

const part = (label: string, amount: Amount, write: (amount: number) => string | number) =>
  amount ? `${label} ${write(amount)}` : '';

/** Of two shares one tells the other. */
export function withBothShares(offer: JobOfferSalary): JobOfferSalary {
  const { salary_ratio_academy: academy, salary_ratio_tutor: tutor } = offer;
  if (!academy && !tutor) return offer;
  // A share of 0 counts as missing: 0 and 40 become 60 and 40. Two given shares stay, even if they
  // do not add up to 100.
  return {
    ...offer,
    salary_ratio_academy: academy || 100 - Number(tutor),
    salary_ratio_tutor: tutor || 100 - Number(academy),
  };
}

export function getSalaryDescription(offer: JobOfferSalary): string {
  const label = GetShortJobOfferSalaryType(offer.salary_type);
  const pay = pays[offer.salary_type ?? ''];
  // The upper bound speaks for the offer; the lower one steps in where the upper is missing or 0.
  const amount = offer.salary_max || offer.salary_min;
  if (pay === 'monthly') return amount ? `${label} ${amount}만원` : label;
  if (pay === 'hourly') return amount ? `${label} ${inWon(amount)}` : label;

  const { salary_ratio_academy: academy, salary_ratio_tutor: tutor } = withBothShares(offer);
  return pay && (academy || tutor) ? `${label} (학원 ${academy} : 강사 ${tutor})` : label;
}

function range({ salary_min: min, salary_max: max }: JobOfferSalary, write: typeof inWon) {
  // Equal bounds are written once. With only a minimum of 200 the monthly text is "최소 200만원 ~ ",
  // so the open side stays visible.
  if (min && min === max) return write(min);
  return `${part('최소', min, write)} ~ ${part('최대', max, write)}`;
}

export function getSalaryDetailDescription(offer: JobOfferSalary): string {
  const label = GetShortJobOfferSalaryType(offer.salary_type);
  const asWritten = (share: number) => share;
  const shares = [
    part('학원', offer.salary_ratio_academy, asWritten),
    part('강사', offer.salary_ratio_tutor, asWritten),
  ].join(' : ');
  const { salary_min_origin: minBase, salary_max_origin: maxBase } = offer;

  switch (pays[offer.salary_type ?? '']) {
    case 'monthly':
      return range(offer, inUnits);
    case 'hourly':
      return range(offer, inWon);
    case 'ratioWithBasePay':
      // Base pay is already in won, unlike the monthly and hourly amounts. Where both bounds
      // exist, only the lower is told.
      if (minBase) return `${shares} (기본급 ${numberWithCommas(minBase)}원 이상)`;
      if (maxBase) return `${shares} (기본급 ${numberWithCommas(maxBase)}원 이하)`;
      return label;
    case 'ratio':
      return `${shares} (기본급 없음)`;
    default:
      return label;
  }
}
