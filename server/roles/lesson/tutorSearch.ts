/*
 * Finds tutors for a searching member, either by the filters of the query or from the member's
 * bookmarks. For a filtered search, fits reads the query and returns a test that each stored tutor
 * must pass, with region and studies handed to helpers of their own. A filter that was not sent
 * lets everybody pass. Both ways end in the same page cut and the same view for the member who
 * asks.
 */
import type { ClassInfo } from '@/records/tutor';
import { sameId } from '@/utils/ids';
import type { Call } from '../../call';
import { cityIdsOf, studiesOf } from '../../codes';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import type { StoredTutor } from '../../records/tutor';
import type { Town } from '../../town';
import { tutorSeenBy } from '../../views/tutor';
import { mentions, oneOf } from './search';

/**
 * Only calendar years count, not the birthday itself: someone born in December 2000 is 25 from the
 * first day of 2025.
 */
const ageOf = (birthday: string | undefined) =>
  birthday ? new Date().getFullYear() - new Date(birthday).getFullYear() : undefined;

/** A region without cities is a whole state. */
function teachesIn({ addresses = [] }: ClassInfo, query: Query) {
  const [stateIds, cityIds] = [query.list('stateIds'), query.list('cityIds')];
  if (!stateIds.length && !cityIds.length) return true;
  return addresses.some(({ id, cities }) => {
    // A region with cities covers just those, and one without covers every city of its state. A
    // search for a state also finds a tutor who teaches in only one of its cities, because the
    // region's own id is compared with stateIds.
    const taught = cities?.length ? cities.map((city) => String(city.id)) : cityIdsOf(id);
    return stateIds.includes(id) || taught.some((city) => cityIds.includes(city));
  });
}

/**
 * Compared with the id of a department's major, not with the id of the department.
 */
const MEDICINE = 88;

/**
 * The result may be a department or undefined instead of a boolean, which is why the caller wraps
 * it in Boolean.
 */
function hasStudied({ univInfo, univGrade, attendingState }: StoredTutor, query: Query) {
  const majorId = query.text('univMajorId');
  const [onlyEducation, onlyMedicine] = [
    query.flag('onlyEducation'),
    query.flag('onlyMedicalSchool'),
  ];
  // The department is looked up only when one of the three study filters is set. If it is then
  // unknown, the tutor does not fit; without those filters a tutor with no university at all still
  // passes.
  const asksSubject = majorId || onlyEducation || onlyMedicine;
  const department = asksSubject && studiesOf(univInfo?.campus?.department?.id)?.department;
  return (
    oneOf(query.list('campusId'), univInfo?.campus?.id) &&
    oneOf(query.list('univGradeIds'), univGrade?.id) &&
    (!query.flag('onlyGraduated') || attendingState === 'graduate') &&
    (!asksSubject ||
      (department &&
        (!majorId || sameId(department.major?.id, majorId)) &&
        (!onlyEducation || department.isEducationRelated) &&
        (!onlyMedicine || department.major?.id === MEDICINE)))
  );
}

function fits(town: Town, query: Query) {
  const subjectIds = query.list('subjectIds');
  const payPrice = query.number('payPrice');
  const method = query.text('lessonMethod');
  // A negative maxAge means no upper limit, whether it is the default or was sent as -1.
  const [minAge = 0, maxAge = -1] = [query.number('minAge'), query.number('maxAge')];
  const viewerId = query.text('userId');

  return (tutor: StoredTutor): boolean => {
    // Account and tutor record share one id. These checks come first because everything below
    // reads from the account.
    const account = town.members.get(tutor.id);
    if (!account || account.deletedAt || account.isBlack || account.userRole !== 'tutor') {
      return false;
    }
    const { classInfo, univInfo, passNote } = tutor;
    const subjects = (classInfo.subjects ?? []).map(({ id }) => String(id));
    // A tutor without a birthday counts as 0 years old: found when no age is asked for, but left
    // out by any minAge above 0.
    const age = ageOf(account.birthday) ?? 0;
    // payPrice is what the searcher can pay, so a tutor fits if the minimum is at or below it; a
    // missing minimum counts as 0.
    return (
      // An introduction that says nothing yet is in no list.
      subjects.length > 0 &&
      !town.hasMark(town.blocks, viewerId, account.id) &&
      !town.hasMark(town.blocks, account.id, viewerId) &&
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
      teachesIn(classInfo, query) &&
      Boolean(hasStudied(tutor, query)) &&
      oneOf(query.list('passCategoryIds'), passNote?.passCategory?.id) &&
      oneOf(query.list('passTypeIds'), passNote?.passType?.id) &&
      oneOf(query.list('highschoolId'), tutor.highschool?.id) &&
      oneOf(query.list('middleschoolId'), tutor.middleschool?.id) &&
      (!query.flag('onlyFreeDemoClass') || classInfo.demoClassState === 'free') &&
      (!query.flag('onlyCashReceipt') ||
        (tutor.listAuthDoc ?? []).some(
          ({ docType, state }) => docType === 'BUSINESS_LICENSE' && state === 'approved',
        )) &&
      age >= minAge &&
      (maxAge < 0 || age <= maxAge) &&
      mentions(
        query.text('keyword'),
        account.nickname,
        univInfo?.name,
        classInfo.simpleIntroduction,
      )
    );
  };
}

export function searchTutors({ town, query }: Call) {
  const userId = query.text('userId');
  // In bookmark mode the other filters are not applied, and only blocks set by the member hide a
  // tutor. The list is reversed so that the bookmarks stored last come first, and one whose tutor
  // no longer exists becomes an empty list, which flatMap drops.
  const found = query.flag('isBookmarking')
    ? town.bookmarks
        .filter(
          ({ userId: ownerId, targetId }) =>
            ownerId === userId && !town.hasMark(town.blocks, userId, targetId),
        )
        .reverse()
        .flatMap(({ targetId }) => town.tutors.get(targetId) ?? [])
    : town.tutors.filter(fits(town, query));
  return { list: pageOf(found, query.page).map((tutor) => tutorSeenBy(town, tutor, userId)) };
}
