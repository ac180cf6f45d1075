/*
 * Draws one document as a row: its name, a detail in smaller letters and a tag. The words come
 * from `documentTexts`, the detail from the document itself.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { documentTexts } from './documentTexts';
import { Label } from './Label';

const detailOf = ({ docType, docIssuedAt, sector }: TutoringAuthDoc) => {
  // The leading space parts the detail from the name, since both run on in one text.
  if (docType === 'IN_SCHOOL_CERTIFICATE' && docIssuedAt) return ` (${docIssuedAt} 발급)`;
  if (docType === 'BUSINESS_LICENSE_FOR_ONLINE' && sector) return ` (${sector} 업종)`;
  return '';
};

/** An approved business document of a tutor, and what it is good for. */
export function TutoringDocRow(document: TutoringAuthDoc) {
  // A type that `documentTexts` doesn't know leaves the name empty and the tag out instead of
  // throwing.
  const { name, tag } = documentTexts[document.docType] ?? {};
  return (
    <Row style={styles.row}>
      <Text style={styles.name}>
        {name}
        <Text style={styles.detail}>{detailOf(document)}</Text>
      </Text>
      {!!tag && <Label title={tag} color={Color.ZuzodiRizuz_L3} fontColor={Color.ZuzodiRizuz_D1} />}
    </Row>
  );
}

const styles = {
  row: Style({ g: 8 }),
  name: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  detail: Style({ t: 'c2-r', tColor: Color.Grayscale_5 }),
};
