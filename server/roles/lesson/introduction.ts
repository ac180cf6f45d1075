/*
 * Keeps what a tutor tells about themselves: facts, pass note, class photos and videos. A save
 * turns ids into named records, merges them into the stored tutor with patchTutor and puts the
 * result back into town.tutors. The pass note, photos and videos are instead changed in place on
 * the stored tutor. Writes of facts, photos and videos first compare the user named in the call
 * with the tutor and refuse when they differ.
 */
import type { ClassInfoVideo, TutorPassNote } from '@/records/tutor';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedPassCodes, namedSchool, namedUniversityGrade } from '../../codes';
import type { Account } from '../../records/account';
import { patchTutor, type StoredTutor, type TutorPatch } from '../../records/tutor';
import type { Town } from '../../town';
import { tutorSeenBy } from '../../views/tutor';
import { wholeClassInfo } from '../../views/whole';

/** The editors and the signup write some members as ids. */
export interface WrittenTutor extends TutorPatch {
  univGradeId?: Id | null;
  highschoolId?: Id | null;
  middleschoolId?: Id | null;
}

/**
 * The three ids are split off, so they never reach the stored record. A null or absent id spreads
 * nothing and leaves that member to the rest of the patch; a given id overrides a member of the
 * same name.
 */
function namedTutor({ univGradeId, highschoolId, middleschoolId, ...patch }: WrittenTutor) {
  return {
    ...patch,
    ...(univGradeId != null && { univGrade: namedUniversityGrade(univGradeId) }),
    ...(highschoolId != null && { highschool: namedSchool('highschools', highschoolId) }),
    ...(middleschoolId != null && { middleschool: namedSchool('middleschools', middleschoolId) }),
  };
}

/**
 * The tutor takes the id of the account, which is why other code here can look up one by the id of
 * the other.
 */
export function addTutor(town: Town, owner: Account, written: WrittenTutor): StoredTutor {
  const empty: StoredTutor = {
    id: owner.id,
    lessonRequirementState: 'needed',
    classInfo: {},
    matchingCareers: [],
    etcCareers: [],
    // Nothing is hidden before the tutor says so.
    openMiddleSchool: true,
    openHighSchool: true,
    openHighSchoolScore: true,
  };
  return town.tutors.add(patchTutor(empty, namedTutor(written)));
}

/**
 * Hands out the stored record itself, so callers that assign to it change the town.
 */
export function tutorOf(town: Town, id: Id | undefined): StoredTutor {
  const tutor = town.tutors.get(id);
  if (!tutor) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
  return tutor;
}

/** Photos and videos have operations of their own: a save of the other facts leaves them. */
const withoutPictures = (classInfo: TutorPatch['classInfo']) =>
  classInfo && { ...classInfo, photos: null, videos: null };

function modify({ town, body }: Call) {
  const patch = namedTutor(body<WrittenTutor>('tutor')) as TutorPatch & { user?: { id: Id } };
  const tutor = tutorOf(town, patch.id ?? undefined);
  // Runs before anything is written, so a refused save changes nothing.
  if (!sameId(patch.user?.id, tutor.id)) throw new Refusal('내 소개서가 아니에요.');
  const { highschoolStudyGradeImages: images } = patch;
  town.tutors.add(
    patchTutor(tutor, {
      ...patch,
      // Who looks for nobody has no last places to offer: the app shows none from then on.
      ...(patch.lessonRequirementState === 'not_needed' && { lessonRecruitmentCount: 0 }),
      classInfo: withoutPictures(patch.classInfo),
      highschoolStudyGradeImages: images?.map((image) => town.keepPicture(image)),
    }),
  );
  // A null univInfo means the university was not touched, and its proof stays. Otherwise the proof
  // goes in two places: on the tutor, fetched again because the save has just replaced it, and
  // among the account's authentications.
  if (!patch.univInfo) return;
  // Whoever studies elsewhere has to prove it anew.
  town.tutors.get(tutor.id)!.univAuth = undefined;
  const account = town.member(tutor.id);
  account.authentications = account.authentications.filter(({ type }) => type !== 'auth_academic');
}

/**
 * Replaces the whole note, for POST and PATCH alike, so facts left out are gone. The user is split
 * off and not stored with it.
 */
function writePassNote({ town, body }: Call) {
  const { user, ...passNote } = body<TutorPassNote & { user: { id: Id } }>('passNote');
  tutorOf(town, user.id).passNote = { ...passNote, ...namedPassCodes(passNote) };
}

/** The tutor that a change names twice: both must be the same. */
function ownTutor({ town, whole, query }: Call): StoredTutor {
  // The query fills in for an id that the body leaves undefined, so a call may name the tutor in
  // either.
  const { tutorId = query.text('tutorId'), userId = query.text('userId') } = whole<{
    tutorId: Id;
    userId: Id;
  }>();
  const tutor = tutorOf(town, tutorId);
  if (!sameId(tutor.id, userId)) throw new Refusal('내 소개서가 아니에요.');
  return tutor;
}

export const introductionOperations: Operations = {
  'GET /api/lesson/tutor/:userId': ({ town, params }) => {
    // A member without an introduction gets an undefined tutor, not a refusal.
    const tutor = town.tutors.get(town.member(params.userId).id);
    return { tutor: tutor && tutorSeenBy(town, tutor, tutor.id) };
  },
  'PATCH /api/lesson/tutor': modify,
  'POST /api/lesson/tutor/passnote': writePassNote,
  'PATCH /api/lesson/tutor/passnote': writePassNote,
  'GET /api/lesson/tutor/classInformation': ({ town, query }) => ({
    classInfo: wholeClassInfo(tutorOf(town, query.text('userId')).classInfo),
  }),
  'POST /api/lesson/tutor/classInformation/photo': (call) => {
    const { classInfo } = ownTutor(call);
    const { photos = [] } = classInfo;
    // Kept before the comparison, since isSame is given two kept pictures. Just the last photo is
    // compared, as a repeated call follows directly on the lost one.
    const photo = call.town.pictures.keep(call.body<{ fileData: string }>('photo').fileData);
    const last = photos.at(-1);
    // What broke off is sent again.
    if (last && call.town.pictures.isSame(last, photo)) return { photo: last };
    classInfo.photos = [...photos, photo];
    return { photo };
  },
  'DELETE /api/lesson/tutor/classInformation/photo/:id': (call) => {
    const { classInfo } = ownTutor(call);
    // An id that is no longer there removes nothing, so a repeated delete does no harm.
    classInfo.photos = classInfo.photos?.filter(({ id }) => !sameId(id, call.params.id));
  },
  'POST /api/lesson/tutor/classInformation/video': (call) => {
    const { classInfo } = ownTutor(call);
    const { videos = [] } = classInfo;
    const written = call.body<ClassInfoVideo>('video');
    // What broke off is sent again: the same link is the same video.
    const held = videos.find(({ storageUrl }) => storageUrl === written.storageUrl);
    // The new id comes after the spread, so it wins over one sent along.
    const video = held ?? { ...written, id: call.town.nextId() };
    // New videos go to the front, while photos go to the end.
    if (!held) classInfo.videos = [video, ...videos];
    return { video };
  },
  'DELETE /api/lesson/tutor/classInformation/video/:id': (call) => {
    const { classInfo } = ownTutor(call);
    classInfo.videos = classInfo.videos?.filter(({ id }) => !sameId(id, call.params.id));
  },
};
