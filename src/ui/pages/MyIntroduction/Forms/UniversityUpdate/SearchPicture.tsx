/*
 * Draws a still picture of the university search from ordinary views: a title bar, a search box
 * with 서울 in it, and three results. Nothing in it answers to a press, and aria-hidden keeps screen
 * readers from reading it out as a real search.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/**
 * Only the endings: 서울 is put before each in the mark colour, so the first row reads 서울대학교. They
 * also serve as keys and must differ.
 */
const found = ['대학교', '시립대학교', '과학기술대학교'];

/** What the search for a university looks like. */
export const SearchPicture = () => (
  <View aria-hidden style={styles.band}>
    <View style={styles.card}>
      <Row>
        <VectorIcon name="chevron-back" size={20} color={Color.Grayscale_8} />
        <Text style={styles.title}>대학 검색</Text>
        <View style={styles.counterweight} />
      </Row>
      <Row style={styles.box}>
        <Text style={styles.text}>서울</Text>
        <VectorIcon name="close-circle" size={18} color={Color.Grayscale_4} />
      </Row>
      {found.map((name) => (
        <Row key={name} style={styles.row}>
          <VectorIcon name="search" size={18} color={Color.Grayscale_4} />
          <Text style={styles.text}>
            <Text style={styles.marked}>서울</Text>
            {name}
          </Text>
        </Row>
      ))}
    </View>
  </View>
);

/**
 * The counterweight is as wide as the back icon, 20, which keeps the title centred in the card.
 */
const styles = {
  band: Style({ px: 40, pt: 32, bgColor: Color.Grayscale_2 }),
  card: Style({ px: 16, pt: 16, rt: 16, bgColor: Color.White }),
  title: Style({ layout: ['fit'], t: 'h3-m', tx: 'center' }),
  counterweight: { width: 20 },
  box: Style({ flex: 'between', mt: 16, px: 14, h: 44, r: 8, b: 1 }),
  row: Style({ g: 10, h: 48, bb: 1, bColor: Color.Grayscale_2 }),
  text: Style({ t: 'b1-r' }),
  marked: { color: Color.ZuzodiRizuz_D1 },
};
