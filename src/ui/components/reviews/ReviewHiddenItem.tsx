/*
 * Shows what a withheld review was about and when it was written, above a box that gives the
 * reason. The review's own text isn't among the props, so it can't be shown by mistake.
 */
import type { ReviewHiddenType } from '@/records/review';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /**
   * Only `temp_delete` gives the text about the suspension. Any other value, or none, gives the
   * one about waiting for a decision.
   */
  hiddenType?: ReviewHiddenType;
  /** What the review is about. */
  lesson: string;
  /**
   * Printed as it comes, so the caller has to format it.
   */
  writtenAt: string;
}

/**
 * The 30 days are part of the sentence and aren't counted from `writtenAt`.
 */
const suspended = '권리 침해 소지가 있어 이의 신청에 의해 30일간 임시 게시 중단된 후기입니다.';
const underReview = '권리 침해 소지가 있어 방송통신위원회의 심의를 기다리는 후기입니다.';

/** Stands in for a review that is withheld. */
export const ReviewHiddenItem = ({ hiddenType, lesson, writtenAt }: Props) => (
  <Column style={styles.item}>
    <Row style={styles.dates}>
      <Text style={styles.date}>{lesson}</Text>
      <Text style={styles.date}>{writtenAt}</Text>
    </Row>
    <PictureRow
      picture={AppAssets.images.illustration._80.no_write}
      text={hiddenType === 'temp_delete' ? suspended : underReview}
      style={styles.box}
    />
  </Column>
);

const styles = {
  item: Style({ g: 12 }),
  dates: Style({ flex: 'between' }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  box: Style({ p: 16, r: Radius.md, bgColor: Color.Grayscale_1 }),
};
