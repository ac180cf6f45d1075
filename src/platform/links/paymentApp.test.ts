/*
 * Checks which addresses are tried for a payment page's link, and in which order: the app first,
 * then its page in the store.
 */
import { paymentAppAddresses } from './paymentApp';

// An empty list means that nothing may open. "intent:#Intent;package=kr.bank;end" has an empty
// address, which is dropped, so only the store page remains.
test.each([
  ['ispmobile://?TID=1', ['ispmobile://?TID=1']],
  [
    'intent://pay?a=1#Intent;scheme=bankpay;package=kr.bank;end',
    ['bankpay://pay?a=1', 'market://details?id=kr.bank'],
  ],
  [
    'intent:cardapp://pay?a=1#Intent;package=kr.card;end;',
    ['cardapp://pay?a=1', 'market://details?id=kr.card'],
  ],
  ['intent:#Intent;package=kr.bank;end', ['market://details?id=kr.bank']],
  ['intent://data/x#Intent;scheme=file;end', []],
  ['javascript:alert(1)', []],
  ['velmostudy://MainPage', []],
  ['intent://MainPage#Intent;scheme=VelmoStudy;end', []],
])('%s', (url, addresses) => {
  expect(paymentAppAddresses(url)).toEqual(addresses);
});

// With a list of schemes an unlisted app is dropped, yet its store page may still open.
test.each([
  ['idapp://check?a=1', ['idapp://check?a=1']],
  ['otherapp://check', []],
  ['intent://check#Intent;scheme=otherapp;package=kr.id;end', ['market://details?id=kr.id']],
])('where only one app is known: %s', (url, addresses) => {
  expect(paymentAppAddresses(url, ['idapp'])).toEqual(addresses);
});
