/*
 * Previews how a paper will look on a tutor's introduction once it is approved: its name, a short
 * detail and the tag. The texts are looked up by document type in documentTexts.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import { Color, Layout, Radius, Style } from '@/theme';
import { documentTexts } from '@/ui/components/labels/documentTexts';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/** How an approved paper shows on the tutor's introduction. */
export function MarkExample({ docType }: Pick<TutoringAuthDoc, 'docType'>) {
  // A type without texts gives an empty object, so the parts become undefined instead of throwing.
  const { name, detail, tag } = documentTexts[docType] ?? {};
  // The school certificate shows today's date in brackets as its day of issue. Others show their
  // detail without the first '관련 ', so '관련 자격증' becomes '자격증'; without a detail, nothing follows
  // the name.
  const issued =
    docType === 'IN_SCHOOL_CERTIFICATE'
      ? `(${Parser.getTodayDate()} 발급)`
      : detail?.replace('관련 ', '');
  return (
    <Column style={styles.part}>
      <Text style={styles.heading}>서류 인증 후 프로필 인증마크 예시</Text>
      <Row style={styles.example}>
        <Text style={styles.name}>
          {name}
          {!!issued && <Text style={styles.detail}> {issued}</Text>}
        </Text>
        <Label title={tag} color={Color.ZuzodiRizuz_L2} fontColor={Color.ZuzodiRizuz_D2} />
      </Row>
    </Column>
  );
}

const styles = {
  part: Style({ g: 12 }),
  heading: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  example: Style({ g: 8, p: 16, b: 1, r: Radius.md, bColor: Color.ZuzodiRizuz_L1 }),
  name: { ...Layout.fit, ...Style({ t: 'b1-r', tColor: Color.Grayscale_8 }) },
  detail: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
