/*
 * Picks one of four lists of reasons from who reports and who is reported. Both roles are first
 * reduced to a side, so tutees and parents share their lists, and a role without a side gives an
 * empty result.
 */
import type { UserRole } from '@/records/user';

const ON_BOARDS = '게시판에 부적절한 댓글/게시글을 올렸어요';
const ELSEWHERE = '벨모과외 외부에서 문제가 있었던 분이에요';
const OTHER = '그 외 다른 문제가 있어요';

/**
 * An entry's index becomes its code, so inserting or moving one renumbers those after it. Codes
 * mean something only within one list: ON_BOARDS is 4 here but 9 in tutorOfLearner.
 */
const tutorOfTutor = [
  '소개서에 부적절한 내용이 있어요',
  '허위 학력/경력이 의심돼요',
  '성사미등록이 의심돼요',
  '허위 성사등록이 의심돼요',
  ON_BOARDS,
  ELSEWHERE,
  OTHER,
];
const tutorOfLearner = [
  '모집공고에 부적절한 내용이 있어요',
  '신원 정보가 이상해요',
  '상담/수업과정에서 이상함을 느꼈어요',
  '연락이 두절됐어요',
  '폭언/욕설을 들었어요',
  '너무 과도한 요구를 받았어요',
  '수업료를 미지급했어요',
  '성사미등록을 제안받았어요',
  '학원/업체로 의심돼요',
  ON_BOARDS,
  ELSEWHERE,
  OTHER,
];
const learnerOfLearner = [
  '모집공고에 부적절한 내용이 있어요',
  '본인인증 정보가 이상해요',
  '수업이 성사됐는데, 벨모과외에 알리지 않은 것 같아요',
  '선생님이 학생/학부모로 잘못 가입하신 것 같아요',
  ON_BOARDS,
  ELSEWHERE,
  OTHER,
];
const learnerOfTutor = [
  '소개서에 부적절한 내용이 있어요',
  '신원/학력 정보가 이상해요',
  '상담/수업과정에서 이상함을 느꼈어요',
  '연락이 두절됐어요',
  '너무 과도한 요구를 받았어요',
  '폭언/욕설을 들었어요',
  '너무 불성실하게 수업을 진행했어요',
  '수업 성사를 벨모과외에 알리지 말라고 부탁했어요',
  '수업료를 환불받지 못했어요',
  ON_BOARDS,
  ELSEWHERE,
  OTHER,
];

const sides: Partial<Record<UserRole, 'tutor' | 'learner'>> = {
  tutor: 'tutor',
  tutee: 'learner',
  parent: 'learner',
};
const lists = {
  tutor: { tutor: tutorOfTutor, learner: tutorOfLearner },
  learner: { tutor: learnerOfTutor, learner: learnerOfLearner },
};

/** For what one member can report another. */
export function ReportTypeOptions(reporter?: UserRole, target?: UserRole) {
  // A parent reporting a tutor gives 'learner' and 'tutor', hence learnerOfTutor.
  const [from, of] = [reporter && sides[reporter], target && sides[target]];
  return from && of ? lists[from][of].map((name, code) => ({ code, name })) : [];
}
