import { replaceEqualDeep } from '@tanstack/react-query';

import type { ClassInfo, ClassInfoPhoto, LessonTutor, TutorPassNote } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { MyLessonTutorDetailState } from '../atoms/lessons';
import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { learnRecords, type Save, saveRecord, tutors } from '../records';
import { saveSessionTutor } from '../session/consents';
import { sharedAtom } from '../sharedAtom';
import { store } from '../store';
import { dropCall, putCallFirst } from './calls';

const NOT_SAVED = '소개서를 불러오지 못해 저장하지 못했어요.\n잠시 후 다시 시도해 주세요.';

interface Owner {
  tutorId: Id;
  userId: Id;
}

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
async function reload(userId: Id) {
  const askedAt = performance.now();
  const { isSuccess, tutor } = await LessonTutorApiService.GetMyTutor(userId);
  if (!isSuccess || !tutor?.id || !sameId(store.get(LoginUserIDState), userId)) return undefined;
  store.set(learnRecords, tutors, tutor, askedAt);
  return tutor;
}

/** The introduction may have come into being since the page asked for it. */
async function findOwner(userId: Id | undefined): Promise<Owner | undefined> {
  const tutor = userId && (await reload(userId));
  if (!tutor) return undefined;
  store.set(MyLessonTutorDetailState, tutor);
  return { tutorId: tutor.id, userId };
}

/**
 * The one way in which changes of the tutor's own introduction are saved. They show at once and go
 * out one by one; a failure is told wherever the tutor is by then, and leaves the screen again.
 */
export async function saveTutor<Answer>(
  { tutorId, userId }: Partial<Owner>,
  save: Omit<Save<LessonTutor, Answer>, 'send'> & {
    send: (tutor: LessonTutor, owner: Owner) => Promise<ServiceResult<Answer>>;
  },
): Promise<ServiceResult<Answer>> {
  // Nothing is waited for where the change can show at once.
  const owner = tutorId && userId ? { tutorId, userId } : await findOwner(userId);
  if (!owner) {
    NormalToast(NOT_SAVED);
    return { isSuccess: false } as ServiceResult<Answer>;
  }
  const answer = await saveRecord(tutors, owner.tutorId, {
    ...save,
    send: (tutor) => save.send(tutor, owner),
  });
  if (answer.isSuccess) await tellSession(owner.tutorId);
  else if (answer.isUnanswered) await reload(owner.userId);
  else NormalToast(answer.systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);
  return answer;
}

type Written = Partial<ClassInfo & LessonTutor>;

/**
 * What the tutor wrote and the server did not take. The page shows what the server has; whoever
 * opens the form again finds the own words there.
 */
export const UnsavedTutorState = sharedAtom<Written>('UnsavedTutorState', {});

const keepTyped = (written: Written, { isSuccess }: ServiceResult) =>
  store.set(UnsavedTutorState, (held) => {
    const saved = Object.keys(written).map((member) => [member, undefined]);
    return { ...held, ...(isSuccess ? Object.fromEntries(saved) : written) };
  });

/** The introduction of the signed-in tutor. */
export const ownTutor = (): Partial<Owner> => ({
  tutorId: store.get(MyLessonTutorDetailState)?.id,
  userId: store.get(LoginUserIDState),
});

/** The server takes the class information only as a whole. */
export async function saveClassInfo(changes: Partial<ClassInfo>) {
  const answer = await saveTutor(ownTutor(), {
    changes: ({ classInfo }) => ({ classInfo: { ...classInfo, ...changes } }),
    send: ({ classInfo }, { tutorId, userId }) =>
      LessonTutorApiService.ModifyTutor(tutorId, userId, { classInfo }),
  });
  keepTyped(changes, answer);
  return answer;
}

export async function savePassNote(passNote: TutorPassNote) {
  const answer = await saveTutor(ownTutor(), {
    changes: { passNote },
    send(_, { tutorId, userId }) {
      const isKnown = 'passNote' in (tutors.get(tutorId) ?? {});
      return LessonTutorApiService[isKnown ? 'modifyPassNote' : 'writePassNote'](userId, passNote);
    },
  });
  keepTyped({ passNote }, answer);
  return answer;
}

const withPhotos =
  (change: (photos: ClassInfoPhoto[]) => ClassInfoPhoto[]) =>
  ({ classInfo }: LessonTutor) => ({
    classInfo: { ...classInfo, photos: change(classInfo?.photos ?? []) },
  });

/** The photo shows at once; by its id, which the server gives, it can be removed again. */
export const addClassPhoto = ({ fileData, fileUrl }: Required<Picture>) =>
  saveTutor(ownTutor(), {
    changes: withPhotos((photos) => [...photos, { fileUrl }]),
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.AddClassInfoPhoto(tutorId, userId, fileData),
    learn: ({ photo }) => withPhotos((photos) => (photo ? [...photos, photo] : photos)),
  });

export const removeClassPhoto = (photoId: Id) =>
  saveTutor(ownTutor(), {
    changes: withPhotos((photos) => photos.filter(({ id }) => !sameId(id, photoId))),
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.RemoveClassInfoPhoto(tutorId, userId, photoId),
  });

/** Whoever studies elsewhere has to prove it anew. */
function studiesChanged() {
  void saveSessionTutor({ authAtOnce: false });
  dropCall({ name: 'user_auth_completed' });
  dropCall({ name: 'user_auth_academic_rejected' });
  putCallFirst({ id: 0, name: 'user_auth_not_completed', landing: 'user_auth' });
}

/** `shown` is how the record reads with the change, where the server calls its members otherwise. */
export async function modifyTutor(
  owner: Partial<Owner>,
  patch: object,
  shown: Partial<LessonTutor> = patch,
) {
  const isNewUniversity = 'univInfo' in patch;
  const answer = await saveTutor(owner, {
    changes: isNewUniversity ? { ...shown, univAuthStatus: undefined, univAuth: undefined } : shown,
    send: (_, { tutorId, userId }) => LessonTutorApiService.ModifyTutor(tutorId, userId, patch),
  });
  if (answer.isSuccess && isNewUniversity) studiesChanged();
  // The record gets the addresses of new pictures: it would send them again otherwise.
  if (answer.isSuccess && shown.highschoolStudyGradeImages?.some(({ fileData }) => fileData)) {
    await reload(owner.userId!);
  }
  keepTyped(shown, answer);
  return answer;
}
