/*
 * Draws a file as a row with its logo, names, downloads, score and price. `FileRow` takes no
 * presses, which suits lists like `FileList` that handle them for the row;
 * `LearningContentListItem` wraps it in a pressable that opens the detail page. The star is hidden
 * just for a file that has the `score` key with undefined in it. A file that lacks the key
 * altogether still shows the star, with whatever `scoreText` makes of undefined.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Star } from '@/ui/components/reviews/Star';
import { Parser } from '@/utils/Parser';

import { PriceTag } from './PriceTag';
import { scoreText } from './scoreText';

/**
 * Shared by both components. `num` is tested against undefined, so leaving it out is what hides
 * the badge; a 0 would be drawn.
 */
interface Props {
  content: LearningContentFile;
  /** The place among the most popular. */
  num?: number;
  /** False: tells no price. */
  priceEnabled?: boolean;
  /**
   * Lands on the row itself in `FileRow`, but on the pressable around it in
   * `LearningContentListItem`.
   */
  style?: StyleProp<ViewStyle>;
}

/** The servers write null for a file without reviews, of which the member stays. */
const isUnrated = (file: LearningContentFile) => 'score' in file && file.score === undefined;

/** One file in a list, for lists that take the press themselves. */
export const FileRow = ({ content, num, priceEnabled, style }: Props) => (
  <Row style={[styles.row, style]}>
    <View>
      <UrlImage
        url={content.companyLogo}
        defaultSource={AppAssets.images.thumbnail._10_by_7.md}
        size={102}
        radius={4}
        resizeMode="contain"
      />
      {num !== undefined && (
        <View style={styles.place}>
          <Text style={styles.placeText}>{num}</Text>
        </View>
      )}
    </View>
    <Column style={styles.texts}>
      <Text numberOfLines={1} style={styles.series}>
        {content.seriesName || '시리즈명'}
      </Text>
      <Text numberOfLines={2} style={styles.name}>
        {content.name || '자료 이름을 입력하세요\n자료 이름을 입력하세요'}
      </Text>
      <Row style={styles.facts}>
        <VectorIcon name="download" size={14} color={Color.Grayscale_5} />
        <Text style={styles.fact}>{Parser.numberWithCommas(content.downloadCount ?? 0)}</Text>
        {!isUnrated(content) && (
          <>
            <Star type="full" size={14} style={styles.star} />
            <Text style={styles.fact}>{scoreText(content.score)}</Text>
          </>
        )}
      </Row>
      <Row>
        <PriceTag file={content} priceEnabled={priceEnabled} />
      </Row>
    </Column>
  </Row>
);

/**
 * `style` is taken out of the props so that it isn't applied twice, once on the pressable and once
 * on the row inside.
 */
export function LearningContentListItem({ style, ...props }: Props) {
  const navigation = useAppNavigation();
  // Read from the props without being taken out, because `FileRow` needs it as well.
  const { content } = props;
  return (
    <ThrottledPressable
      style={style}
      onPress={() => navigation.navigate('LearningContentDetailPage', { content })}
    >
      <FileRow {...props} />
    </ThrottledPressable>
  );
}

/**
 * The place badge lies over the top left of the logo, and its corner of 4 follows the logo's
 * radius of 4; change the two together.
 */
const styles = {
  row: Style({ item: 'start', g: 12, px: 16, py: 12 }),
  place: Style({
    layout: ['center'],
    position: { t: 0, l: 0 },
    w: 24,
    h: 24,
    rtl: 4,
    rbr: 4,
    bgColor: Color.ZuzodiRizuz,
  }),
  placeText: Style({ t: 'c1-b', tColor: Color.White }),
  texts: [Layout.fit, Style({ g: 4 })],
  series: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  facts: Style({ g: 4 }),
  fact: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  star: { marginLeft: 6 },
};
