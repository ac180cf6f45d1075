import { type BottomTabHeaderProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSetAtom } from 'jotai';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LoginUser } from '@/records/user';
import { AcademyAdState } from '@/state/atoms';
import { AcademyAdService } from '@/storage/AcademyAdService';
import { Color, Size, Style } from '@/theme';
import { Header } from '@/ui/components/header/Header';
import * as icons from '@/ui/components/icons/tabs';
import type { HeaderOptions } from '@/ui/components/header/types';
import { Net } from '@/ui/components/loaders/Net';
import { onDemand } from '@/ui/components/loaders/onDemand';
import { Text } from '@/ui/components/native';

import { badgeText } from './badge';
import { homeHeader } from './home/HomeHeader';
import { HomeTab } from './home/HomeTab';
import type { MainTabParams, TabName } from './params';

const Waiting = () => <View style={styles.waiting} />;
const later = (load: () => Promise<{ default: ComponentType }>) => onDemand(load, { Waiting });

interface TabRow {
  name: TabName;
  component: ComponentType;
  label: string;
  icons: [on: ComponentType, off: ComponentType];
  /** The tab draws its own header. */
  hasOwnHeader?: boolean;
  /** A press on it tells the server which advertisements of academies were shown until then. */
  reportsAds: boolean;
}

const tabs: TabRow[] = [
  {
    name: 'HomeTab',
    component: HomeTab,
    label: '홈',
    icons: [icons.HomeOnIcon, icons.HomeOffIcon],
    reportsAds: true,
  },
  {
    name: 'ChatTab',
    component: later(() => import('./interim/ChatTab')),
    label: '채팅',
    icons: [icons.ChatOnIcon, icons.ChatOffIcon],
    reportsAds: true,
  },
  {
    name: 'LessonTab',
    component: later(() => import('./LessonTab')),
    label: '과외찾기',
    icons: [icons.LessonOnIcon, icons.LessonOffIcon],
    hasOwnHeader: true,
    reportsAds: false,
  },
  {
    name: 'CommunityTab',
    component: later(() => import('./interim/CommunityTab')),
    label: '커뮤니티',
    icons: [icons.CommunityOnIcon, icons.CommunityOffIcon],
    reportsAds: true,
  },
  {
    name: 'MenuTab',
    component: later(() => import('./interim/MenuTab')),
    label: '전체 메뉴',
    icons: [icons.MenuOnIcon, icons.MenuOffIcon],
    reportsAds: true,
  },
];

const Tab = createBottomTabNavigator<MainTabParams>();
const header = ({ options }: BottomTabHeaderProps) => <Header options={options as HeaderOptions} />;

export function MainTabs({ user, unreadCount }: { user: LoginUser; unreadCount: number }) {
  const insets = useSafeAreaInsets();
  const setAcademyAds = useSetAtom(AcademyAdState);
  const unread = badgeText(unreadCount);

  const reportAds = () => {
    if (user.userRole === 'tutor') void AcademyAdService.UpdateHistory(user.id);
    setAcademyAds((ads) => ({ ...ads, needUpdateList: true }));
  };

  return (
    <Tab.Navigator
      screenLayout={({ children }) => <Net>{children}</Net>}
      screenOptions={{
        header,
        tabBarShowLabel: false,
        tabBarStyle: [styles.bar, { height: Size.TabBarHeight + insets.bottom }],
        tabBarItemStyle: styles.item,
        tabBarIconStyle: styles.icon,
        tabBarBadgeStyle: styles.badge,
      }}
    >
      {tabs.map(({ name, component, label, icons: [On, Off], hasOwnHeader, reportsAds }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          listeners={reportsAds ? { tabPress: reportAds } : undefined}
          options={{
            ...(name === 'HomeTab' ? homeHeader : { title: label }),
            headerShown: !hasOwnHeader,
            tabBarAccessibilityLabel:
              name === 'ChatTab' && unread ? `${label}, 읽지 않은 메시지 ${unread}` : label,
            tabBarBadge: name === 'ChatTab' ? unread : undefined,
            tabBarIcon: ({ focused }) => (
              <View style={styles.tab}>
                {focused ? <On /> : <Off />}
                <Text style={[styles.label, focused && styles.selected]}>{label}</Text>
              </View>
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  waiting: Style({ layout: ['fit'], bgColor: Color.White }),
  bar: { backgroundColor: Color.White, borderTopColor: Color.Grayscale_2 },
  item: { padding: Size.TabBarItemPadding, justifyContent: 'center' },
  icon: { width: 64, height: 50 },
  tab: Style({ layout: ['center'], g: 2 }),
  label: Style({ t: 'badge-m', tColor: Color.Grayscale_4 }),
  selected: { color: Color.ZuzodiRizuz },
  badge: { backgroundColor: Color.ZidudiVov, color: Color.White, fontSize: 11 },
});
