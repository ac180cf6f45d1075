/*
 * Shows three parts of one job: the free text the academy wrote, the schedule of the hiring, and
 * the facts about the academy itself. The tab is given only an id and reads the job from the
 * shared records, and the academy comes nested in that job. The texts for the deadline and the
 * steps are made by the helpers in jobTexts; the others are put together here.
 */
import { jobOffers, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { deadlineText, stepsText } from '../shared/jobTexts';
import { RowTitleView } from '../shared/RowTitleView';

/** How the academy describes the job, and how it goes on from here. */
export function JobOfferInformationTab({ jobOfferId }: { jobOfferId: Id }) {
  // An id without a record gives an empty job, so the tab still renders, with '-' for the steps
  // and the papers.
  const job = useRecord(jobOffers, jobOfferId) ?? {};
  const { wish, list_document, velmoacademy: academy = {} } = job;
  // The default hands the phone formatter a string when the job has no academy or the academy has
  // no number.
  const { state_name, city_name, address, owner_phone = '' } = academy;
  return (
    <TabScrollView style={styles.page}>
      <Section title="자세한 내용">
        {!!wish && (
          <HyperLinkTextContainer>
            <Text style={styles.text}>{wish}</Text>
          </HyperLinkTextContainer>
        )}
      </Section>
      <Section title="채용일정" style={styles.next}>
        <RowTitleView title="공고 마감일" description={deadlineText(job)} />
        <RowTitleView title="채용 진행" description={stepsText(job)} />
        <RowTitleView title="제출 서류" description={list_document?.join(', ') || '-'} />
      </Section>
      <Section title="학원정보" style={styles.next}>
        <RowTitleView title="업직종" description={academy.business_type} />
        <RowTitleView
          title="주소"
          description={[state_name, city_name, address].filter(Boolean).join(' ')}
        />
        <RowTitleView title="전화번호" description={Parser.formatPhoneNumber(owner_phone)} />
      </Section>
    </TabScrollView>
  );
}

const styles = {
  page: Style({ bgColor: Color.White }),
  next: Style({ bt: 8, bColor: Color.Grayscale_1 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
