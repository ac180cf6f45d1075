/*
 * Draws one saved proposal as a card with an optional title, the text, its date and a star. It
 * changes nothing itself: choosing the text and pressing the star go to two callbacks of the
 * parent. Whether the star is filled follows from the text's title, so the card changes once the
 * parent passes a changed text.
 */
import { View } from 'react-native';

import type { SavedOfferText } from '@/records/offer';
import { Color, Font, Layout, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { FoldButton } from '@/ui/components/text/FoldButton';
import { useFolded } from '@/ui/components/text/useFolded';
import { Parser } from '@/utils/Parser';

/**
 * Goes to useFolded together with the line height of body2, the style that the comment is meant to
 * have. Should the comment's text style change, the line height has to follow.
 */
const SHOWN_LINES = 2;

interface Props {
  text: SavedOfferText;
  onPress: () => void;
  /**
   * Called for adding as well as removing; the receiver tells the two apart by text.bookmarkTitle.
   */
  onStarPress: () => void;
}

/** A proposal to take again. A long one shows its beginning. */
export function BookmarkOfferItem({ text, onPress, onStarPress }: Props) {
  // There is no separate flag for a star: a non-empty bookmarkTitle means starred. It decides the
  // title line, the pressed state, the icon and its colour alike.
  const { bookmarkTitle, comment, createdAt } = text;
  const { folded, fold } = useFolded(SHOWN_LINES, Font.body2_line_height);
  // The fold button and the star lie outside the pressable Column, so unfolding or starring a text
  // doesn't also choose it. The fold button is drawn when useFolded returns fold.
  return (
    <Row style={styles.card}>
      <View style={Layout.fit}>
        <Column style={styles.texts} onPress={onPress}>
          {!!bookmarkTitle && <Text style={styles.title}>{bookmarkTitle}</Text>}
          <Text {...folded} style={styles.comment}>
            {comment}
          </Text>
          {!!createdAt && (
            <Text style={styles.date}>{Parser.convertDateTimeToDateFormat(createdAt)}</Text>
          )}
        </Column>
        {fold && <FoldButton {...fold} style={styles.toggle} />}
      </View>
      <ThrottledPressable
        aria-label="즐겨찾기"
        aria-pressed={!!bookmarkTitle}
        style={styles.star}
        onPress={onStarPress}
      >
        <VectorIcon
          name={bookmarkTitle ? 'star' : 'star-outline'}
          size={22}
          color={bookmarkTitle ? Color.ZuzodiRizuz : Color.Grayscale_7}
        />
      </ThrottledPressable>
    </Row>
  );
}

/**
 * texts has no right padding because the star beside it brings 16 of its own.
 */
const styles = {
  card: Style({ item: 'start', r: 8, bgColor: Color.White }),
  texts: Style({ p: 16, pr: 0, g: 6 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  comment: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  toggle: Style({ px: 16, pb: 16 }),
  star: Style({ p: 16 }),
};
