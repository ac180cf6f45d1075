/*
 * Draws the block above the pictures of an academy: its name, the intro title with the logo, and
 * four labelled lines for place, grades, subjects and website. It holds no state and takes all it
 * shows from the record, which may still be incomplete while the details load.
 */
import type { PartnerAcademy } from '@/records/academy';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Text } from '@/ui/components/native';
import { IconFact, type IconFactProps } from '@/ui/components/text/IconFact';
import { openWebPage } from '@/utils/openUrl';

import { AcademyLogo } from '../AcademyRow';

/**
 * One label width for all lines makes their values begin at the same place.
 */
const Line = (fact: IconFactProps) => <IconFact {...fact} labelWidth={58} isWhole />;

/** What an academy teaches, whom and where. */
export function AcademyHead({ academy }: { academy: PartnerAcademy }) {
  const { academyName, introTitle = '', addressEtc, grades, subjects, homepage } = academy;
  const { state, city, town } = academy.address ?? {};
  // Unlike the list row, this uses the full name of the state and adds `addressEtc`. Absent parts
  // are dropped first, so no double spaces arise.
  const place = [state?.name, city?.name, town?.name, addressEtc].filter(Boolean).join(' ');
  return (
    <Column style={styles.head}>
      <Column style={styles.names}>
        <Text style={styles.name}>{academyName}</Text>
        <RecordHead title={introTitle} picture={<AcademyLogo academy={academy} size={86} />} />
      </Column>
      <Line icon="location" label="위치">
        {place}
      </Line>
      <Line icon="person" label="수업 학년">
        {grades?.join(', ')}
      </Line>
      <Line icon="book" label="과목">
        {subjects?.map(({ name }) => name).join(', ')}
      </Line>
      <Line icon="globe" label="웹사이트" onPress={() => openWebPage(homepage)}>
        {homepage}
      </Line>
    </Column>
  );
}

const styles = {
  head: Style({ p: 16, g: 8, bb: 8, bColor: Color.Grayscale_1 }),
  names: Style({ mb: 8, g: 4 }),
  name: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
