import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import type { LoginUser } from '@/records/user';
import { isOpen } from '@/rules/request';

export type ConsultationBar = 'notWanted' | 'ask' | 'history' | 'none';

/**
 * What a student or parent can do on a tutor's page. Each of the member's requests carries the
 * offer between the two; without the list nothing is known yet.
 */
export function consultationBarOf(
  { lessonRequirementState }: Pick<LessonTutor, 'lessonRequirementState'>,
  requests: readonly LessonRequest[] | undefined,
): ConsultationBar {
  if (lessonRequirementState === 'not_needed') return 'notWanted';
  if (requests?.some((request) => isOpen(request) && !request.offer)) return 'ask';
  return requests?.some(({ offer }) => offer?.chatRoomId) ? 'history' : 'none';
}

export type ConsultationGate = 'identity' | 'rules' | undefined;

/** What a student or parent still owes before a consultation. */
export function consultationGate(
  user: Pick<LoginUser, 'isAuth' | 'isAgreeStandardRule'>,
  { identity, consent }: { identity?: boolean; consent?: boolean },
): ConsultationGate {
  if (!user.isAuth && !identity) return 'identity';
  return user.isAgreeStandardRule || consent ? undefined : 'rules';
}
