/*
 * Draws a grey box with the opening hours of the customer centre.
 */
import { Color, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/**
 * The hours are fixed text and are not compared with the clock, so the box looks the same when the
 * centre is closed. New hours have to be written in here.
 */
export const OfficeHours = () => (
  <Column style={styles.box}>
    <Row style={styles.head}>
      <VectorIcon name="alert-circle-outline" size={18} color={Color.Grayscale_6} />
      <Text style={styles.title}>고객센터 운영시간 안내</Text>
    </Row>
    <Text style={styles.text}>평일(월~금) : 10:00~17:00</Text>
    <Text style={styles.text}>주말(토요일) : 13:00~17:00 (일요일, 공휴일 제외)</Text>
  </Column>
);

const styles = {
  box: Style({ g: 4, m: 16, p: 16, r: Radius.md, bgColor: Color.Grayscale_1 }),
  head: Style({ g: 6, mb: 4 }),
  title: Style({ t: 'b2-m', tColor: Color.Grayscale_7 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
