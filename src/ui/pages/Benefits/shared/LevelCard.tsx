/*
 * Draws a card with the member's level, a progress bar and the points below it. The numbers come
 * from `progressOf`, so the card keeps no state and does no reckoning of its own.
 */
import type { ReactNode } from 'react';

import type { MembershipStatus } from '@/records/membership';
import { Color, Style } from '@/theme';
import { ProgressBar } from '@/ui/components/labels/ProgressBar';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { progressOf } from './levels';

interface Props {
  /**
   * A missing level or missing points count as 0.
   */
  membership: MembershipStatus;
  /** Stands before the level. */
  title?: ReactNode;
  /** Below the bar. */
  children?: ReactNode;
}

/** The member's level, and how far it is to the next. */
export function LevelCard({ membership, title, children }: Props) {
  // Level 4 with 600,000 points gives the target 2,000,000, a rate of 0.3 and 5 as `next`. At
  // level 6 `next` is undefined, and the rate can pass 1: the bar receives it uncapped.
  const { level, point, target, rate, next } = progressOf(membership);
  // Without a `next` the target and the right label are left out, but the empty `Text` stays, so
  // the row keeps its three parts.
  return (
    <Column style={styles.card}>
      <Row style={styles.head}>
        {title}
        <Text style={styles.level}>{`Lv. ${level}`}</Text>
      </Row>
      <ProgressBar
        aria-label="다음 레벨까지"
        rate={rate}
        height={8}
        bgColor={Color.Grayscale_7}
        style={styles.bar}
      />
      <Row style={styles.labels}>
        <Text style={styles.label}>{`Lv. ${level}`}</Text>
        <Text style={styles.label}>
          <Text style={styles.points}>{Parser.numberWithCommas(point)}</Text>
          {next !== undefined && ` / ${Parser.numberWithCommas(target)}`}
        </Text>
        <Text style={styles.label}>{next !== undefined && `Lv. ${next}`}</Text>
      </Row>
      {children}
    </Column>
  );
}

const styles = {
  card: Style({ px: 20, pt: 24, pb: 20, rt: 24, g: 8, bgColor: Color.Grayscale_9 }),
  head: Style({ flex: 'between' }),
  level: Style({ t: 'xlh-b', tColor: Color.White }),
  bar: Style({ mt: 8 }),
  labels: Style({ flex: 'between' }),
  label: Style({ t: 'c1-m', tColor: Color.Grayscale_4 }),
  points: { color: Color.ZuzodiRizuz },
};
