/*
 * Checks the three helpers of the identity form: the field order, which addresses may report a
 * result, and how the reported text is read. All of them run against made-up settings.
 */
import { isReturnPage, readResult, returnAddress, toForm } from './identityForm';

jest.mock('@/settings', () => ({
  settings: {
    servers: { UserServer: 'https://user.test/v1' },
    identityCheck: { returnHosts: ['check.test'] },
  },
}));

// Compares entries, not objects, because toEqual on objects would ignore the order.
test('the provider gets its fields in their order', () => {
  const fields = toForm({ tokenVersionId: 't', encData: 'e=', integrityValue: 'i' });
  expect(Object.entries(fields)).toEqual([
    ['m', 'service'],
    ['token_version_id', 't'],
    ['enc_data', 'e='],
    ['integrity_value', 'i'],
  ]);
});

// A listed host passes over https only, and a host name in the query does not count.
test.each([
  [returnAddress, true],
  [`${returnAddress}?EncodeData=1`, true],
  ['https://check.test/done', true],
  ['http://check.test/done', false],
  ['https://user.test/v1/other', false],
  ['https://evil.test/api/user/authentication/nice/receive', false],
  ['https://evil.test/?check.test', false],
])('%s may tell a result: %p', (address, may) => {
  expect(isReturnPage(address)).toBe(may);
});

// '"done"' and 'null' are valid JSON but no objects, whereas 'Bad Gateway' makes the parser throw.
test.each([
  ['{"isSuccess":true,"failType":null}', { isSuccess: true, failType: null }],
  ['{"systemMessage":"가려요"}', { systemMessage: '가려요' }],
  ['"done"', undefined],
  ['null', undefined],
  ['Bad Gateway', undefined],
])('%s reads as %p', (text, result) => {
  expect(readResult(text)).toEqual(result);
});
