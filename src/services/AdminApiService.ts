import { serverApi } from './serverApi';

const api = serverApi('AdminServer');

interface Item {
  item: { id: number; name: string };
}

/** What members miss in the lists, and type in themselves. */
export const AdminApiService = {
  AddUniversity: (name: string) =>
    api.post<Item>('/api/admin/university/addUniversity', { query: { name, isAdmin: false } }),

  AddCampus: (univId: number, name: string, stateId?: string) =>
    api.post<Item>('/api/admin/university/addCampus', {
      query: { name, univId, stateId, isAdmin: false },
    }),

  AddDepartment: (campusId: number, name: string, majorId?: number) =>
    api.post<Item>('/api/admin/university/addDepartment', {
      query: { name, campusId, majorId, isAdmin: false },
    }),

  /** Asks for a subject that its group lacks. */
  AddSubject: (subjectName: string, groupKey: string) =>
    api.post('/api/admin/subject/suggestSubject', { query: { subjectName, groupKey } }),
};
