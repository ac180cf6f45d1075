import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { Color, Size, Style } from '@/theme';
import * as icons from '@/ui/components/icons/tabs';
import { Text } from '@/ui/components/native';

import type { TabName } from './params';

interface Look {
  label: string;
  icons: [on: ComponentType, off: ComponentType];
}

export const looks: Record<TabName, Look> = {
  HomeTab: { label: '홈', icons: [icons.HomeOnIcon, icons.HomeOffIcon] },
  ChatTab: { label: '채팅', icons: [icons.ChatOnIcon, icons.ChatOffIcon] },
  LessonTab: { label: '과외찾기', icons: [icons.LessonOnIcon, icons.LessonOffIcon] },
  CommunityTab: { label: '커뮤니티', icons: [icons.CommunityOnIcon, icons.CommunityOffIcon] },
  MenuTab: { label: '전체 메뉴', icons: [icons.MenuOnIcon, icons.MenuOffIcon] },
};

type Props = BottomTabBarProps & {
  /** What the chat tab is marked with. */
  unread?: string;
};

/** The navigator's own bar draws every tab twice, and is half of what the first screen costs. */
export function TabBar({ state, navigation, insets, unread }: Props) {
  const press = (index: number) => {
    const { key, name, params } = state.routes[index];
    navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true, data: undefined });
    if (index !== state.index) navigation.navigate(name, params);
  };
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const { label, icons } = looks[name as TabName];
        const isOn = index === state.index;
        const Icon = icons[isOn ? 0 : 1];
        const badge = name === 'ChatTab' ? unread : undefined;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isOn}
            style={styles.tab}
            onPress={() => press(index)}
          >
            <Icon />
            <Text style={[styles.label, isOn && styles.on]}>{label}</Text>
            {badge && (
              <View role="img" aria-label={`읽지 않은 메시지 ${badge}`} style={styles.corner}>
                <Text style={styles.badge}>{badge}</Text>
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...Style({ layout: ['row'], bgColor: Color.White }),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Color.Grayscale_2,
  },
  tab: Style({ layout: ['fit', 'center'], h: Size.TabBarHeight, g: 2 }),
  label: Style({ t: 'badge-m', tColor: Color.Grayscale_4 }),
  on: { color: Color.ZuzodiRizuz },
  // Wider than what is left of a narrow tab: a number never breaks.
  corner: Style({ position: { t: 6, l: '50%' }, ml: 16, w: 48, item: 'start' }),
  badge: {
    ...Style({ minW: 19, px: 5, r: 10, tx: 'center' }),
    ...Style({ t: 'badge-m', bgColor: Color.ZidudiVov, tColor: Color.White }),
    fontSize: 11,
    lineHeight: 19,
    overflow: 'hidden',
  },
});
