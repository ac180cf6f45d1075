/*
 * Draws one job as a list row: the academy's logo on the left, and beside it an optional label, a
 * line of facts, the title and a foot with the academy's name and the number of applicants. It
 * takes the job's fields directly as props, so the lists spread a job into it. It holds no state
 * and handles no press; the lists do that through onRowPress.
 */
import type { JobOffer } from '@/records/academy';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { Parser } from '@/utils/Parser';

import { ApplicantCount } from '../shared/ApplicantCount';
import { summaryOf } from '../shared/jobTexts';

/** A job at a glance. */
export function JobOfferListItem(job: JobOffer) {
  // The flag is_vip is text: the label shows for '1' and nothing else, not even for a number 1.
  // The academy may be missing, in which case the blank picture stands in and the name stays
  // empty.
  const { is_vip, title = '', velmoacademy, count_apply } = job;
  return (
    <Row style={styles.row}>
      <UrlImage
        url={velmoacademy?.logo_url}
        size={92}
        radius={8}
        resizeMode="contain"
        defaultSource={AppAssets.images.thumbnail._1_by_1.lg_image_blank}
      />
      <Column style={styles.texts}>
        {is_vip === '1' && (
          <Label
            title="TOP"
            color={Color.VelmosYellow_L1}
            fontColor={Color.VelmosOrange}
            style={styles.top}
          />
        )}
        <Facts isSmall numberOfLines={1}>
          {summaryOf(job, velmoacademy)}
        </Facts>
        <Text numberOfLines={2} style={styles.title}>
          {Parser.unbroken(title)}
        </Text>
        <Row style={styles.foot}>
          <Text numberOfLines={1} style={styles.academy}>
            {velmoacademy?.name}
          </Text>
          <ApplicantCount>{count_apply}</ApplicantCount>
        </Row>
      </Column>
    </Row>
  );
}

/**
 * The academy's name may shrink, so a long one is cut to its single line and leaves room for the
 * applicant count at the other end of the foot.
 */
const styles = {
  row: Style({ item: 'start', px: 16, py: 12, g: 8, bb: 1, bColor: Color.Grayscale_1 }),
  texts: [Layout.fit, Style({ g: 4 })],
  top: Style({ self: 'start' }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  foot: Style({ flex: 'between', g: 8, mt: 2 }),
  academy: Style({ t: 'c1-r', shrink: 1, tColor: Color.Grayscale_6 }),
};
