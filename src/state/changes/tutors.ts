import type { ClassInfo, ClassInfoPhoto, LessonTutor, TutorPassNote } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';
import { withOwnChanges, withOwnEntries } from '@/utils/ownChanges';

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

/** What was changed in a form since it was `opened`, and what the server has refused meanwhile. */
function ownChanges<Part extends Written>(written: Part, opened?: Partial<Part>, now?: Part): Part {
  if (!opened) return written;
  const unsaved = new Map<string, unknown>(Object.entries(store.get(UnsavedTutorState)));
  const refused = Object.entries(written).filter(([name]) => unsaved.get(name) !== undefined);
  return { ...withOwnChanges(written, opened, now), ...Object.fromEntries(refused) };
}

/**
 * The server takes the class information only as a whole. `opened` is what it said when somebody
 * began to change it.
 */
export async function saveClassInfo(written: Partial<ClassInfo>, opened?: ClassInfo) {
  const { subjects } = written;
  const own = (now?: ClassInfo) => ({
    ...ownChanges(written, opened, now),
    ...(subjects &&
      opened && { subjects: withOwnEntries(subjects, opened.subjects, now?.subjects) }),
  });
  const answer = await saveTutor(ownTutor(), {
    isWhole: true,
    changes: ({ classInfo }) => ({ classInfo: { ...classInfo, ...own(classInfo) } }),
    send: ({ classInfo }, { tutorId, userId }) =>
      LessonTutorApiService.ModifyTutor(tutorId, userId, { classInfo }),
  });
  keepTyped(written, answer);
  return answer;
}

export async function savePassNote(written: TutorPassNote, opened: TutorPassNote = {}) {
  const answer = await saveTutor(ownTutor(), {
    isWhole: true,
    changes: ({ passNote }) => ({
      passNote: { ...passNote, ...withOwnChanges(written, opened, passNote) },
    }),
    send({ passNote = written }, { tutorId, userId }) {
      const isKnown = 'passNote' in (tutors.get(tutorId) ?? {});
      return LessonTutorApiService[isKnown ? 'modifyPassNote' : 'writePassNote'](userId, passNote);
    },
  });
  keepTyped({ passNote: written }, answer);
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

export interface Form {
  /** The record with which a form began. What was not changed there goes out as it is by now. */
  opened?: Partial<LessonTutor>;
  /** Where the server calls the members otherwise. */
  toPatch?: (written: Partial<LessonTutor>) => object;
}

export async function modifyTutor(
  owner: Partial<Owner>,
  written: Partial<LessonTutor>,
  { opened, toPatch = (tutor) => tutor }: Form = {},
) {
  const isNewUniversity = 'univInfo' in written;
  const answer = await saveTutor(owner, {
    isWhole: !!opened,
    changes: (now) => ({
      ...ownChanges(written, opened, now),
      ...(isNewUniversity && { univAuthStatus: undefined, univAuth: undefined }),
    }),
    send(tutor, { tutorId, userId }) {
      const names = Object.keys(written) as (keyof LessonTutor)[];
      const patch = toPatch(Object.fromEntries(names.map((name) => [name, tutor[name]])));
      return LessonTutorApiService.ModifyTutor(tutorId, userId, patch);
    },
  });
  if (answer.isSuccess && isNewUniversity) studiesChanged();
  // The record gets the addresses of new pictures: it would send them again otherwise.
  if (answer.isSuccess && written.highschoolStudyGradeImages?.some(({ fileData }) => fileData)) {
    await reloadTutor(owner.userId!);
  }
  keepTyped(written, answer);
  return answer;
}
