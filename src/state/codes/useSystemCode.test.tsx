/*
 * Checks when useSystemCode loads its tables, which hooks share them and when the copy on the
 * device steps in. The hook runs under a query client that is new for each test, while the storage
 * is played by fake-indexeddb. The services for academies and learning categories are mocked,
 * whereas the common table is the real built-in one unless a test makes its loading fail. Reading
 * a list inside an expectation matters here, since that read is what starts the loading of the
 * academy subjects.
 */
import 'fake-indexeddb/auto';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { UserRole } from '@/records/user';
import { AcademyApiService } from '@/services/AcademyApiService';
import { CommonApiService } from '@/services/CommonApiService';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { CodeService } from '@/storage/CodeService';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { keepCommonCode } from './deviceCopy';
import { useSystemCode } from './useSystemCode';

const academyReply = (name: string) => ({
  isSuccess: true,
  academySubjects: [{ id: 'a', name, orderSeq: 0 }],
});
const failure = { isSuccess: false, systemMessage: '잠시 후 다시 시도해주세요.' };

const getAcademySubject = jest.spyOn(AcademyApiService, 'getAcademySubject');
const getCategories = jest.spyOn(LearningContentApiService, 'GetCategories');

let client: QueryClient;
const draw = (userRole?: UserRole) =>
  renderHook(() => useSystemCode(userRole), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });

beforeEach(() => {
  // A new client forgets the tables of the test before. Without retries a failure shows after one
  // call, and the infinite gcTime keeps queries that no hook watches.
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  getAcademySubject.mockReset().mockResolvedValue(academyReply('국어'));
  getCategories.mockReset().mockResolvedValue({ isSuccess: true, list: [{ id: 1 } as never] });
});

test('has empty lists first, then the tables, whose lists stay the same', async () => {
  const { result, rerender } = await draw();
  await waitFor(() => expect(result.current.personalities).toHaveLength(12));
  // Nobody has read the subjects so far; the getter in the next expectation asks for them.
  expect(getAcademySubject).not.toHaveBeenCalled();
  await waitFor(() => expect(result.current.academySubjects).toHaveLength(1));

  const codes = result.current;
  expect(codes.states).toBe(DefaultCommonCode.addresses);
  expect(codes.addresses).toHaveLength(5066);
  // The flat rows point to the same city objects as the nested table and do not copy them.
  expect(codes.addresses[0].city).toBe(codes.states[0].cities[0]);
  expect(codes.subjects).toHaveLength(190);
  expect(codes.universityMajors).toHaveLength(117);
  expect(codes.listFormUniversityMajors).toEqual(
    codes.universities
      .flatMap(({ campuses }) => campuses.flatMap(({ departments }) => departments))
      .flatMap(({ major }) => major ?? []),
  );

  const { addresses, subjects, universityMajors } = codes;
  await rerender({});
  expect(result.current.addresses).toBe(addresses);
  expect(result.current.subjects).toBe(subjects);
  // Even a second hook gets the same array, as the list belongs to its source table and not to the
  // hook that read it.
  expect((await draw()).result.current.universityMajors).toBe(universityMajors);
  expect(getAcademySubject).toHaveBeenCalledTimes(1);
});

test('loads the learning categories for a caller with a role, and then serves every caller', async () => {
  const { result } = await draw();
  await waitFor(() => expect(result.current.personalities).toHaveLength(12));
  expect(getCategories).not.toHaveBeenCalled();
  expect(result.current.learningContentCategories).toEqual([]);

  await draw('tutor');
  await waitFor(() => expect(result.current.learningContentCategories).toHaveLength(1));
  expect(getCategories.mock.calls).toEqual([['tutor']]);
  // The role is no part of the query key, so the list loaded for the tutor serves the parent
  // without a second request.
  expect((await draw('parent')).result.current.learningContentCategories).toHaveLength(1);
  expect(getCategories).toHaveBeenCalledTimes(1);
});

test('keeps the copy of the last run after a failure, and loads again for the next caller', async () => {
  // Stands for the copy that an earlier run left; it fills the list while the request fails.
  await CodeService.set('academy_code', academyReply('지난 과목'));
  getAcademySubject.mockResolvedValue(failure);

  const { result } = await draw();
  await waitFor(() => expect(result.current.academySubjects[0]?.name).toBe('지난 과목'));
  // Only when no query is running does the next check prove that the failed reply left the copy
  // alone.
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(await CodeService.get('academy_code')).toEqual(academyReply('지난 과목'));

  getAcademySubject.mockResolvedValue(academyReply('새 과목'));
  // The failed query holds no data, so a new caller makes it load again. The first hook watches
  // the same query and gets the new subjects too.
  const next = await draw();
  await waitFor(() => expect(next.result.current.academySubjects[0]?.name).toBe('새 과목'));
  expect(result.current.academySubjects[0]?.name).toBe('새 과목');
  // The copy is written without being awaited by the load, so it may arrive after the list does.
  await waitFor(async () =>
    expect(await CodeService.get('academy_code')).toEqual(academyReply('새 과목')),
  );
});

test('writes the built-in table once and uses that copy where the table cannot be loaded', async () => {
  await keepCommonCode(DefaultCommonCode, 0);
  const setText = jest.spyOn(CodeService, 'setText');
  // The version stored by the first call matches, so this one returns before it writes.
  await keepCommonCode(DefaultCommonCode, 0);
  expect(setText).not.toHaveBeenCalled();

  // The device copy of the common table is read only after its load has failed, which this
  // rejection brings about.
  const getAllCode = jest.spyOn(CommonApiService, 'getAllCode').mockRejectedValue(new Error());
  const { result } = await draw();
  await waitFor(() => expect(result.current.universities).toHaveLength(1916));
  // Equal in content but not the same object, because the copy was read back from stored text.
  expect(result.current.states).toEqual(DefaultCommonCode.addresses);
  getAllCode.mockRestore();
});
