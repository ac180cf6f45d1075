import { type DimensionValue, View } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';

interface Looks {
  /** The side of the picture before the texts. */
  picture?: number;
  isRound?: boolean;
  /** How far each line of text reaches. The first is a name or a title. */
  lines: DimensionValue[];
  /** Each row is a white box with a frame. */
  isCard?: boolean;
}

const shapes = {
  /** Tutors, files, places. */
  picture: { picture: 92, lines: ['32%', '74%', '58%', '24%'] },
  /** Chats, members. */
  person: { picture: 40, isRound: true, lines: ['36%', '82%', '48%'] },
  /** Requests, lessons. */
  card: { lines: ['44%', '76%', '58%', '66%'], isCard: true },
  /** Posts, reviews, journals, paragraphs. */
  text: { lines: ['40%', '92%', '68%'] },
} satisfies Record<string, Looks>;

export type RowShape = keyof typeof shapes;

interface Props {
  /** That of the rows to come. */
  shape?: RowShape;
  count?: number;
  /** How many stand side by side. */
  columns?: number;
}

function GreyRow({ picture, isRound, lines, isCard }: Looks) {
  return (
    <View style={[styles.row, isCard && styles.card]}>
      {!!picture && (
        <View
          style={[styles.grey, Style({ w: picture, h: picture, r: isRound ? picture / 2 : 8 })]}
        />
      )}
      <View style={styles.lines}>
        {lines.map((width, index) => (
          <View key={index} style={[styles.grey, index ? styles.line : styles.title, { width }]} />
        ))}
      </View>
    </View>
  );
}

/** Stands where rows or texts are on their way, in their shape. */
export const LoadingRows = ({ shape = 'picture', count = 4, columns = 1 }: Props) => (
  <View role="progressbar" aria-label="불러오는 중">
    {Array.from({ length: count }, (_, line) => (
      <View key={line} style={styles.side}>
        {Array.from({ length: columns }, (_column, column) => (
          <GreyRow key={column} {...shapes[shape]} />
        ))}
      </View>
    ))}
  </View>
);

const styles = {
  side: Style({ layout: ['row'], item: 'stretch' }),
  row: [Layout.fit, Style({ layout: ['row'], px: 16, py: 12, g: 12 })],
  card: Style({
    mx: 12,
    my: 4,
    p: 16,
    b: 1,
    r: Radius.md,
    bColor: Color.Grayscale_2,
    bgColor: Color.White,
  }),
  lines: [Layout.fit, Style({ g: 10, py: 4 })],
  grey: { backgroundColor: Color.Grayscale_2 },
  title: Style({ h: 16, r: 4 }),
  line: Style({ h: 12, r: 4 }),
};
