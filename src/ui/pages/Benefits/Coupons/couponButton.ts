import type { CouponbookCoupon } from '@/records/couponbook';

/** openPartner: the coupon is used on the partner's own page; use: it is shown at the till. */
export type CouponPress = 'issue' | 'issueAgain' | 'openPartner' | 'use';

interface CouponButton {
  title: string;
  /** Missing where nothing is left to do. */
  press?: CouponPress;
}

export function couponButton(coupon: CouponbookCoupon): CouponButton {
  const { codeCouponType, code, isUsed, type, buttonName } = coupon;
  if (codeCouponType === 'issue_code' || codeCouponType === 'issue_code_daily') {
    if (!code) return { title: buttonName || '쿠폰 발급하기', press: 'issue' };
    return codeCouponType === 'issue_code'
      ? { title: '쿠폰 발급 완료' }
      : { title: '쿠폰 재발급하기', press: 'issueAgain' };
  }
  if (isUsed) return { title: '쿠폰 사용 완료' };
  return {
    title: buttonName || '쿠폰 사용하기',
    press: type === 'company_issue' ? 'openPartner' : 'use',
  };
}
