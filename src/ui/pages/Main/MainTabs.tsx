import { type BottomTabHeaderProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import { untilShown } from '@/platform/pause';
import type { LoginUser } from '@/records/user';
import { AcademyAdState } from '@/state/atoms/academyAds';
import { store } from '@/state/store';
import { Header } from '@/ui/components/header/Header';
import type { HeaderOptions } from '@/ui/components/header/types';
import { ComingPage } from '@/ui/components/loaders/Coming';
import { SafetyNet } from '@/ui/components/loaders/SafetyNet';
import { onDemand } from '@/ui/components/loaders/onDemand';
import type { Id } from '@/utils/ids';

import { homeHeader } from './home/HomeHeader';
import { HomeTab } from './home/HomeTab';
import type { MainTabParams, TabName } from './params';
import { looks, TabBar } from './TabBar';

const later = (load: () => Promise<{ default: ComponentType }>) => {
  async function loadAfterPress() {
    // To ask for many scripts takes a slow phone a while: the tab shows as chosen before.
    if (Platform.OS === 'web') await untilShown();
    return load();
  }
  return onDemand(loadAfterPress, { Waiting: ComingPage });
};

interface TabRow {
  name: TabName;
  component: ComponentType;
  /** The tab draws its own header. */
  hasOwnHeader?: boolean;
  /** A press on it tells the server which advertisements of academies were shown until then. */
  reportsAds: boolean;
}

const tabs: TabRow[] = [
  {
    name: 'HomeTab',
    component: HomeTab,
    reportsAds: true,
  },
  {
    name: 'ChatTab',
    component: later(() => import('@/ui/pages/Chat')),
    reportsAds: true,
  },
  {
    name: 'LessonTab',
    component: later(() => import('./LessonTab')),
    hasOwnHeader: true,
    reportsAds: false,
  },
  {
    name: 'CommunityTab',
    component: later(() => import('@/ui/pages/Community')),
    reportsAds: true,
  },
  {
    name: 'MenuTab',
    component: later(() => import('@/ui/pages/Menu')),
    reportsAds: true,
  },
];

async function updateHistory(userId: Id) {
  const { AcademyAdService } = await import('@/storage/AcademyAdService');
  await AcademyAdService.UpdateHistory(userId);
}

const Tab = createBottomTabNavigator<MainTabParams>();
/** Else the Tab key reaches what lies beneath in a browser. Phones take covered tabs away themselves. */
const covered: object | undefined = Platform.OS === 'web' ? { visibility: 'hidden' } : undefined;
const header = ({ options }: BottomTabHeaderProps) => <Header options={options as HeaderOptions} />;

export function MainTabs({ user, unread }: { user: LoginUser; unread?: string }) {
  const reportAds = () => {
    if (user.userRole === 'tutor') void updateHistory(user.id);
    store.set(AcademyAdState, (ads) => ({ ...ads, needUpdateList: true }));
  };

  return (
    <Tab.Navigator
      screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        return { header, sceneStyle: routes[index].key === route.key ? undefined : covered };
      }}
      tabBar={(props) => <TabBar {...props} unread={unread} />}
    >
      {tabs.map(({ name, component, hasOwnHeader, reportsAds }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          listeners={reportsAds ? { tabPress: reportAds } : undefined}
          options={{
            ...(name === 'HomeTab' ? homeHeader : { title: looks[name].label }),
            headerShown: !hasOwnHeader,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
