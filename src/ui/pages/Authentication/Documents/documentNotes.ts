/**
 * Holds the fixed texts of the document detail page, keyed by docType: one note on the law and a
 * list of notes on what to submit. The page looks an entry up by type, shows the law through
 * Marked and hands the list to SubmissionNotes.
 */
export interface Note {
  /**
   * Where strong is given, its words occur letter for letter in this text. Change the two
   * together.
   */
  text: string;
  /** The part that counts. */
  strong?: string;
}

interface Notes {
  /** Why the paper is needed. */
  law: Note;
  /** What the picture must and must not show. */
  submission: Note[];
}

/**
 * Goes into the text and the strong part of two entries, so one edit changes four sentences. The
 * particle after it is written in each sentence, 를 in one entry and 을 in the other, and must agree
 * between text and strong.
 */
const ON_LICENSE = '등록번호, 대표자명, 생년월일, 사업의 종류, 발급일자, 세무서명 및 세무서날인';

/**
 * The string key lets any type be looked up, even one without an entry, so readers need a fallback
 * as the detail page has.
 */
export const documentNotes: Record<string, Notes> = {
  BUSINESS_LICENSE: {
    law: {
      text: '모든 과외선생님은 현금영수증을 발급할 의무가 있어요. 현금영수증을 발급하기 위해서는 사업자등록이 필요해요.',
      strong: '현금영수증을 발급하기 위해서',
    },
    submission: [
      {
        text: `서류 제출 시 ${ON_LICENSE}를 제외한 정보는 가린 후 제출해주세요.`,
        strong: `${ON_LICENSE}를 제외한 정보는 가린 후 제출`,
      },
    ],
  },
  IN_SCHOOL_CERTIFICATE: {
    law: {
      text: '대면과외를 진행하는 선생님은 개인과외교습자 신고가 법적 의무 사항이에요. 다만, 대학(원)을 재학 중인 선생님은 재학증명서로 개인과외교습자 신고를 면제받을 수 있어요.',
      strong: '재학 중인 선생님은 재학증명서로 개인과외교습자 신고를 면제',
    },
    submission: [
      { text: '최근 6개월 이내로 발급받은 증명서를 제출해주세요.' },
      { text: '6개월마다 인증 갱신이 필요해요.' },
      {
        text: '서류에 표기된 주민등록번호는 가린 후 제출해주세요.',
        strong: '주민등록번호는 가린 후 제출',
      },
    ],
  },
  ONLINE_BUSINESS_LICENSE: {
    law: {
      text: '화상과외를 진행하는 선생님은 통신판매업 신고가 법적 의무 사항이에요.',
      strong: '화상과외',
    },
    submission: [
      { text: '사업자등록증을 발급받아야 통신판매업 신고증을 발급받을 수 있어요.' },
      {
        text: '서류 제출 시 대표자명, 생년월일, 발급일자, 구청 날인을 제외한 정보는 가린 후 제출해주세요.',
        strong: '대표자명, 생년월일, 발급일자, 구청 날인',
      },
    ],
  },
  TUTORING_LICENSE: {
    law: {
      text: '대면과외를 진행하는 선생님은 개인과외교습자 신고가 법적 의무 사항이에요. 다만, 대학(원)을 재학 중인 선생님은 개인과외교습자 신고를 면제받을 수 있어요.',
      strong: '개인과외교습자 신고가 법적 의무 사항',
    },
    submission: [
      { text: '내 거주지의 관할 교육지원청에서 발급받을 수 있어요.' },
      {
        text: '서류 제출 시 이름, 생년월일, 학력 및 전공, 교습과목 및 교습비, 발급일자, 교육지원청 날인을 제외한 정보는 가린 후 제출해주세요.',
        strong: '이름, 생년월일, 학력 및 전공, 교습과목 및 교습비, 발급일자, 교육지원청 날인',
      },
    ],
  },
  BUSINESS_LICENSE_FOR_ONLINE: {
    law: {
      text: '화상과외를 진행하는 선생님은 통신판매업 신고가 법적 의무 사항이에요. 단, 관할 세무서에서 통신판매업 신고 대신 사업자등록증에 화상과외 관련 업종을 추가해주신 경우, 사업자등록증으로도 인증이 가능해요.',
      strong: '화상과외',
    },
    submission: [
      { text: '화상과외 관련 업종이 추가된 사업자등록증으로만 인증이 가능해요.' },
      {
        text: `서류 제출 시 ${ON_LICENSE}을 제외한 정보는 가린 후 제출해주세요.`,
        strong: `${ON_LICENSE}을 제외한 정보는 가린 후 제출`,
      },
      {
        text: '만약 화상과외 관련 업종이 추가된 사업자등록증을 현금 영수증 발행 인증용으로 이미 제출하셨더라도, 다시 한 번 제출해주셔야 해요.',
      },
    ],
  },
};
