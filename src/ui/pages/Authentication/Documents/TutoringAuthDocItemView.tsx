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

function lookOf({ state, isExpired }: TutoringAuthDoc) {
  const bad = { color: Color.ZidudiVov, fill: Color.ZidudiVov_L3 };
  if (isExpired && (state === 'rejected' || state === 'approved')) {
    return { ...bad, title: '기간만료' };
  }
  if (state === 'rejected') return { ...bad, title: '반려' };
  if (state === 'approved') {
    return { color: Color.ZuzodiRizuz, fill: Color.ZuzodiRizuz_L3, title: '인증완료' };
  }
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
