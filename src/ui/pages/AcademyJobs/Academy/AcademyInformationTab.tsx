/*
 * Lists the registered details of an academy as rows of title and text, with the website last. The
 * academy comes in through the tab's props, so this tab loads nothing itself.
 */
import type { Academy } from '@/records/academy';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { TabScrollView } from '@/ui/layouts/TabView';
import { GetJobOfferBusinessType } from '@/utils/jobOfferLabels';
import { openWebPage } from '@/utils/openUrl';
import { Parser } from '@/utils/Parser';

import { RowTitleView } from '../shared/RowTitleView';

export function AcademyInformationTab({ academy }: { academy: Academy }) {
  const { state_name, city_name, address, homepage_url: homepage } = academy;
  // `as const` makes each entry a fixed pair, so the title is typed as text and can serve as the
  // row's key; titles must therefore differ.
  const facts = [
    ['대표자명', academy.owner_name],
    ['사업자번호', academy.business_number],
    ['업직종', GetJobOfferBusinessType(academy.business_type)],
    ['전화번호', Parser.formatPhoneNumber(academy.owner_phone ?? '')],
    ['이메일', academy.email],
    ['주소', [state_name, city_name, address].filter(Boolean).join(' ')],
  ] as const;
  // The website stands apart from the facts because it can be pressed. Without an address it shows
  // '-' and gets no press handler.
  return (
    <TabScrollView>
      <Section title="기본 정보">
        {facts.map(([title, text]) => (
          <RowTitleView key={title} title={title} description={text} />
        ))}
        <Column onPress={homepage ? () => openWebPage(homepage) : undefined}>
          <RowTitleView title="웹사이트">
            {homepage ? <Text style={styles.link}>{homepage}</Text> : '-'}
          </RowTitleView>
        </Column>
      </Section>
    </TabScrollView>
  );
}

const styles = { link: Style({ t: 'b1-r', shrink: 1, tColor: Color.ZuzodiRizuz_D1 }) };
