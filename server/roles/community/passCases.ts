/*
 * Serves admission cases by department: a paged list of departments with a short preview, the
 * cases of one department grouped by entrance class, and the notes tutors have opened. Stored
 * cases hold ids, and the names are looked up when caseView builds an answer. casesOf sets the
 * order that both the preview and the groups rely on. Writing a case checks the author, the
 * department, repeats and the limit before it stores anything and adds points.
 */
import { isDeepStrictEqual } from 'node:util';
import type { PassCase, PassCaseDepartment, PassCaseWriteBody } from '@/records/passCase';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import { sameId } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedPassCodes, namedUniversityGrade, studiesOf } from '../../codes';
import { pageOf } from '../../page';
import { MOST_CASES, POINTS_FOR_CASE, type StoredPassCase } from '../../records/passCase';
import type { Town } from '../../town';
import { writerSeenBy } from '../../views/post';

/**
 * How many cases a department shows in the preview; the passcase request gives them all.
 */
const IN_LIST = 3;

/**
 * This is a position in the shared list of grades, not a calendar year. An id that the list does
 * not hold gives -1 and sorts before the others.
 */
const yearOf = ({ univGradeId }: StoredPassCase) =>
  DefaultCommonCode.universityGrades.findIndex(({ id }) => id === univGradeId);

/** The latest entrance class first. */
const casesOf = (town: Town, departmentId: number) =>
  town.passCases
    .filter((one) => one.departmentId === departmentId)
    .sort((a, b) => yearOf(a) - yearOf(b));

/**
 * Only the id of the type is stored, so its name is asked for anew on each view. A department
 * unknown to studiesOf leaves univInfo undefined.
 */
function caseView(stored: StoredPassCase): PassCase {
  const { id, departmentId, univGradeId, highschoolType, score, passResult, spec } = stored;
  const { passType } = namedPassCodes({ passType: { id: stored.passTypeId, name: '' } });
  return {
    id,
    univInfo: studiesOf(departmentId)?.univInfo,
    univGrade: namedUniversityGrade(univGradeId),
    highschoolType,
    passTypeInCase: passType?.name,
    score,
    passResult,
    spec,
  };
}

function departments({ town, query }: Call) {
  const userId = query.text('userId');
  // Puts the bookmark set last at the front, which relies on marks being held in the order they
  // were set.
  const marked = town.departmentBookmarks.filter((mark) => mark.userId === userId).reverse();
  const told = new Set(town.passCases.all().map(({ departmentId }) => departmentId));
  // Each source is a function, so only the chosen one is worked out; an unknown type finds none
  // and ends in an empty list. The campus and major sources know only departments with a stored
  // case, while a bookmarked department may appear with no cases.
  const wanted = {
    BOOKMARK: () => marked.map(({ targetId }) => Number(targetId)),
    UNIVERSITY: () =>
      [...told].filter((id) => sameId(studiesOf(id)?.univInfo.campus?.id, query.text('campusId'))),
    DEPARTMENT: () =>
      [...told].filter((id) => sameId(studiesOf(id)?.department.major?.id, query.text('majorId'))),
  }[query.text('type') ?? ''];
  const ids = wanted?.() ?? [];
  // Bookmarks keep their order. The other ids come in the order their cases were stored and are
  // sorted by number: 12, 5, 40 become 5, 12, 40.
  if (query.text('type') !== 'BOOKMARK') ids.sort((a, b) => a - b);
  return {
    list: pageOf(ids, query.page).map((id): PassCaseDepartment => ({
      univInfo: studiesOf(id)?.univInfo,
      isBookmark: town.hasMark(town.departmentBookmarks, userId, id),
      list: casesOf(town, id).slice(0, IN_LIST).map(caseView),
    })),
    myPasscaseCount: town.passCases.filter((one) => one.userId === userId).length,
  };
}

function cases({ town, query }: Call) {
  const found = casesOf(town, query.number('departmentId') ?? 0);
  // A Set keeps the order of first insertion and found is already sorted, so the groups follow the
  // entrance classes: grades 7, 7, 4 give the groups 7 and 4.
  return {
    list: [...new Set(found.map(({ univGradeId }) => univGradeId))].map((id) => ({
      univGrade: namedUniversityGrade(id),
      list: found.filter(({ univGradeId }) => univGradeId === id).map(caseView),
    })),
  };
}

/** The stories that tutors show in their introductions. */
function notes({ town, query }: Call) {
  const departmentId = query.text('departmentId');
  const tutors = town.tutors.filter(
    ({ passNote, univInfo }) =>
      !!passNote?.openPassSugi && sameId(univInfo?.campus?.department?.id, departmentId),
  );
  return {
    list: pageOf(tutors, query.page).map(({ id, univGrade, passNote }) => {
      // The assertion relies on each tutor having an account under the same id.
      const account = town.members.get(id)!;
      return {
        ...passNote,
        user: writerSeenBy(town, account, query.text('userId')),
        univGrade,
        createdAt: account.createdAt,
      };
    }),
  };
}

/** What a case holds, but for its id. */
const factsOf = (written: PassCaseWriteBody): Omit<StoredPassCase, 'id'> => ({
  userId: String(written.user.id),
  departmentId: written.univInfo.campus.department.id,
  univGradeId: written.univGrade.id,
  passCategoryId: written.passCategory.id,
  passTypeId: written.passType.id,
  highschoolType: written.highschoolType,
  score: written.score,
  passResult: written.passResult,
  spec: written.spec,
});

/**
 * The order of the checks matters. The repeat check stands before the limit, so when a member's
 * last allowed case is sent twice, the second sending ends quietly instead of being refused
 * although the case was stored.
 */
function write({ town, body }: Call) {
  const told = factsOf(body<PassCaseWriteBody>('passnote'));
  const author = town.member(told.userId);
  if (author.userRole !== 'tutor') throw new Refusal('선생님만 합격사례를 등록할 수 있어요.');
  if (!studiesOf(told.departmentId)) throw new Refusal('학과를 찾을 수 없어요.');
  // Repeats are looked for among the author's own cases. The comparison leaves the id out and goes
  // by structure, so a newly parsed body equals a held case once all its facts agree, nested ones
  // too.
  const own = town.passCases.filter(({ userId }) => userId === author.id);
  // Phones and browsers send again by themselves what broke off.
  if (own.some(({ id, ...held }) => isDeepStrictEqual(held, told))) return;
  if (own.length >= MOST_CASES) {
    throw new Refusal(`합격사례는 최대 ${MOST_CASES}개까지 등록 가능합니다.`);
  }
  town.passCases.add({ ...told, id: town.nextId() });
  // Comes after the add, so a repeat or a refusal earns no points.
  author.communityPoint += POINTS_FOR_CASE;
}

export const passCaseOperations: Operations = {
  'GET /api/community/university/list': departments,
  'GET /api/community/university/passcase': cases,
  'GET /api/community/university/passnote': notes,
  'POST /api/community/university/bookmark': ({ town, query }) =>
    town.setMark(
      town.departmentBookmarks,
      town.member(query.text('userId')).id,
      query.text('departmentId') ?? '',
      query.flag('isBookmark'),
    ),
  'POST /api/community/university/passcase': write,
};
