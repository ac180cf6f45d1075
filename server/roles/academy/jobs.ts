/*
 * Serves job offers to tutors: search, their own lists, bookmarks, reports and advertised jobs.
 * The `renewlist` route takes one of three paths: a single job by its id, one of the tutor's own
 * lists, or the open search. Both kinds of list leave out blocked academies and are sorted by rank
 * before the job views shape the rows. Applications use the lookup and the test for closed jobs
 * from here too.
 */
import { Refusal, type Operations } from '../../call';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import type { StoredJob } from '../../records/academy';
import type { Town } from '../../town';
import { academySeen, applyFor, jobListedFor, jobSeenBy } from '../../views/job';
import { mentions, oneOf, regionFits } from '../lesson/search';

const subjects = ['국어', '영어', '수학', '과학', '사회', '논술', '코딩', '미술', '음악', '체육'];
/**
 * The code is the place in the list, counted from 1, so 수학 has the code 3. A new order would
 * change what the codes mean.
 */
const subjectList = subjects.map((name, i) => ({ code: String(i + 1), name }));

/**
 * Throws for an unknown id, so callers can use the job without a test of their own.
 */
export function jobOf(town: Town, id: string | undefined): StoredJob {
  const job = town.jobOffers.get(id);
  if (!job) throw new Refusal('채용공고를 찾을 수 없어요.');
  return job;
}

/** The academy looks for nobody any more. */
export const isClosed = ({ offer_state, end_date }: StoredJob) =>
  offer_state === 'closed' || (!!end_date && Date.parse(end_date) < Date.now());

/** Academies that the tutor has blocked are in no list. */
const isShownTo =
  (town: Town, tutorId: string | undefined) =>
  ({ academyId }: Pick<StoredJob, 'academyId'>) =>
    !town.hasMark(town.blocks, tutorId, academyId);

/** The tutor's own lists. */
const ownLists: Record<string, (town: Town, job: StoredJob, tutorId: string) => boolean> = {
  // The jobs that the tutor has bookmarked.
  zzim: (town, job, tutorId) => town.hasMark(town.jobBookmarks, tutorId, job.id),
  // Jobs whose room was begun by the academy, whether or not the tutor has answered.
  get: (town, job, tutorId) => applyFor(town, job.id, tutorId)?.apply_type === 'academy',
  // Jobs applied for, including accepted offers, until the tutor leaves the room.
  done(town, job, tutorId) {
    const apply = applyFor(town, job.id, tutorId);
    return !!apply?.apply_at && !apply.hasLeft;
  },
};

/**
 * The keyword, region, subject and pay filters must all fit. Subjects and pay types that are not
 * asked for let the job through; within one of these two filters a single match is enough.
 */
function isFound(town: Town, job: StoredJob, query: Query) {
  const academy = town.jobAcademies.get(job.academyId);
  const taught = job.list_department ?? [];
  // Both the listed subject and the one written in by hand are searched.
  const names = taught.flatMap(({ subject_name, subject_etc }) => [subject_name, subject_etc]);
  const codes = query.list('subjectIds');
  // Departments hold names, not codes, so the codes are translated first: `subjectIds` of 3 looks
  // for 수학 among the names. Codes that are not in the table match no job.
  const wanted = subjectList.filter(({ code }) => codes.includes(code));
  const pay = taught.flatMap(({ list_salary = [] }) => list_salary);
  const payTypes = query.list('salaryType');
  return (
    mentions(query.text('keyword'), academy?.name, job.title, ...names) &&
    regionFits(query, academy?.region) &&
    (!codes.length || wanted.some(({ name }) => mentions(name, ...names))) &&
    (!payTypes.length || pay.some(({ salary_type }) => oneOf(payTypes, salary_type)))
  );
}

/** Those that stand out come first, then the newest. */
const byRank = (a: StoredJob, b: StoredJob) =>
  Number(b.is_vip ?? 0) - Number(a.is_vip ?? 0) || b.id - a.id;

export const jobOperations: Operations = {
  'GET /common/getSubject': () => ({ data: { list_subject: subjectList } }),
  'GET /velmoacademy/getAcademyInfo': ({ town, query }) => {
    const academy = town.jobAcademies.get(query.text('academy_id'));
    if (!academy) throw new Refusal('학원을 찾을 수 없어요.');
    return { data: { velmoacademy: academySeen(academy) } };
  },
  'GET /jobOffer/mylist': ({ town, query }) => ({
    data: {
      list_job_offer: town.jobOffers
        .filter((job) => job.academyId === query.text('academy_id') && !isClosed(job))
        .map((job) => jobListedFor(town, job)),
    },
  }),
  'GET /jobOffer/renewlist': ({ town, query }) => {
    const tutorId = query.text('tutorId');
    const jobOfferId = query.text('jobOfferId');
    // A job asked for by id is answered even when it is closed or its academy is blocked, as the
    // filters below are not reached.
    if (jobOfferId) return { data: { item: jobSeenBy(town, jobOf(town, jobOfferId), tutorId) } };

    const type = query.text('type');
    // An unknown type finds no own list and falls through to the open search.
    const isOwn = type && ownLists[type];
    const found = town.jobOffers
      .filter(isShownTo(town, tutorId))
      .filter((job) =>
        isOwn ? isOwn(town, job, tutorId ?? '') : !isClosed(job) && isFound(town, job, query),
      )
      .sort(byRank);
    // Own lists come whole and may hold closed jobs; only the search is cut into pages, and that
    // after sorting, so that the ranking runs across pages.
    const rows = isOwn ? found : pageOf(found, query.page);
    return { data: { list: rows.map((job) => jobListedFor(town, job, tutorId)) } };
  },
  'POST /jobOffer/zzim': ({ town, query }) => {
    // The lookup comes first, so an unknown job is refused before a mark is set.
    const { id } = jobOf(town, query.text('jobOfferId'));
    town.setMark(town.jobBookmarks, town.member(query.text('tutorId')).id, id, true);
  },
  'DELETE /jobOffer/zzim': ({ town, query }) => {
    const { id } = jobOf(town, query.text('jobOfferId'));
    town.setMark(town.jobBookmarks, town.member(query.text('tutorId')).id, id, false);
  },
  'POST /jobOffer/report': ({ town, query }) => town.log('jobReport', query.values),
  'GET /velmoacademyAd/exposureList': ({ town, query }) => {
    const tutorId = query.text('userId');
    // Closed jobs are no longer advertised, and the region filter goes by the academy, not by the
    // job.
    const jobs = town.jobOffers
      .filter((job) => !!job.isAdvertised && !isClosed(job))
      .filter(isShownTo(town, tutorId))
      .filter((job) => regionFits(query, town.jobAcademies.get(job.academyId)?.region))
      .map((job) => jobListedFor(town, job, tutorId));
    // Banners take the shape of a list row, with the banner's own id as `job_offer_id`; the flag
    // that chose them is left out.
    const banners = town.adBanners
      .filter(({ isForTutors }) => isForTutors)
      .map(({ isForTutors: _, ...velmoAdBanner }) => ({
        job_offer_id: velmoAdBanner.id,
        velmoAdBanner,
      }));
    // Jobs come before banners.
    return { data: { list_job_offer: [...jobs, ...banners] } };
  },
  'POST /velmoacademyAd/setAdExposure': ({ town, query, whole }) =>
    town.log('exposure', { tutorId: query.text('tutor_id'), ...whole<object>() }),
};
