/*
 * Shows one centred sentence about what to cover, with part of it in another colour. The component
 * looks up the entry for `docType` and puts the highlight as a Text inside the hint's own Text, so
 * that the three parts flow and wrap as a single sentence.
 */
import type { DocumentType } from '@/records/verification';
import { Color, Style } from '@/theme';

import { Text } from '../native';

/** What stands before, in and after the highlight. */
type Hint = [before: string, highlight: string, after?: string];

const businessLicense: Hint = [
  '등록번호, 대표자명, 사업의 종류, 발급일자, 세무서 날인\n',
  '외 정보를 가리기 버튼을 눌러 반드시 가려주세요.',
];

/**
 * `Record` makes the compiler ask for an entry for each `DocumentType`, so the lookup needs no
 * fallback. An empty first part lets the sentence begin with the highlight.
 */
const hints: Record<DocumentType, Hint> = {
  BUSINESS_LICENSE: businessLicense,
  BUSINESS_LICENSE_FOR_ONLINE: businessLicense,
  IN_SCHOOL_CERTIFICATE: ['', '주민등록번호 뒷 6자리를 가리기 버튼으로 반드시 가려주세요.'],
  ONLINE_BUSINESS_LICENSE: [
    '대표자명, 생년월일, 발급일자, 구청 날인\n',
    '외 정보를 가리기 버튼을 눌러 반드시 가려주세요.',
  ],
  TUTORING_LICENSE: [
    '이름, 생년월일, 학력 및 전공, 교습과목 및 교습비, 발급일자,\n교육지원청 날인 ',
    '외 정보를 가리기 버튼으로 반드시 가려주세요.',
  ],
  TUTORING_FEE_CERTIFICATE: ['입금일자, 입금자명, 입금액', ' 정보는 가리지 말아주세요.'],
  ACADEMIC_STATUS_CERTIFICATE: [
    '',
    '주민등록번호 뒤 6자리, 카드번호, QR코드, 바코드, 거주지',
    '를\n 반드시 가려주세요.',
  ],
};

/** What to cover on the picture of a paper, and what to leave. */
export function MaskingHint({ docType }: { docType: DocumentType }) {
  const [before, highlight, after] = hints[docType];
  return (
    <Text style={styles.hint}>
      {before}
      <Text style={styles.highlight}>{highlight}</Text>
      {after}
    </Text>
  );
}

const styles = {
  hint: Style({ t: 'b2-r', tx: 'center', tColor: Color.White }),
  highlight: { color: Color.ZuzodiRizuz },
};
