/*
 * Draws one saved text as a card with a star button beside it. Pressing the text chooses it, while
 * the fold button and the star sit outside that pressable area, so they act without choosing. The
 * card holds no star state: the look follows the record, and the press is handed to the caller.
 */
import { View } from 'react-native';

import type { SavedText } from '@/records/savedText';
import { Color, Font, Layout, Style } from '@/theme';
import { Parser } from '@/utils/Parser';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { FoldButton } from '../text/FoldButton';
import { useFolded } from '../text/useFolded';

/**
 * Counted in lines of the body style, whose line height is passed along with it to useFolded.
 */
const SHOWN_LINES = 2;

interface Props {
  text: SavedText;
  /** Shows it to its end, and without its title. */
  isWhole?: boolean;
  onPress: () => void;
  onStarPress: () => void;
}

/** A text to take again. A long one shows its beginning. */
export function SavedTextItem({ text: saved, isWhole, onPress, onStarPress }: Props) {
  // Title and date are tested with !! below, because an empty string left as a bare child of a
  // View makes React Native throw.
  const { title, text, isStarred, createdAt } = saved;
  // Folded holds the props that shorten the text, and fold those of the button. With isWhole
  // neither is used: spreading false adds no props, and the button is left out. The hook still
  // runs, as hooks can't be conditional.
  const { folded, fold } = useFolded(SHOWN_LINES, Font.body2_line_height);
  return (
    <Row style={styles.card}>
      <View style={Layout.fit}>
        <Column style={styles.texts} onPress={onPress}>
          {!!title && !isWhole && <Text style={styles.title}>{title}</Text>}
          <Text {...(!isWhole && folded)} style={styles.text}>
            {text}
          </Text>
          {!!createdAt && (
            <Text style={styles.date}>{Parser.convertDateTimeToDateFormat(createdAt)}</Text>
          )}
        </Column>
        {fold && !isWhole && <FoldButton {...fold} style={styles.toggle} />}
      </View>
      <ThrottledPressable
        aria-label="즐겨찾기"
        aria-pressed={!!isStarred}
        style={styles.star}
        onPress={onStarPress}
      >
        <VectorIcon
          name={isStarred ? 'star' : 'star-outline'}
          size={22}
          color={isStarred ? Color.ZuzodiRizuz : Color.Grayscale_7}
        />
      </ThrottledPressable>
    </Row>
  );
}

const styles = {
  card: Style({ item: 'start', r: 8, bgColor: Color.White }),
  texts: Style({ p: 16, pr: 0, g: 6 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  toggle: Style({ px: 16, pb: 16 }),
  star: Style({ p: 16 }),
};
