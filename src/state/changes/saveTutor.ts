import { replaceEqualDeep } from '@tanstack/react-query';

import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { MyLessonTutorDetailState } from '../atoms/lessons';
import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { changesOf, learnRecords, type Save, saveRecord, tutors } from '../records';
import { saveSessionTutor } from '../session/consents';
import { store } from '../store';

const NOT_SAVED = '소개서를 불러오지 못해 저장하지 못했어요.\n잠시 후 다시 시도해 주세요.';

export interface Owner {
  tutorId: Id;
  userId: Id;
}

/** The introduction of the signed-in tutor. */
export const ownTutor = (): Partial<Owner> => ({
  tutorId: store.get(MyLessonTutorDetailState)?.id,
  userId: store.get(LoginUserIDState),
});

/** The session tells a few facts of the tutor's own introduction, too. */
async function tellSession(tutorId: Id) {
  const tutor = tutors.get(tutorId);
  const held = store.get(LoginUserState)?.tutors?.[0];
  if (!tutor || !held || !sameId(held.id, tutorId)) return;
  const { univInfo, univGrade, attendingState, univAuthStatus, isEscrowAgreed, classInfo } = tutor;
  const { subjects, addresses } = classInfo ?? {};
  const facts = {
    ...held,
    ...{ univInfo, univGrade, attendingState, univAuthStatus, isEscrowAgreed },
    classInfo: { ...held.classInfo, subjects, addresses },
  };
  if (replaceEqualDeep(held, facts) !== held) await saveSessionTutor(facts);
}

/** After a failed exchange only the server knows what it has. */
export async function reloadTutor(userId: Id) {
  const askedAt = performance.now();
  const { isSuccess, tutor } = await LessonTutorApiService.GetMyTutor(userId);
  if (!isSuccess || !tutor?.id || !sameId(store.get(LoginUserIDState), userId)) return undefined;
  store.set(learnRecords, tutors, tutor, askedAt);
  return tutor;
}

/** The introduction may have come into being since the page asked for it. */
async function findOwner(userId: Id | undefined): Promise<Owner | undefined> {
  const tutor = userId && (await reloadTutor(userId));
  if (!tutor) return undefined;
  store.set(MyLessonTutorDetailState, tutor);
  return { tutorId: tutor.id, userId };
}

/** The same as `ownTutor`, also where no page has loaded the introduction yet. */
export async function findOwnTutor(): Promise<Partial<Owner>> {
  const own = ownTutor();
  return own.tutorId === undefined ? ((await findOwner(own.userId)) ?? own) : own;
}

/**
 * The one way in which changes of the tutor's own introduction are saved. They show at once and go
 * out one by one; a failure is told wherever the tutor is by then, and leaves the screen again.
 */
export async function saveTutor<Answer>(
  { tutorId, userId }: Partial<Owner>,
  save: Omit<Save<LessonTutor, Answer>, 'send'> & {
    send: (tutor: LessonTutor, owner: Owner) => Promise<ServiceResult<Answer>>;
    /** It sends more than what changes: the rest is read anew, as another device may have changed it. */
    isWhole?: boolean;
  },
): Promise<ServiceResult<Answer>> {
  // Nothing is waited for where the change can show at once.
  const owner = tutorId && userId ? { tutorId, userId } : await findOwner(userId);
  if (!owner) {
    NormalToast(NOT_SAVED);
    return { isSuccess: false } as ServiceResult<Answer>;
  }
  const answer = await saveRecord<LessonTutor, Answer>(tutors, owner.tutorId, {
    ...save,
    async send(tutor) {
      if (!save.isWhole) return save.send(tutor, owner);
      const now = await reloadTutor(owner.userId);
      if (!now) return { isSuccess: false, systemMessage: NOT_SAVED } as ServiceResult<Answer>;
      return save.send({ ...now, ...changesOf(save.changes, now) }, owner);
    },
  });
  if (answer.isSuccess) await tellSession(owner.tutorId);
  else if (answer.isUnanswered) await reloadTutor(owner.userId);
  else NormalToast(answer.systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);
  return answer;
}
