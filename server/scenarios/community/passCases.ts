/*
 * Records how tutors were admitted, in two forms: short rows that become pass cases, and longer
 * stories kept as a note on the tutor. The rows go in first, then the stories, then a few
 * department bookmarks. The tutors named in the stories must have been added before, because their
 * notes are written onto existing tutor records.
 */
import { namedPassCodes } from '../../codes';
import type { Town } from '../../town';

/* prettier-ignore */
type Told = [
  userId: string, departmentId: number, univGradeId: number, highschoolType: string,
  category: number, type: number, score: string, result: string, spec?: string,
];

/* prettier-ignore */
const cases: Told[] = [
  // 서울대학교 경영학과, and others who study the same elsewhere
  ['107', 5999, 24, '일반고', 1, 2, '1.31', '합격', '생기부 24장, 학교 협동조합 2년, 통계 탐구 3편'],
  ['109', 5999, 25, '일반고', 1, 1, '1.04', '합격'],
  ['109', 5999, 25, '일반고', 1, 2, '1.04', '예비 2번', '봉사 42시간'],
  ['108', 5999, 24, '자사고', 2, 5, '국1 수2 영1 탐1 1', '불합격'],
  ['104', 5999, 22, '외국어고', 1, 2, '2.4', '합격', '경제 동아리 부장, 교내 토론 대회, 영자 신문 편집, 지역 도서관에서 초등학생에게 3년 동안 책 읽어주기'],
  ['102', 5999, 19, '일반고', 2, 5, '11111', '합격'],
  ['108', 7059, 20, '자사고', 2, 5, '국1 수1 영2 탐1 1', '합격'],
  ['107', 7059, 24, '일반고', 1, 3, '논술 전형', '예비 11번'],
  ['106', 5473, 21, '일반고', 1, 1, '1.52', '합격'],
  ['107', 5473, 24, '일반고', 1, 2, '1.31', '합격', '면접: 매점 줄 이야기'],
  ['109', 6693, 25, '일반고', 1, 2, '1.04', '합격'],
  ['116', 6384, 23, '특목고', 1, 3, '논술 전형', '합격'],
  ['110', 7510, 22, '과학고', 1, 2, '3.1', '불합격'],
  ['107', 7266, 24, '일반고', 1, 2, '1.31', '합격'],
  ['106', 4872, 21, '일반고', 1, 6, '1.52', '합격'],
  // Others at 서울대학교
  ['101', 6042, 23, '일반고', 1, 2, '1.2', '합격', '수학 동아리 부장, 교내 수학 멘토링 3년'],
  ['107', 6042, 24, '일반고', 2, 5, '11112', '불합격'],
  ['110', 6091, 22, '과학고', 1, 2, '2.7', '합격', '정보올림피아드 은상, 급식 순서 프로그램'],
  ['106', 6091, 21, '일반고', 1, 6, '1.52', '예비 4번'],
  ['109', 6066, 25, '일반고', 1, 1, '1.04', '불합격'],
  ['108', 6000, 20, '자사고', 2, 5, '국1 수1 영2 탐1 1', '예비 7번'],
  ['107', 6046, 24, '일반고', 1, 2, '1.31', '합격'],
  ['104', 6007, 22, '외국어고', 1, 2, '2.4', '합격'],
  ['102', 6059, 19, '일반고', 1, 3, '논술 전형', '예비 1번'],
  ['116', 6080, 23, '특목고', 2, 3, '12211', '합격'],
  ['107', 6053, 24, '일반고', 1, 2, '1.31', '합격'],
  ['107', 6074, 24, '일반고', 1, 2, '1.31', '불합격'],
  ['107', 6013, 24, '일반고', 3, 5, '11112', '합격'],
  ['107', 6088, 24, '일반고', 1, 12, '1.31', '합격'],
];

interface Story {
  /**
   * Must belong to a tutor already in the town; addPassCases writes to that record without
   * checking that it exists.
   */
  userId: string;
  /**
   * Category, type and score can be left out, as 110 does, and the note then goes without them.
   */
  category?: number;
  type?: number;
  score?: string;
  ment: string;
}

const stories: Story[] = [
  {
    userId: '107',
    category: 1,
    type: 2,
    score: '내신 1.31 / 모의고사 11121',
    ment: '일반고에서 경영학과를 준비했어요. 1학년 때 매점 줄이 왜 늘 긴지 궁금해서 친구들과 일주일 동안 시간을 재봤는데, 그게 저의 첫 탐구 보고서가 되었습니다.\n\n거창한 주제보다 내가 정말 궁금했던 것을 끝까지 따라간 기록이 힘이 있었어요. 2학년에는 그 보고서를 통계 수업과 이어서 기다리는 줄을 공부했고, 3학년에는 학교 협동조합의 재고를 줄이는 일을 맡았습니다.\n\n면접에서도 매점 이야기만 십 분 넘게 했답니다. 활동의 개수를 세지 말고, 한 활동이 다음 질문으로 이어졌는지를 세어보세요. 성적이 떨어진 학기도 있었지만, 왜 떨어졌고 무엇을 바꿨는지 말할 수 있으면 그것도 이야기가 됩니다.',
  },
  {
    userId: '109',
    category: 1,
    type: 1,
    score: '내신 1.04',
    ment: '학교 수업이 제일 좋은 교재였어요. 선생님이 두 번 말씀하신 것은 꼭 시험에 나왔습니다.',
  },
  {
    userId: '111',
    category: 1,
    type: 3,
    ment: '합격 자료 팝니다. 쪽지 주세요!!!',
  },
  {
    userId: '904',
    category: 2,
    type: 5,
    score: '11111',
    ment: '하루를 세 칸으로 나눠서 공부했어요.\n아침에는 국어, 낮에는 수학, 저녁에는 탐구.\n칸이 밀리면 버리고 다음 칸으로 갔어요.',
  },
  {
    userId: '108',
    category: 2,
    type: 5,
    score: '국1 수1 영2 탐1 1',
    ment: '재수했습니다. 첫해에는 문제집을 열네 권 풀었고, 두 번째 해에는 네 권을 세 번씩 풀었어요. 결과는 두 번째 해가 훨씬 좋았습니다.',
  },
  {
    userId: '110',
    ment: '알고리즘 동아리에서 급식 순서를 정하는 프로그램을 만들었어요. 친구들이 매일 버그를 신고해준 덕분에 합격했습니다 ㅎㅎ',
  },
];

/** 서윤쌤 has told of as many admissions as one may. */
export function addPassCases(town: Town) {
  // Ten of the rows carry 107, so adding or removing one of them changes the count that the note
  // above speaks of.
  for (const [i, told] of cases.entries()) {
    // Read by position. The four columns after the user are all numbers, so two of them swapped in
    // a row would still pass the type check and end up in the wrong field.
    const [userId, departmentId, univGradeId, highschoolType, passCategoryId, passTypeId] = told;
    // From the seventh column on there is only text. The last one is optional and becomes an empty
    // string, so spec is a string in every stored case.
    const [score, passResult, spec = ''] = told.slice(6) as string[];
    // Ids follow the place in the list, starting at 1, so a row inserted in the middle shifts the
    // ids after it. User and department do not identify a case: 109 has two for 5999, of different
    // types.
    const place = { id: i + 1, userId, departmentId, univGradeId, passCategoryId, passTypeId };
    town.passCases.add({ ...place, highschoolType, score, passResult, spec });
  }
  for (const { userId, category, type, score, ment } of stories) {
    // The stories hold bare ids, while the note stores what namedPassCodes makes of them. What is
    // left out is passed as undefined rather than as a code without a number.
    const codes = namedPassCodes({
      passCategory: category ? { id: category, name: '' } : undefined,
      passType: type ? { id: type, name: '' } : undefined,
    });
    // Replaces the whole note, so a second story of the same tutor would overwrite the first. Each
    // userId therefore occurs once in the list.
    town.tutors.get(userId)!.passNote = { ...codes, score, ment, openPassSugi: true };
  }
  // Department 5999 is kept by two members, and 201 keeps two departments, so both directions have
  // more than one entry.
  for (const [userId, departmentId] of [
    ['201', 5999],
    ['201', 6091],
    ['101', 5999],
    ['301', 6066],
  ]) {
    town.setMark(town.departmentBookmarks, userId, departmentId, true);
  }
}
