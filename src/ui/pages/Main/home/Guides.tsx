import { StyleSheet, View } from 'react-native';

import type { MemberRole } from '@/records/user';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';

import { guidesOf } from './guides';
import { TopicItem } from './TopicItem';

const colors = [Color.ZuzodiRizuz_L3, Color.VelmosYellow_L3, Color.VelmosPurple_L3];

export const Guides = ({ role, onOpen }: { role: MemberRole; onOpen: (uri: string) => void }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={styles.heading}>
      추천 콘텐츠
    </Text>
    {guidesOf[role].map(({ uri, ...guide }, index) => (
      <TopicItem
        key={uri}
        {...guide}
        bgColor={colors[index]}
        style={{ marginTop: index ? 8 : 16 }}
        onPress={() => onOpen(uri)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: Style({ px: 16, pb: 32 }),
  heading: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
});
