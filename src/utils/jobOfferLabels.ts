/*
 * Gives the Korean labels for the codes of a job offer. Most readers come straight from `labelOf`
 * and return undefined for a code without an entry. The two for salary types fall back to 전체
 * instead, so they return text for whatever code they get.
 */
import { type Code, labelOf } from './labelOf';

/**
 * 'ALL' has no entry in the table below: it gets its label 전체 through the fallback of
 * `GetJobOfferSalaryType`.
 */
export const JobOfferSalaryTypes = [
  'ALL',
  'SALARY_TYPE_01',
  'SALARY_TYPE_02',
  'SALARY_TYPE_03',
  'SALARY_TYPE_05',
  'SALARY_TYPE_06',
] as const;

const salaryTypes = labelOf({
  SALARY_TYPE_01: '연봉',
  SALARY_TYPE_02: '월급',
  SALARY_TYPE_03: '시급',
  SALARY_TYPE_05: '비율제(기본급 있음)',
  SALARY_TYPE_06: '비율제(기본급 없음)',
});

export const GetJobOfferSalaryType = (code: Code) => salaryTypes(code) ?? '전체';

/**
 * Cuts the full label at its first bracket: 비율제(기본급 있음) becomes 비율제, so types 05 and 06 read the
 * same here. A label without a bracket stays whole, and new wording in the table shows up in both
 * forms.
 */
export const GetShortJobOfferSalaryType = (code: Code) =>
  GetJobOfferSalaryType(code).replace(/\(.*/, '');

export const GetJobOfferBusinessType = labelOf({
  BUSINESS_TYPE_01: '보습/속셈/입시',
  BUSINESS_TYPE_02: '어학원/외국어',
  BUSINESS_TYPE_03: '과외/방문/학습지',
  BUSINESS_TYPE_04: '예체능',
  BUSINESS_TYPE_05: '보육/유치원',
  BUSINESS_TYPE_06: '전문/자격증/IT',
  BUSINESS_TYPE_07: '경찰/공무원/교원임용',
  BUSINESS_TYPE_08: '초/중/고 정교사',
  BUSINESS_TYPE_09: '초/중/고 기간제',
  BUSINESS_TYPE_10: '초/중/고 방과 후',
  BUSINESS_TYPE_11: '대학교 교수/시간강사',
  BUSINESS_TYPE_12: '연구원',
  BUSINESS_TYPE_13: '관리/사무/행정/기타',
});

export const GetJobOfferCareerType = labelOf({
  CAREER_TYPE_01: '무관',
  CAREER_TYPE_02: '신입',
  CAREER_TYPE_03: '1년 미만',
  CAREER_TYPE_04: '1~3년 미만',
  CAREER_TYPE_05: '3~5년 미만',
  CAREER_TYPE_06: '5~7년 미만',
  CAREER_TYPE_07: '7~10년 미만',
  CAREER_TYPE_08: '10년 이상',
});

export const GetJobOfferWorkType = labelOf({
  WORK_TYPE_01: '전임',
  WORK_TYPE_02: '파트',
  WORK_TYPE_03: '단기',
  WORK_TYPE_04: '알바',
  WORK_TYPE_05: '협의',
});

export const GetJobOfferEducationBackgrouneType = labelOf({
  EDU_BACK_TYPE_01: '무관',
  EDU_BACK_TYPE_02: '고등학교',
  EDU_BACK_TYPE_03: '대학(2~3년) 재학',
  EDU_BACK_TYPE_04: '대학(2~3년) 졸업',
  EDU_BACK_TYPE_05: '대학(4년) 재학',
  EDU_BACK_TYPE_06: '대학(4년) 졸업',
  EDU_BACK_TYPE_07: '대학원(석사) 졸업',
  EDU_BACK_TYPE_08: '대학원(박사) 졸업',
});

export const GetJobOfferTargetType = labelOf({
  TARGET_TYPE_01: '유아',
  TARGET_TYPE_02: '초등',
  TARGET_TYPE_03: '중등',
  TARGET_TYPE_04: '고등/재수',
  TARGET_TYPE_05: '대학/일반',
  TARGET_TYPE_06: '기타',
});

export const GetJobOfferDocumentType = labelOf({
  DOCUMENT_TYPE_01: '이력서',
  DOCUMENT_TYPE_02: '자기소개서',
  DOCUMENT_TYPE_03: '졸업증명서',
  DOCUMENT_TYPE_04: '주민등록등본',
  DOCUMENT_TYPE_05: '성적증명서',
  DOCUMENT_TYPE_06: '경력증명서',
});
