import { StyleSheet, View } from 'react-native';

import type { UserRole } from '@/records/user';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';

import { benefitCardsOf } from './benefits';

interface Props {
  role: UserRole;
  onPress: (tabIndex: number) => void;
}

export const MembershipBand = ({ role, onPress }: Props) => (
  <View style={styles.band}>
    <Row style={styles.head}>
      <Text style={styles.headline}>
        {'벨모과외 회원이라면 누구나!\n'}
        <Text style={styles.strong}>역대급 혜택</Text> 야무지게 이용하세요
      </Text>
      <SizedImage source={AppAssets.images.illustration.cashback} size={60} />
    </Row>
    <ScrollView horizontal contentContainerStyle={styles.cards}>
      {benefitCardsOf(role).map(({ title, text, tabIndex }) => (
        <ThrottledPressable key={title} style={styles.card} onPress={() => onPress(tabIndex)}>
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
          <View style={styles.chip}>
            <Text style={styles.chipText}>바로가기</Text>
          </View>
        </ThrottledPressable>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  band: Style({ bgColor: Color.VelmosBlue_L3, py: 24, my: 28, g: 16 }),
  head: Style({ flex: 'between', px: 16 }),
  headline: Style({ t: 'h2-m', tColor: Color.Grayscale_9, shrink: 1 }),
  strong: Style({ t: 'h2-b', tColor: Color.VelmosBlue }),
  cards: Style({ px: 16, g: 10 }),
  card: Style({ w: 220, bgColor: Color.White, r: 16, p: 16, flex: 'between', g: 14 }),
  texts: Style({ g: 4 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  chip: Style({ self: 'start', px: 10, py: 4, r: 100, bgColor: Color.VelmosBlue_L4 }),
  chipText: Style({ t: 'c2-m', tColor: Color.VelmosBlue_D1 }),
});
