/*
 * Covers the payment form's helpers without a web view: the check of the parameters, the return
 * address, the order number, the generated page and the reading of the result. Each case feeds
 * plain values in and compares what comes out, and the page is parsed as real HTML to see what a
 * browser would submit.
 */
import {
  isPayment,
  orderId,
  type Payment,
  paymentPage,
  readResult,
  returnAddress,
} from './paymentForm';

const fee: Payment = {
  payment: 'VBank',
  type: 'sungsa',
  productName: '벨모과외 이용요금',
  price: 100_000,
};

// Each row overrides one field of a valid payment. Zero is the lowest price allowed, while text,
// fractions and negative numbers are refused.
test.each<[object, boolean]>([
  [{}, true],
  [{ price: 0 }, true],
  [{ price: '100000' }, false],
  [{ price: 0.5 }, false],
  [{ price: -1 }, false],
  [{ payment: 'Cash' }, false],
  [{ type: 'gift' }, false],
])('a payment with %j is one: %s', (changes, isOne) => {
  expect(isPayment({ ...fee, ...changes })).toBe(isOne);
});

test('the way back names the payment, and the offer where there is one', () => {
  const address = returnAddress(fee, '12');
  expect(address).toMatch(
    /\/inipay\/complete\?payType=VBank&uId=12&chargeType=sungsa&renewType=renew$/,
  );
  // The id is percent-encoded: left raw, "&a=2" would become a parameter of its own.
  expect(returnAddress({ ...fee, offerId: '1&a=2' }, '12')).toBe(
    `${address}&matching_id=1%26a%3D2`,
  );
});

test('each order has a number of its own, by the local time', () => {
  // Months count from 0, so this is 2 January, 03:04:05 and 6 ms. The milliseconds are padded to
  // "006" and a fixed "0" follows, which gives "0060" at the end.
  expect(orderId(new Date(2024, 0, 2, 3, 4, 5, 6))).toBe('rn_20240102_0304050060');
});

test('the form holds each value as a value', () => {
  const page = paymentPage(
    { ...fee, productName: '"><script>' },
    { id: '12', phoneNumber: '01012345678' },
    new Date(),
  );
  const form = new DOMParser().parseFromString(page, 'text/html').forms[0]!;
  const values = Object.fromEntries(new FormData(form));
  expect(values).toMatchObject({
    P_NEXT_URL: returnAddress(fee, '12'),
    P_GOODS: '"><script>',
    P_AMT: '100000',
    P_MOBILE: '01012345678',
  });
  // These are the twelve fields that are sent in every case; a wayBack setting would add
  // P_RESERVED as a thirteenth.
  expect(form.elements).toHaveLength(12);
});

// is_success has to be a number, so "1" in quotes fails. 'null' parses but holds no field, and the
// last text does not parse at all; both give undefined.
test.each([
  ['{"is_success":1,"vactNum":"9"}', 1],
  ['{"is_success":0,"message":"취소"}', 0],
  ['{"is_success":"1"}', undefined],
  ['null', undefined],
  ['502 Bad Gateway', undefined],
])('%s tells a result: %s', (text, isSuccess) => {
  // readResult logs when it finds no result, which is expected in three of these rows.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(readResult(text)?.is_success).toBe(isSuccess);
});
