/*
 * Draws one row of the place list: the picture on the left, and tags, name, cost, score and review
 * count beside it. Apart from the name, each fact is left out when it is missing or zero. The row
 * keeps no state and leaves the press to its caller.
 */
import type { SafePlace } from '@/records/safePlace';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  item: SafePlace;
  onPress: () => void;
}

/** A place in the list below the map. */
export const SafeTutoringPlaceItem = ({ item, onPress }: Props) => {
  // The number facts are tested with !! below: a bare 0 would be drawn as a child outside a Text,
  // which React Native does not allow.
  const { name, type, thumbnail, tag, hourCost, score, reviewCount } = item;
  // The hourly cost is hidden for the type "cafe" even when there is one. The score is halved and
  // given one decimal: 9 shows as 4.5, and 10 as 5.0. Tags serve as their own keys, so a tag
  // should not repeat within one place. Without a thumbnail the url is undefined, and the grey
  // logo is there as the default picture.
  return (
    <ThrottledPressable keepsFocus style={styles.row} onPress={onPress}>
      <UrlImage
        url={thumbnail?.fileUrl}
        size={92}
        radius={Radius.md}
        bgColor={Color.Grayscale_2}
        defaultSource={AppAssets.images.logo.velmostudy.logo_gray}
      />
      <Column style={styles.texts}>
        {!!tag?.length && (
          <Row style={styles.tags}>
            {tag.map((text) => (
              <Label key={text} title={text} fontStyle={styles.tag} />
            ))}
          </Row>
        )}
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {type !== 'cafe' && !!hourCost && (
          <Row style={styles.line}>
            <Text style={styles.cost}>{Parser.numberWithCommas(hourCost)}</Text>
            <Text style={styles.fact}>원/시간 (스터디룸별 상이)</Text>
          </Row>
        )}
        <Row style={styles.facts}>
          {!!score && (
            <Row style={styles.count}>
              <VectorIcon name="star" size={14} color={Color.ZuzodiRizuz} />
              <Text style={styles.fact}>{(score / 2).toFixed(1)}</Text>
            </Row>
          )}
          {!!reviewCount && (
            <Row style={styles.count}>
              <VectorIcon name="chatbubble-ellipses-outline" size={14} color={Color.Grayscale_5} />
              <Text style={styles.fact}>{reviewCount}</Text>
            </Row>
          )}
        </Row>
      </Column>
    </ThrottledPressable>
  );
};

/**
 * Layout.fit goes with the column of texts, beside a picture of fixed size; the name is cut after
 * two lines.
 */
const styles = {
  row: Style({ layout: ['row'], item: 'center', g: 14, py: 8 }),
  texts: [Layout.fit, Style({ g: 4 })],
  tags: Style({ wrap: true, g: 4 }),
  tag: Style({ t: 'badge-m' }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  line: Style({ g: 4 }),
  cost: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  facts: Style({ g: 12 }),
  count: Style({ g: 6 }),
  fact: Style({ t: 'c2-r', tColor: Color.Grayscale_6 }),
};
