/*
 * Draws one partner academy as a list row: its logo beside the region, the intro title and the
 * academy's name. The logo is a component of its own whose size the caller gives, so a larger view
 * of the same academy can reuse its radius, fit and grey fallback picture.
 */
import type { PartnerAcademy } from '@/records/academy';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export const AcademyLogo = ({ academy, size }: { academy: PartnerAcademy; size: number }) => (
  <UrlImage
    url={academy.academyLogo?.fileUrl}
    size={size}
    radius={8}
    resizeMode="contain"
    defaultSource={AppAssets.images.logo.velmostudy.logo_gray}
  />
);

/** An academy of the region at a glance. */
export function AcademyRow(academy: PartnerAcademy) {
  const { state, city, town } = academy.address ?? {};
  // The short name of the state wins over the full one. Parts that are absent drop out before the
  // join: '서울', '강남구' and no town give '서울 강남구', without a trailing space.
  const place = [state?.shortName || state?.name, city?.name, town?.name];
  return (
    <Row style={styles.row}>
      <AcademyLogo academy={academy} size={92} />
      <Column style={styles.texts}>
        <Text style={styles.small}>{place.filter(Boolean).join(' ')}</Text>
        <Text numberOfLines={2} style={styles.title}>
          {academy.introTitle}
        </Text>
        <Text style={styles.small}>{academy.academyName}</Text>
      </Column>
    </Row>
  );
}

const styles = {
  row: Style({ item: 'start', px: 16, py: 6, g: 12 }),
  texts: [Layout.fit, Style({ g: 4 })],
  small: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
