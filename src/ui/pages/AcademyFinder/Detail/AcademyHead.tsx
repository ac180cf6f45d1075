import type { PartnerAcademy } from '@/records/academy';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Text } from '@/ui/components/native';
import { IconFact } from '@/ui/components/text/IconFact';
import { openWebPage } from '@/utils/openUrl';

import { AcademyLogo } from '../AcademyRow';

const LABEL_WIDTH = 58;

/** What an academy teaches, whom and where. */
export function AcademyHead({ academy }: { academy: PartnerAcademy }) {
  const { academyName, introTitle = '', addressEtc, grades, subjects, homepage } = academy;
  const { state, city, town } = academy.address ?? {};
  const place = [state?.name, city?.name, town?.name, addressEtc].filter(Boolean).join(' ');
  const fact = { labelWidth: LABEL_WIDTH, isWhole: true };
  return (
    <Column style={styles.head}>
      <Column style={styles.names}>
        <Text style={styles.name}>{academyName}</Text>
        <RecordHead title={introTitle} picture={<AcademyLogo academy={academy} size={86} />} />
      </Column>
      <IconFact {...fact} icon="location" label="위치">
        {place}
      </IconFact>
      <IconFact {...fact} icon="person" label="수업 학년">
        {grades?.join(', ')}
      </IconFact>
      <IconFact {...fact} icon="book" label="과목">
        {subjects?.map(({ name }) => name).join(', ')}
      </IconFact>
      <IconFact {...fact} icon="globe" label="웹사이트" onPress={() => openWebPage(homepage)}>
        {homepage}
      </IconFact>
    </Column>
  );
}

const styles = {
  head: Style({ p: 16, g: 8, bb: 8, bColor: Color.Grayscale_1 }),
  names: Style({ mb: 8, g: 4 }),
  name: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
