import { settings } from '@/settings';

interface DocumentTexts {
  name: string;
  /** In smaller letters behind the name. */
  detail?: string;
  /** Of the group that the paper belongs to. */
  title: string;
  description: string;
  tag: string;
  guide?: string;
}

const FOR_MEETINGS = { title: '대면과외 인증용', tag: '대면과외 필요서류' };
const FOR_VIDEO = {
  title: '화상과외 인증용',
  tag: '화상과외 필요서류',
  description:
    '화상과외를 진행하는 선생님은 통신판매업 신고가 법적 의무 사항이에요. (단, 관할 세무서에서 통신판매업 신고 대신 사업자등록증에 화상과외 관련 업종을 추가해주신 경우, 사업자등록증으로도 인증이 가능해요.)',
};
const { documentGuides } = settings;

/** The papers of a tutor's business, in words. */
export const documentTexts: Record<string, DocumentTexts> = {
  IN_SCHOOL_CERTIFICATE: {
    ...FOR_MEETINGS,
    name: '재학증명서',
    description:
      '대면과외를 진행하는 선생님은 개인과외교습자 신고가 법적 의무 사항이지만, 대학(원)을 재학 중인 선생님은 재학증명서로 개인과외교습자 신고를 면제받을 수 있어요.',
  },
  TUTORING_LICENSE: {
    ...FOR_MEETINGS,
    name: '개인과외교습자 신고증명서',
    description: '대면과외를 진행하는 선생님은 개인과외교습자 신고가 법적 의무 사항이에요.',
    guide: documentGuides.tutoringLicense,
  },
  ONLINE_BUSINESS_LICENSE: {
    ...FOR_VIDEO,
    name: '통신판매업 신고증',
    guide: documentGuides.onlineBusiness,
  },
  BUSINESS_LICENSE_FOR_ONLINE: {
    ...FOR_VIDEO,
    name: '사업자등록증',
    detail: '(화상과외 관련 업종)',
  },
  BUSINESS_LICENSE: {
    title: '현금 영수증 발행 인증용',
    tag: '현금영수증 발급가능',
    name: '사업자등록증',
    description:
      '모든 과외선생님은 현금영수증을 발행할 의무가 있어요. 현금영수증을 발급하기 위해서는 사업자등록이 필요해요.',
    guide: documentGuides.businessLicense,
  },
};

/** What a tutor may offer to show at the first meeting, by its member of the introduction. */
export const documentsOnRequest = [
  { code: 'canUniversityStudyGradeDocument', name: '대학교 성적 증명서' },
  { code: 'canCsatGradeDocument', name: '수능 성적 증명서' },
  { code: 'canPersonalTutorIdcard', name: '개인과외교습자 신고필증' },
] as const;
