import { useState } from 'react';
import { View } from 'react-native';

import type { SavedOfferText } from '@/records/offer';
import { Color, Font, Layout, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

const SHOWN_LINES = 2;

interface Props {
  text: SavedOfferText;
  onPress: () => void;
  onStarPress: () => void;
}

/** A proposal to take again. A long one shows its beginning. */
export function BookmarkOfferItem({ text, onPress, onStarPress }: Props) {
  const { bookmarkTitle, comment, createdAt } = text;
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const limit = isLong ? SHOWN_LINES : SHOWN_LINES + 1;
  return (
    <Row style={styles.card}>
      <View style={Layout.fit}>
        <Column style={styles.texts} onPress={onPress}>
          {!!bookmarkTitle && <Text style={styles.title}>{bookmarkTitle}</Text>}
          <Text
            numberOfLines={isOpen ? undefined : limit}
            style={styles.comment}
            onLayout={({ nativeEvent }) => {
              const lines = Math.round(nativeEvent.layout.height / Font.body2_line_height);
              if (lines > SHOWN_LINES) setLong(true);
            }}
          >
            {comment}
          </Text>
          {!!createdAt && (
            <Text style={styles.date}>{Parser.convertDateTimeToDateFormat(createdAt)}</Text>
          )}
        </Column>
        {isLong && (
          <Row style={styles.toggle} onPress={() => setOpen(!isOpen)}>
            <Text style={styles.date}>{isOpen ? '접기' : '펼쳐보기'}</Text>
            <VectorIcon
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={14}
              color={Color.Grayscale_6}
            />
          </Row>
        )}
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

const styles = {
  card: Style({ item: 'start', r: 8, bgColor: Color.White }),
  texts: Style({ p: 16, pr: 0, g: 6 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  comment: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  toggle: Style({ self: 'start', px: 16, pb: 16, g: 2 }),
  star: Style({ p: 16 }),
};
