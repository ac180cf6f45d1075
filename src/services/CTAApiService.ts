/*
 * Reads the calls to action for a member, logs one of them by name and makes a check per mobile
 * platform. The calls share one client for the user server and put their parameters in the query,
 * the POST included.
 */
import type { CallToAction } from '@/records/cta';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

interface RoleOfUser {
  userId: Id;
  userRole?: UserRole;
}

const api = serverApi('UserServer');

export const CTAApiService = {
  List: ({ userId, userRole }: RoleOfUser, signal?: AbortSignal) =>
    api.get<{ list: CallToAction[] }>('/api/main/cta', { query: { userId, userRole }, signal }),

  // The caller's `name` goes out as `ctaName`; the log address expects no body from here.
  Log: ({ userId, userRole, name }: RoleOfUser & { name: string }, signal?: AbortSignal) =>
    api.post('/api/main/cta/log', { query: { userId, userRole, ctaName: name }, signal }),

  mainCheck: ({ userId, os, test }: { userId: Id; os: 'android' | 'ios'; test?: boolean }) =>
    api.get('/api/main/check', { query: { userId, os, test } }),
};
