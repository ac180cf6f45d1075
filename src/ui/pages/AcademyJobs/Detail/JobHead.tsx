/*
 * Draws the top of a job's page: the academy's name, the title with the logo, four facts and the
 * number of applicants. Everything is worked out from the job on each render, and a job known only
 * in part still draws, as missing fields fall back to empty ones. The name becomes a link, with a
 * chevron, when onAcademyPress is given.
 */
import type { JobOffer } from '@/records/academy';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Column } from '@/ui/components/layout/Column';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { IconFact } from '@/ui/components/text/IconFact';
import { Parser } from '@/utils/Parser';

import { deadlineText, subjectsOf } from '../shared/jobTexts';

interface Props {
  job: JobOffer;
  /** Missing where the academy has no page. */
  onAcademyPress?: () => void;
}

/** What the job is, and where. */
export function JobHead({ job, onAcademyPress }: Props) {
  // An empty object as job is enough: the detail page passes one when it knows nothing yet.
  const { title = '', velmoacademy: academy = {}, list_department: positions = [] } = job;
  const { state_name, city_name, dong_name } = academy;
  // Empty parts are dropped before joining, so a place without its dong_name has no stray space at
  // the end. The Set removes repeats: positions with the subjects 수학, 수학 and 영어 read "수학, 영어". The
  // target group comes from the first position alone, while the subjects cover all of them.
  const facts = [
    ['location', '근무지역', [state_name, city_name, dong_name].filter(Boolean).join(' ')],
    ['book', '모집분야', [...new Set(positions.map(subjectsOf))].filter(Boolean).join(', ')],
    ['person', '학습대상', positions[0]?.list_target?.join(', ')],
    ['calendar', '지원마감', deadlineText(job)],
  ] as const;
  // The column ignores touches itself but leaves them to its children (box-none), and the facts
  // and the applicant count take none at all. Touches there go on to what lies behind, while the
  // academy's row stays pressable.
  return (
    <Column pointerEvents="box-none" style={styles.head}>
      {!!academy.name && (
        <Row style={styles.academy} onPress={onAcademyPress}>
          <Text numberOfLines={1} style={styles.name}>
            {academy.name}
          </Text>
          {onAcademyPress && (
            <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
          )}
        </Row>
      )}
      <RecordHead
        title={title}
        picture={
          <UrlImage
            url={academy.logo_url}
            size={86}
            radius={8}
            resizeMode="contain"
            defaultSource={AppAssets.images.thumbnail._1_by_1.lg_image_blank}
          />
        }
      />
      <Column pointerEvents="none" style={styles.facts}>
        {facts.map(([icon, label, text]) => (
          <IconFact key={label} icon={icon} label={label} labelWidth={56}>
            {text}
          </IconFact>
        ))}
      </Column>
      <Row pointerEvents="none" style={styles.applicants}>
        <Text style={styles.label}>지원자 수</Text>
        <Text style={styles.count}>{`${Parser.numberWithCommas(job.count_apply ?? 0)}명`}</Text>
      </Row>
    </Column>
  );
}

/**
 * The academy's row is as wide as its content, up to the full width. The name shrinks first, so a
 * long one is cut and the chevron stays visible.
 */
const styles = {
  head: Style({ px: 16, pt: 12, pb: 16, g: 12, bgColor: Color.White }),
  academy: Style({ self: 'start', maxW: '100%', g: 2 }),
  name: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_7 }),
  facts: Style({ g: 6 }),
  applicants: Style({ flex: 'between', px: 16, py: 12, r: 8, bgColor: Color.Grayscale_1 }),
  label: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  count: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
};
