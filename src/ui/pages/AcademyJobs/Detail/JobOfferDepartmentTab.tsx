/*
 * Lists the positions that a job offers, one section each. The tab receives just the job's id and
 * reads the job from the shared jobOffers records, so it needs no loading of its own. Position
 * turns one entry into titled rows, with small helpers for the texts that need a fallback, and
 * ends with one Pay line for each salary.
 */
import type { JobOfferDepartment, JobOfferSalary } from '@/records/academy';
import { jobOffers, useRecord } from '@/state/records';
import { Color, Layout, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { TabFlashList } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { GetShortJobOfferSalaryType } from '@/utils/jobOfferLabels';
import { Parser } from '@/utils/Parser';

import { hoursText, subjectsOf } from '../shared/jobTexts';
import { RowTitleView } from '../shared/RowTitleView';

/**
 * The pay passes through withBothShares before it is described, so the description works on that
 * result and not on the raw record.
 */
const Pay = ({ pay }: { pay: JobOfferSalary }) => (
  <Row style={styles.pay}>
    <Text style={styles.kind}>{GetShortJobOfferSalaryType(pay.salary_type)}</Text>
    <Row style={styles.line} />
    <Text style={styles.amount}>
      {Parser.getSalaryDetailDescription(Parser.withBothShares(pay))}
    </Text>
  </Row>
);

/**
 * Takes the count as text or number: '3' gives "3명". Zero, a missing count or text that is no
 * number gives undefined, as none of them is greater than 0.
 */
const peopleText = (count: JobOfferDepartment['offer_count']) =>
  Number(count) > 0 ? `${Number(count)}명` : undefined;

/**
 * A missing or empty date reads as "to be agreed later" instead of leaving the row blank.
 */
const startText = (date: string | undefined) =>
  date ? Parser.convertDateTimeToDateFormat(date, 'YYYY년 MM월 DD일') : '추후 협의';

function Position({ position, index }: { position: JobOfferDepartment; index: number }) {
  // Both lists of words may be missing, and their rows then get undefined; salaries default to an
  // empty list, so the pay row keeps its title with nothing under it.
  const { list_target, list_working_day, list_salary = [] } = position;
  // The titles also serve as React keys below, so they must stay different from each other.
  const facts = [
    ['근무형태', position.work_type],
    ['모집분야', subjectsOf(position)],
    ['인원', peopleText(position.offer_count)],
    ['대상', list_target?.join(', ')],
    ['근무시간', hoursText(position)],
    ['근무요일', list_working_day?.join(', ')],
    ['근무시작일', startText(position.working_start)],
    ['경력', position.career],
    ['최종학력', position.educational_background],
  ] as const;
  // Counting starts at 1 for the reader: index 0 is "모집 분야 1". From the second section on, a thick
  // top border sets it apart from the one before.
  return (
    <Section title={`모집 분야 ${index + 1}`} style={index > 0 && styles.next}>
      {facts.map(([title, text]) => (
        <RowTitleView key={title} title={title} description={text} />
      ))}
      <RowTitleView title="급여">
        <Column style={styles.pays}>
          {list_salary.map((pay, place) => (
            <Pay key={place} pay={pay} />
          ))}
        </Column>
      </RowTitleView>
    </Section>
  );
}

/** Whom the academy looks for. */
export function JobOfferDepartmentTab({ jobOfferId }: { jobOfferId: Id }) {
  // A job that isn't in the records yet gives an empty list, not an error.
  return (
    <TabFlashList
      data={useRecord(jobOffers, jobOfferId)?.list_department ?? []}
      renderItem={({ item, index }) => <Position position={item} index={index} />}
    />
  );
}

/**
 * The pay row aligns its children to the top, so the thin line is pushed down by 7 to sit beside
 * the first line of text even when the amount wraps.
 */
const styles = {
  next: Style({ bt: 8, bColor: Color.Grayscale_1 }),
  pays: [Layout.fit, Style({ g: 8 })],
  pay: Style({ item: 'start', g: 8 }),
  kind: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  line: Style({ w: 1, h: 8, mt: 7, bgColor: Color.Grayscale_3 }),
  amount: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_9 })],
};
