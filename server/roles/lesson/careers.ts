/*
 * Keeps two lists of a tutor's experience: matchingCareers, drawn from deals made here, and
 * etcCareers, which the tutor writes. No career is made at the moment of a deal. Instead
 * matchingCareersOf adds the missing ones whenever the list is read or one of its careers is
 * saved. What the tutor writes for either list passes through fromWritten, which turns the ids of
 * grade and subject into named records and keeps the pictures.
 */
import { isDeepStrictEqual } from 'node:util';
import type { LessonCareer } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedGrade, namedSubjects } from '../../codes';
import type { StoredTutor } from '../../records/tutor';
import type { Town } from '../../town';
import { requestSeenBy } from '../../views/request';
import { tutorOf } from './introduction';

/**
 * The form sends grade, department and subject as ids. fromWritten takes them off, so they are not
 * stored under these names.
 */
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
  // What broke off is sent again: the same words are the same career.
  const isSame = (held: LessonCareer) =>
    isDeepStrictEqual({ ...held, id: 0, images: 0 }, { ...written, id: 0, images: 0 });
  // Only a career without an id is looked up, as one with an id is an edit. Id and pictures are
  // left out of the comparison, so the same words with other pictures also give back the career
  // already held.
  const known = id ? undefined : tutor.etcCareers.find(isSame);
  if (known) return { career: known };
  const career = { ...written, id: id || town.nextId() };
  // An edited career keeps its place in the list, and a new one goes to the front.
  tutor.etcCareers = id
    ? tutor.etcCareers.map((held) => (sameId(held.id, id) ? career : held))
    : [career, ...tutor.etcCareers];
  return { career };
}

/** Every regular or short-term deal is a career, also before the tutor tells more of it. */
function matchingCareersOf(town: Town, tutor: StoredTutor) {
  const offers = town.offers.filter(({ tutorId }) => tutorId === tutor.id);
  for (const { matchings, requestId } of offers) {
    // The request may be gone, in which case the career is made without gender and grade.
    const { gender, lessonGrade, lessonGradeDepartment } = town.requests.get(requestId) ?? {};
    for (const deal of matchings) {
      const isKnown = tutor.matchingCareers.some(({ matching }) => sameId(matching.key, deal.key));
      // Adds a deal once, by its key, and only when it is completed. Demo classes are left out.
      if (isKnown || !deal.completedAt || deal.lessonType === 'demo_class') continue;
      const career = { matching: deal, gender, lessonGrade, lessonGradeDepartment };
      tutor.matchingCareers = [career, ...tutor.matchingCareers];
    }
  }
  // Builds copies for the answer and leaves the stored careers as they are, so the offer and
  // request shown are read afresh from the town.
  return tutor.matchingCareers.map((career) => {
    const { key, class_, subjects } = career.matching;
    // If none of the tutor's offers holds the deal, the offer stored with the career is shown
    // instead. In the class below, its own subjects win over those of the deal, because they are
    // spread later.
    const offer = offers.find(({ matchings }) => matchings.some((deal) => sameId(deal.key, key)));
    const request = offer && town.requests.get(offer.requestId);
    return {
      ...career,
      matching: {
        ...career.matching,
        class_: class_ && { subjects, ...class_ },
        offer: offer
          ? { id: offer.id, request: request && requestSeenBy(town, request, tutor.id) }
          : career.matching.offer,
      },
    };
  });
}

function saveMatchingCareer({ town, body, whole }: Call) {
  const { matchingKey, userId } = whole<{ matchingKey: Id; userId: Id }>();
  const tutor = tutorOf(town, userId);
  // Called for its effect: a deal the tutor has not listed yet gets its career here, so the search
  // below can find it.
  matchingCareersOf(town, tutor);
  const held = tutor.matchingCareers.find(({ matching }) => sameId(matching.key, matchingKey));
  if (!held) throw new Refusal('성사된 과외를 찾을 수 없어요.');
  // Changes the stored career in place. A grade or subject that was not sent is left out by
  // fromWritten, so the held one stays.
  return { career: Object.assign(held, fromWritten(town, body<WrittenCareer>('career'))) };
}

export const careerOperations: Operations = {
  'GET /api/lesson/tutor/matchingcareer': ({ town, query }) => ({
    list: matchingCareersOf(town, tutorOf(town, query.text('tutorId'))).filter(
      ({ isHidden }) => !isHidden,
    ),
  }),
  'POST /api/lesson/tutor/matchingcareer': saveMatchingCareer,
  'DELETE /api/lesson/tutor/matchingcareer/hidden': ({ town, query }) => {
    const { matchingCareers } = tutorOf(town, query.text('userId'));
    const key = query.text('matchingKey');
    // Hiding sets a flag instead of removing the career, because matchingCareersOf would add a
    // removed one again from its deal. Careers hidden earlier stay hidden.
    for (const career of matchingCareers) career.isHidden ||= sameId(career.matching.key, key);
  },
  'GET /api/lesson/tutor/etccareer': ({ town, query }) => ({
    list: tutorOf(town, query.text('userId')).etcCareers,
  }),
  'POST /api/lesson/tutor/etccareer': saveCareer,
  'PATCH /api/lesson/tutor/etccareer': saveCareer,
  'DELETE /api/lesson/tutor/etccareer': ({ town, query }) => {
    const tutor = tutorOf(town, query.text('userId'));
    // Deleting a career that is already gone changes nothing and raises no error.
    tutor.etcCareers = tutor.etcCareers.filter(({ id }) => !sameId(id, query.text('id')));
  },
};
