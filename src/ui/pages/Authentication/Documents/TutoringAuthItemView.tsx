/*
 * Draws one card for a group of documents that serve the same purpose. The lead type chosen by
 * leadOf decides the heading, the description and the wording of the hint, while each document
 * gets its own row. The rules in businessDocuments also supply the red lines at the bottom and
 * decide whether the description is shown.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { leadOf, needsExplanation, troublesOf } from '@/rules/businessDocuments';
import { Color, Radius, Style } from '@/theme';
import { documentTexts } from '@/ui/components/labels/documentTexts';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { TutoringAuthDocItemView } from './TutoringAuthDocItemView';

interface Props {
  /** Where there are several, one is enough. */
  documents: TutoringAuthDoc[];
  /**
   * Passed on unchanged, since each row adds the docType of its own document.
   */
  onFiled: (docType: string, authPhotos: Picture[]) => void;
}

/**
 * One required document marks the whole card as 필수. Rows are keyed by docType and the red lines by
 * their own text, so neither may repeat within a group.
 */
export function TutoringAuthItemView({ documents, onFiled }: Props) {
  const lead = leadOf(documents) ?? '';
  const { title, description } = documentTexts[lead] ?? {};
  // Seen only when the group holds more than one document.
  const choice = lead === 'ONLINE_BUSINESS_LICENSE' ? '1개 서류를' : '1개 이상의 서류를';
  return (
    <Column style={styles.card}>
      <Row style={styles.head}>
        <Text role="heading" aria-level={3} style={styles.title}>
          {title}
        </Text>
        {documents.some(({ isRequired }) => isRequired) && (
          <Label title="필수" color={Color.ZidudiVov_L3} fontColor={Color.ZidudiVov} />
        )}
      </Row>
      {documents.length > 1 && (
        <Text style={styles.text}>
          <Text style={styles.strong}>아래 두 개의 서류 중 {choice} 등록</Text>해주시면 됩니다.
        </Text>
      )}
      {documents.map((document) => (
        <TutoringAuthDocItemView key={document.docType} doc={document} onFiled={onFiled} />
      ))}
      {troublesOf(documents).map((trouble) => (
        <Text key={trouble} style={styles.trouble}>
          {trouble}
        </Text>
      ))}
      {needsExplanation(documents) && <Text style={styles.text}>{description}</Text>}
    </Column>
  );
}

const styles = {
  card: Style({ p: 16, g: 10, b: 1, r: Radius.md, bColor: Color.Grayscale_2 }),
  head: Style({ g: 8 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  strong: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
  trouble: Style({ t: 'b2-r', tColor: Color.ZidudiVov }),
};
