/*
 * Checks the plain functions around the provider's page: recognising an end address, matching its
 * payment with the started order, building the HTML and reading messages. No web view is needed.
 */
import { endAddresses, isAt, providerPage, readMessage, readPayment } from './providerPage';

const { success, fail } = endAddresses('12');
const started = { orderId: 'MC41', amount: 300_000 };
/**
 * The key ends in equals signs on purpose: a value has to be kept whole after the first one.
 */
const query = 'orderId=MC41&amount=300000&paymentKey=key==&paymentType=NORMAL';

// The last two cases hold the success address without being it: once inside a query, once as a
// mere prefix.
test.each<[string, boolean]>([
  [`${success}?${query}`, true],
  [`${success}`, true],
  [`${fail}?${query}`, false],
  [`https://other.example/?to=${success}`, false],
  [`${success}more?${query}`, false],
])('%s is where a payment ends: %s', (address, isEnd) => {
  expect(isAt(address, success)).toBe(isEnd);
});

test.each<[string, string, object | undefined]>([
  ['the payment just started', query, { paymentKey: 'key==', orderId: 'MC41', amount: '300000' }],
  ['another order', query.replace('MC41', 'MC42'), undefined],
  ['another amount', query.replace('300000', '3000'), undefined],
  ['no key', query.replace('paymentKey', 'key'), undefined],
  ['nothing', '', undefined],
])('%s', (_, told, payment) => {
  const read = readPayment(`${success}?${told}`, started);
  if (payment) expect(read).toMatchObject(payment);
  else expect(read).toBeUndefined();
});

test('nothing counts before a payment was started', () => {
  // The amounts agree, 0 and 0, so only the missing order id can turn this down.
  expect(readPayment(`${success}?amount=0&paymentKey=key`, { amount: 0 })).toBeUndefined();
});

test("a payer's name ends no script", () => {
  const page = providerPage(0, { id: '12', authName: '</script><script>alert(1)</script>' });
  const { scripts } = new DOMParser().parseFromString(page, 'text/html');
  expect(scripts).toHaveLength(1);
  expect(scripts[0].text).toContain('value: 0 }');
  // `new Function` parses the script without running it, so a broken literal would throw here.
  expect(() => new Function(scripts[0].text)).not.toThrow();
});

test.each([
  ['{"type":"close"}', 'close'],
  ['null', undefined],
  ['not for us', undefined],
])('%s is a message: %s', (text, type) => {
  // Keeps the log of the unreadable texts out of the test output.
  jest.spyOn(console, 'log').mockImplementation(() => {});
  expect(readMessage(text)?.type).toBe(type);
});
