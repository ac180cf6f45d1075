import type { LessonCareer, TutorPassNote } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedGrade, namedSchool, namedSubjects, namedUniversityGrade } from '../../codes';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import type { Account } from '../../records/account';
import { patchTutor, type StoredTutor, type TutorPatch } from '../../records/tutor';
import type { Town } from '../../town';
import { offerSeenBy } from '../../views/offer';
import { tutorSeenBy } from '../../views/tutor';
import { oneOf } from './search';

/** The editors and the signup write some members as ids. */
export interface WrittenTutor extends TutorPatch {
  univGradeId?: Id | null;
  highschoolId?: Id | null;
  middleschoolId?: Id | null;
}

function namedTutor({ univGradeId, highschoolId, middleschoolId, ...patch }: WrittenTutor) {
  return {
    ...patch,
    ...(univGradeId != null && { univGrade: namedUniversityGrade(univGradeId) }),
    ...(highschoolId != null && { highschool: namedSchool('highschools', highschoolId) }),
    ...(middleschoolId != null && { middleschool: namedSchool('middleschools', middleschoolId) }),
  };
}

export function addTutor(town: Town, owner: Account, written: WrittenTutor): StoredTutor {
  const empty: StoredTutor = {
    id: owner.id,
    lessonRequirementState: 'needed',
    classInfo: {},
    matchingCareers: [],
    etcCareers: [],
  };
  return town.tutors.add(patchTutor(empty, namedTutor(written)));
}

function tutorOf(town: Town, id: Id | undefined): StoredTutor {
  const tutor = town.tutors.get(id);
  if (!tutor) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
  return tutor;
}

const ageOf = (birthday: string | undefined) =>
  birthday ? new Date().getFullYear() - new Date(birthday).getFullYear() : undefined;

function fits(town: Town, query: Query) {
  const keyword = query.text('keyword')?.toLowerCase();
  const subjectIds = query.list('subjectIds');
  const [stateIds, cityIds] = [query.list('stateIds'), query.list('cityIds')];
  const payPrice = query.number('payPrice');
  const method = query.text('lessonMethod');
  const [minAge = 0, maxAge = -1] = [query.number('minAge'), query.number('maxAge')];
  const viewerId = query.text('userId');

  return (tutor: StoredTutor): boolean => {
    const account = town.members.get(tutor.id);
    if (!account || account.deletedAt || account.isBlack || account.userRole !== 'tutor') {
      return false;
    }
    const { classInfo, univInfo, passNote } = tutor;
    const subjects = (classInfo.subjects ?? []).map(({ id }) => String(id));
    const age = ageOf(account.birthday) ?? 0;
    return (
      !town.hasTie(town.blocks, viewerId, account.id) &&
      !town.hasTie(town.blocks, account.id, viewerId) &&
      oneOf(query.list('gender'), account.gender) &&
      (payPrice === undefined || (classInfo.minPayPrice ?? 0) <= payPrice) &&
      (!subjectIds.length ||
        (query.flag('onlyAllSubject')
          ? subjectIds.every((id) => subjects.includes(id))
          : subjectIds.some((id) => subjects.includes(id)))) &&
      (!query.text('specializedSubjectId') ||
        (classInfo.subjects ?? []).some(
          ({ id, isSpecialized }) =>
            isSpecialized && sameId(id, query.text('specializedSubjectId')),
        )) &&
      (method !== 'online' || classInfo.canOnlineClass === true) &&
      (method !== 'offline' || classInfo.canOfflineClass === true) &&
      ((!stateIds.length && !cityIds.length) ||
        (classInfo.addresses ?? []).some(
          ({ id, cities }) =>
            stateIds.includes(id) ||
            (cities ?? []).some((city) => cityIds.includes(String(city.id))),
        )) &&
      oneOf(query.list('campusId'), univInfo?.campus?.id) &&
      oneOf(query.list('univGradeIds'), tutor.univGrade?.id) &&
      oneOf(query.list('passCategoryIds'), passNote?.passCategory?.id) &&
      oneOf(query.list('passTypeIds'), passNote?.passType?.id) &&
      oneOf(query.list('highschoolId'), tutor.highschool?.id) &&
      oneOf(query.list('middleschoolId'), tutor.middleschool?.id) &&
      (!query.flag('onlyGraduated') || tutor.attendingState === 'graduate') &&
      (!query.flag('onlyFreeDemoClass') || classInfo.demoClassState === 'free') &&
      (!query.flag('onlyCashReceipt') ||
        (tutor.listAuthDoc ?? []).some(
          ({ docType, state }) => docType === 'BUSINESS_LICENSE' && state === 'approved',
        )) &&
      age >= minAge &&
      (maxAge < 0 || age <= maxAge) &&
      (!keyword ||
        [account.nickname, univInfo?.name, classInfo.simpleIntroduction].some((text) =>
          text?.toLowerCase().includes(keyword),
        ))
    );
  };
}

function search({ town, query }: Call) {
  const userId = query.text('userId');
  const found = query.flag('isBookmarking')
    ? town.bookmarks
        .filter((bookmark) => bookmark.userId === userId)
        .reverse()
        .flatMap(({ targetId }) => town.tutors.get(targetId) ?? [])
    : town.tutors.filter(fits(town, query));
  return { list: pageOf(found, query.page).map((tutor) => tutorSeenBy(town, tutor, userId)) };
}

function detail({ town, query }: Call) {
  const tutor = tutorOf(town, query.text('tutorId'));
  const userId = query.text('userId');
  const mine = new Set(userId ? town.requestsOf(userId).map(({ id }) => id) : []);
  const offers = town.offers.filter(
    ({ tutorId, requestId }) => tutorId === tutor.id && mine.has(requestId),
  );
  const { videos = [], ...classInfo } = tutor.classInfo;
  return {
    tutor: {
      ...tutorSeenBy(town, tutor, userId),
      classInfo: { ...classInfo, videos: videos.filter((video) => video.publishedAt) },
      bookmarkCount: town.bookmarks.filter(({ targetId }) => targetId === tutor.id).length,
      offers: offers.map((offer) => ({
        ...offerSeenBy(town, offer, userId),
        request: { id: offer.requestId },
      })),
    },
  };
}

function rank({ town, query }: Call) {
  const userId = query.text('userId');
  const ranked = town.tutors
    .filter((tutor) => tutor.ranking !== undefined)
    .sort((a, b) => a.ranking! - b.ranking!)
    .slice(0, 50);
  return {
    list: ranked.map((tutor) => {
      const { user, ...record } = tutorSeenBy(town, tutor, userId);
      return { user: { ...user, tutors: [record] }, point: 12_000 - tutor.ranking! * 430 };
    }),
  };
}

function modify({ town, body }: Call) {
  const patch = namedTutor(body<WrittenTutor>('tutor')) as TutorPatch & { user?: { id: Id } };
  const tutor = tutorOf(town, patch.id ?? undefined);
  if (!sameId(patch.user?.id, tutor.id)) throw new Refusal('내 소개서가 아니에요.');
  const { highschoolStudyGradeImages: images } = patch;
  town.tutors.add(
    patchTutor(tutor, {
      ...patch,
      highschoolStudyGradeImages: images?.map((image) => town.keepPicture(image)),
    }),
  );
}

function writePassNote({ town, body }: Call) {
  const { user, ...passNote } = body<TutorPassNote & { user: { id: Id } }>('passNote');
  tutorOf(town, user.id).passNote = passNote;
}

/** The tutor that a change names twice: both must be the same. */
function ownTutor({ town, whole, query }: Call): StoredTutor {
  const { tutorId = query.text('tutorId'), userId = query.text('userId') } = whole<{
    tutorId: Id;
    userId: Id;
  }>();
  const tutor = tutorOf(town, tutorId);
  if (!sameId(tutor.id, userId)) throw new Refusal('내 소개서가 아니에요.');
  return tutor;
}

interface WrittenCareer extends LessonCareer {
  lessonGradeId?: number;
  lessonGradeDepartmentId?: number;
  subjectId?: Id;
}

const fromWritten = (
  town: Town,
  { lessonGradeId, lessonGradeDepartmentId, subjectId, ...career }: WrittenCareer,
) => ({
  ...career,
  images: career.images?.map((image: Picture) => town.keepPicture(image)),
  ...(lessonGradeId !== undefined && namedGrade(lessonGradeId, lessonGradeDepartmentId)),
  ...(subjectId !== undefined && { subject: namedSubjects([subjectId])[0] }),
});

function saveCareer({ town, body, whole }: Call) {
  const { id, userId } = whole<{ id: Id; userId: Id }>();
  const tutor = tutorOf(town, userId);
  const written = fromWritten(town, body<WrittenCareer>('career'));
  const career = { ...written, id: id || town.nextId() };
  tutor.etcCareers = [career, ...tutor.etcCareers.filter((held) => !sameId(held.id, id))];
  return { career };
}

function saveMatchingCareer({ town, body, whole }: Call) {
  const { matchingKey, userId } = whole<{ matchingKey: Id; userId: Id }>();
  const tutor = tutorOf(town, userId);
  const held = tutor.matchingCareers.find(({ matching }) => sameId(matching.key, matchingKey));
  if (!held) throw new Refusal('성사된 과외를 찾을 수 없어요.');
  return { career: Object.assign(held, fromWritten(town, body<WrittenCareer>('career'))) };
}

export const tutorOperations: Operations = {
  'GET /api/lesson/tutor': (call) => (call.query.text('tutorId') ? detail(call) : search(call)),
  'GET /api/lesson/tutor/ranking': rank,
  'GET /api/lesson/tutor/:userId': ({ town, params }) => {
    const tutor = tutorOf(town, params.userId);
    return { tutor: tutorSeenBy(town, tutor, tutor.id) };
  },
  'PATCH /api/lesson/tutor': modify,
  'POST /api/lesson/tutor/passnote': writePassNote,
  'PATCH /api/lesson/tutor/passnote': writePassNote,
  'GET /api/lesson/tutor/classInformation': ({ town, query }) => ({
    classInfo: tutorOf(town, query.text('userId')).classInfo,
  }),
  'POST /api/lesson/tutor/classInformation/photo': (call) => {
    const { classInfo } = ownTutor(call);
    const photo = call.town.pictures.keep(call.body<{ fileData: string }>('photo').fileData);
    classInfo.photos = [...(classInfo.photos ?? []), photo];
    return { photo };
  },
  'DELETE /api/lesson/tutor/classInformation/photo/:id': (call) => {
    const { classInfo } = ownTutor(call);
    classInfo.photos = classInfo.photos?.filter(({ id }) => !sameId(id, call.params.id));
  },
  'POST /api/lesson/tutor/classInformation/video': (call) => {
    const { classInfo } = ownTutor(call);
    const video = { ...call.body<object>('video'), id: call.town.nextId() };
    classInfo.videos = [video, ...(classInfo.videos ?? [])];
    return { video };
  },
  'DELETE /api/lesson/tutor/classInformation/video/:id': (call) => {
    const { classInfo } = ownTutor(call);
    classInfo.videos = classInfo.videos?.filter(({ id }) => !sameId(id, call.params.id));
  },
  'GET /api/lesson/tutor/matchingcareer': ({ town, query }) => ({
    list: tutorOf(town, query.text('tutorId')).matchingCareers.filter((one) => !one.isHidden),
  }),
  'POST /api/lesson/tutor/matchingcareer': saveMatchingCareer,
  'DELETE /api/lesson/tutor/matchingcareer/hidden': ({ town, query }) => {
    const { matchingCareers } = tutorOf(town, query.text('userId'));
    const key = query.text('matchingKey');
    for (const career of matchingCareers) career.isHidden ||= sameId(career.matching.key, key);
  },
  'GET /api/lesson/tutor/etccareer': ({ town, query }) => ({
    list: tutorOf(town, query.text('userId')).etcCareers,
  }),
  'POST /api/lesson/tutor/etccareer': saveCareer,
  'PATCH /api/lesson/tutor/etccareer': saveCareer,
  'DELETE /api/lesson/tutor/etccareer': ({ town, query }) => {
    const tutor = tutorOf(town, query.text('userId'));
    tutor.etcCareers = tutor.etcCareers.filter(({ id }) => !sameId(id, query.text('id')));
  },
  'POST /api/lesson/bookmark': ({ town, query }) =>
    town.setTie(town.bookmarks, query.text('userId')!, query.text('targetTutorId')!, true),
  'DELETE /api/lesson/bookmark': ({ town, query }) =>
    town.setTie(town.bookmarks, query.text('userId')!, query.text('targetTutorId')!, false),
};
