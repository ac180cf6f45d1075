/*
 * Draws a request as a small card: picture and tags on top, then the name, the facts about the
 * student and the lines on the lessons. The wording comes from rowTexts and the shared lines from
 * RowParts. `isDone` is asked here for the ground and the name, and again in RowParts for the
 * lines, so the parts of one card turn grey together.
 */
import { View } from 'react-native';

import type { LessonRequest } from '@/records/request';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';

import { colorOf, Line, LessonLines, Tags } from './RowParts';
import { cardTagsOf, isDone, namelessFacts, studentFacts } from './rowTexts';

/**
 * The picture under `xl` serves for requests that don't tell a gender.
 */
const { boy, girl, xl: anybody } = AppAssets.images.avartar.square;
/**
 * The keys are the gender codes of the request, so a further code would need a picture here.
 */
const pictures = { M: boy, F: girl };

/** A request at a glance, half as wide as the list. */
export function LessonRequestGridListItem(request: LessonRequest) {
  // The request's own `gender` is the student's; `user` may be a parent, whose gender must not
  // choose the picture.
  const { user, gender } = request;
  // Without a nickname the grade and gender take the name's place, in a color that stays the same
  // whether or not the card is grey.
  const isGrey = isDone(request);
  return (
    <Column style={[styles.card, isGrey && styles.grey]}>
      <Row style={styles.head}>
        <View style={styles.picture}>
          <SizedImage source={gender ? pictures[gender] : anybody} size="100%" />
        </View>
        <Tags>{cardTagsOf(request)}</Tags>
      </Row>
      {user?.nickname ? (
        <Text numberOfLines={1} style={[styles.name, isGrey && styles.greyText]}>
          {user.nickname}
        </Text>
      ) : (
        <Facts numberOfLines={1} style={styles.nameless}>
          {namelessFacts(request)}
        </Facts>
      )}
      <Line request={request} icon="people">
        <Facts style={[styles.facts, { color: colorOf(request) }]}>{studentFacts(request)}</Facts>
      </Line>
      <LessonLines request={request} />
    </Column>
  );
}

/**
 * Margins don't merge in React Native, so 4 on each card makes 8 between two neighbours.
 */
const styles = {
  card: [Layout.fit, Style({ m: 4, p: 12, g: 6, b: 1, r: 8, bColor: Color.Grayscale_2 })],
  grey: { backgroundColor: Color.Grayscale_1 },
  head: Style({ flex: 'between', item: 'start', minH: 60, g: 4 }),
  // Makes room for the tags on the smallest phones, alike in all cards.
  picture: Style({ w: 60, maxW: '40%', ratio: 1, shrink: 1 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  nameless: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
  greyText: { color: Color.Grayscale_5 },
  facts: Style({ t: 'c1-r' }),
};
