import type {
  PassCaseDepartment,
  PassCaseGradeGroup,
  PassCaseListType,
  PassCaseWriteBody,
  PassNote,
} from '@/records/passCase';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi } from './serverApi';

interface DepartmentsQuery {
  userId: Id;
  type: PassCaseListType;
  page: number;
  campusId?: number;
  majorId?: number;
}

const api = serverApi('CommunityServer');
const address = '/api/community/university';

export const PassCaseApiService = {
  GetPassList: (query: object, signal?: AbortSignal) =>
    api.get(`${address}/listKeyword`, { query, signal }),

  /** Also tells how many cases the member has written. */
  GetPassListbyId: (query: DepartmentsQuery, signal?: AbortSignal) =>
    api.get<{ list: PassCaseDepartment[]; myPasscaseCount: number }>(`${address}/list`, {
      query,
      signal,
    }),

  GetPassCaseByDept: (query: { departmentId: number }, signal?: AbortSignal) =>
    api.get<{ list: PassCaseGradeGroup[] }>(`${address}/passcase`, { query, signal }),

  GetPassNoteByDept: (
    query: { userId: Id; departmentId: number; page: number },
    signal?: AbortSignal,
  ) => api.get<{ list: PassNote[] }>(`${address}/passnote`, { query, signal }),

  univBookmark: (query: { userId: Id; departmentId: number; isBookmark: boolean }) =>
    api.post(`${address}/bookmark`, { query }),

  writePassCase(
    userId: Id,
    departmentId: number,
    univGradeId: number,
    highschoolType: string,
    score: string,
    passResult: string,
    passTypeId: number,
    passCategoryId: number,
    spec: string,
  ) {
    const passnote: PassCaseWriteBody = {
      user: { id: userId },
      univInfo: { campus: { department: { id: departmentId } } },
      univGrade: { id: univGradeId },
      highschoolType,
      score,
      passResult,
      passCategory: { id: passCategoryId },
      passType: { id: passTypeId },
      spec,
    };
    return api.post(`${address}/passcase`, { body: { passnote }, ...callerFindsOut });
  },
};
