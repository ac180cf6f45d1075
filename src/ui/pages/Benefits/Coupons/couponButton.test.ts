/*
 * Pins the title and action for each kind of coupon. The first row shows that isUsed doesn't count
 * for coupons with codes.
 */
import { couponButton } from './couponButton';

const once = { codeCouponType: 'issue_code' } as const;
const daily = { codeCouponType: 'issue_code_daily' } as const;

test.each([
  [
    { ...once, isUsed: true },
    { title: '쿠폰 발급하기', press: 'issue' },
  ],
  [{ ...once, code: '1' }, { title: '쿠폰 발급 완료' }],
  [
    { ...daily, buttonName: '받기' },
    { title: '받기', press: 'issue' },
  ],
  [
    { ...daily, code: '1', buttonName: '받기' },
    { title: '쿠폰 재발급하기', press: 'issueAgain' },
  ],
  [{ isUsed: true, type: 'company_issue' }, { title: '쿠폰 사용 완료' }],
  [{ type: 'company_issue' }, { title: '쿠폰 사용하기', press: 'openPartner' }],
  [{ buttonName: '쓰기' }, { title: '쓰기', press: 'use' }],
])('the button of a coupon with %j', (coupon, button) => {
  // toEqual passes over undefined properties, so expected buttons without press also match one
  // whose press is undefined.
  expect(couponButton({ id: 1, ...coupon })).toEqual(button);
});
