import type { ReactNode } from 'react';

import { files, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { isForMembers, isFree } from '../shared/fileKind';
import { scoreText } from '../shared/scoreText';

/**
 * React Native wants strings inside a text element, so a plain string is wrapped and styled here.
 * Other children, such as the pair of score and downloads, are drawn as they are and must bring
 * their own style.
 */
const Fact = ({ icon, children }: { icon: GlyphName; children: ReactNode }) => (
  <Row style={styles.fact}>
    <VectorIcon name={icon} size={18} color={Color.Grayscale_5} />
    {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
  </Row>
);

/**
 * A missing value counts as 0, so a file without a page count is shown with zero pages rather than
 * without that line.
 */
const counted = (value: number | undefined, unit: string) =>
  `${Parser.numberWithCommas(value ?? 0)}${unit}`;

const notice =
  '벨모과외에서 제공하는 모든 자료는 저작권의 보호를 받고 있습니다. 상업적인 용도, 무단 복제, 배포 및 도용을 엄격히 금지하고 있음을 알려드립니다.';

export function LearningContentDetailTab({ fileId }: { fileId: Id }) {
  const file = useRecord(files, fileId);
  if (!file) return null;
  const { companyName, pageCount, score, downloadCount, price, description } = file;
  // Worked out for each file but not shown for one that is for members, where the last fact names
  // the membership instead of a price.
  const cost = isFree(file) ? '무료' : counted(price, '캐시');
  // The company is left out when there is no name, while the other three facts stand in any case.
  return (
    <TabScrollView>
      <Column style={styles.part}>
        {!!companyName && <Fact icon="school-outline">{companyName}</Fact>}
        <Fact icon="book">{counted(pageCount, '페이지')}</Fact>
        <Fact icon="star-outline">
          <Facts style={styles.text}>
            {[scoreText(score), counted(downloadCount, '회 다운로드')]}
          </Facts>
        </Fact>
        <Fact icon={isForMembers(file) ? 'shield-checkmark' : 'won'}>
          {isForMembers(file) ? '멤버십전용' : cost}
        </Fact>
      </Column>
      <Column style={styles.part}>
        <Text role="heading" aria-level={2} style={styles.title}>
          상세설명
        </Text>
        <Text style={styles.paragraph}>{Parser.escapeCharacters(description)}</Text>
      </Column>
      <Column style={styles.part}>
        <Text role="heading" aria-level={2} style={styles.title}>
          자료 이용안내
        </Text>
        <Text style={styles.paragraph}>{notice}</Text>
      </Column>
    </TabScrollView>
  );
}

const styles = {
  part: Style({ px: 16, pt: 20, g: 8 }),
  fact: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  paragraph: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
