import type { TutoringAuthDoc } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { Label } from './Label';

const FOR_MEETINGS = '대면과외 필요서류';
const FOR_VIDEO = '화상과외 필요서류';

const documents: Record<string, { name: string; badge: string }> = {
  IN_SCHOOL_CERTIFICATE: { name: '재학증명서', badge: FOR_MEETINGS },
  TUTORING_LICENSE: { name: '개인과외교습자 신고증명서', badge: FOR_MEETINGS },
  ONLINE_BUSINESS_LICENSE: { name: '통신판매업 신고증', badge: FOR_VIDEO },
  BUSINESS_LICENSE: { name: '사업자등록증', badge: '현금영수증 발급 가능' },
  BUSINESS_LICENSE_FOR_ONLINE: { name: '사업자등록증', badge: FOR_VIDEO },
};

const detailOf = ({ docType, docIssuedAt, sector }: TutoringAuthDoc) => {
  if (docType === 'IN_SCHOOL_CERTIFICATE' && docIssuedAt) return ` (${docIssuedAt} 발급)`;
  if (docType === 'BUSINESS_LICENSE_FOR_ONLINE' && sector) return ` (${sector} 업종)`;
  return '';
};

/** An approved business document of a tutor, and what it is good for. */
export function TutoringDocRow(document: TutoringAuthDoc) {
  const { name, badge } = documents[document.docType] ?? { name: '', badge: '' };
  return (
    <Row style={styles.row}>
      <Text style={styles.name}>
        {name}
        <Text style={styles.detail}>{detailOf(document)}</Text>
      </Text>
      {!!badge && (
        <Label title={badge} color={Color.ZuzodiRizuz_L3} fontColor={Color.ZuzodiRizuz_D1} />
      )}
    </Row>
  );
}

const styles = {
  row: Style({ g: 8 }),
  name: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  detail: Style({ t: 'c2-r', tColor: Color.Grayscale_5 }),
};
