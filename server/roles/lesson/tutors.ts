import { sameId } from '@/utils/ids';
import type { Call, Operations } from '../../call';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import type { StoredTutor } from '../../records/tutor';
import type { Town } from '../../town';
import { offerSeenBy } from '../../views/offer';
import { tutorSeenBy } from '../../views/tutor';
import { tutorOf } from './introduction';
import { oneOf } from './search';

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

export const tutorOperations: Operations = {
  'GET /api/lesson/tutor': (call) => (call.query.text('tutorId') ? detail(call) : search(call)),
  'GET /api/lesson/tutor/ranking': rank,
  'POST /api/lesson/bookmark': ({ town, query }) =>
    town.setTie(town.bookmarks, query.text('userId')!, query.text('targetTutorId')!, true),
  'DELETE /api/lesson/bookmark': ({ town, query }) =>
    town.setTie(town.bookmarks, query.text('userId')!, query.text('targetTutorId')!, false),
};
