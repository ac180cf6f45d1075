/*
 * Draws one document as a pressable row with its name, a status label and a chevron, on a
 * background that follows its state. The record goes through lookOf, which returns the colours and
 * the label text. A press opens the detail page with the record and a callback that puts the row's
 * docType in front of the filed photos.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { TutoringAuthDoc } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { Color, Layout, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { documentTexts } from '@/ui/components/labels/documentTexts';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  doc: TutoringAuthDoc;
  onFiled: (docType: string, authPhotos: Picture[]) => void;
}

function lookOf({ docType, state, isExpired }: TutoringAuthDoc) {
  // Expiry counts for this one type only. An approved certificate that has run out keeps the label
  // 인증완료 but takes the red fill of a rejected one, while a rejected one reads 기간만료 instead of 반려.
  const hasRunOut = isExpired && docType === 'IN_SCHOOL_CERTIFICATE';
  if (state === 'rejected') {
    const title = hasRunOut ? '기간만료' : '반려';
    return { color: Color.ZidudiVov, fill: Color.ZidudiVov_L3, title };
  }
  if (state === 'approved') {
    const fill = hasRunOut ? Color.ZidudiVov_L3 : Color.ZuzodiRizuz_L3;
    return { color: Color.ZuzodiRizuz, fill, title: '인증완료' };
  }
  // A missing state becomes the title itself, so the row shows no label. A state such as 'waiting'
  // gives 심사중.
  return { color: Color.Grayscale_6, fill: Color.Grayscale_1, title: state && '심사중' };
}

/** One paper and what has become of it; a press shows all about it. */
export function TutoringAuthDocItemView({ doc, onFiled }: Props) {
  const navigation = useAppNavigation();
  const { name, detail } = documentTexts[doc.docType] ?? {};
  const { title, color, fill } = lookOf(doc);
  return (
    <Row
      style={[styles.row, { backgroundColor: fill }]}
      onPress={() =>
        navigation.navigate('TutoringAuthenticationDetailPage', {
          documentItem: doc,
          onSubmitDocumentDone: (authPhotos) => onFiled(doc.docType, authPhotos),
        })
      }
    >
      <Text numberOfLines={1} style={styles.name}>
        {name}
        {!!detail && <Text style={styles.detail}>{detail}</Text>}
      </Text>
      {!!title && <Label title={title} color={color} fontColor={Color.White} />}
      <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_5} />
    </Row>
  );
}

const styles = {
  row: Style({ g: 6, px: 12, py: 12, r: Radius.md }),
  name: { ...Layout.fit, ...Style({ t: 'b1-m', tColor: Color.Grayscale_8 }) },
  detail: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
