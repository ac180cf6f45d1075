import type { ClassInfo, ClassInfoPhoto, LessonTutor, TutorPassNote } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';

import { tutors } from '../records';
import { saveSessionTutor } from '../session/consents';
import { sharedAtom } from '../sharedAtom';
import { store } from '../store';
import { dropCall, putCallFirst } from './calls';
import { type Owner, ownTutor, reloadTutor, saveTutor } from './saveTutor';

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

/**
 * `shown` is how the record reads with the change, where the server calls its members otherwise.
 */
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
    await reloadTutor(owner.userId!);
  }
  keepTyped(shown, answer);
  return answer;
}
