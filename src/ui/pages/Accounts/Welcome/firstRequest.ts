import type { LoginUser } from '@/records/user';
import type { Id } from '@/utils/ids';

/** The request that came with the signup, when its details can be asked for. */
export function firstRequestOf(account: Pick<LoginUser, 'requests'> | undefined) {
  // The server names the grade by its id alone, or as a record.
  const request: { id?: Id; lessonGradeId?: number; lessonGrade?: { id?: number } } | undefined =
    account?.requests?.[0];
  const lessonGradeId = request?.lessonGradeId || request?.lessonGrade?.id;
  return request?.id && lessonGradeId ? { requestId: request.id, lessonGradeId } : undefined;
}
