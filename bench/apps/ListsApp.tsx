/*
 * Registers an app that shows one scrolling component filled with made-up lesson requests. The
 * hash of the address picks the component from a table, once, as the script loads. Each choice
 * draws the same cards, either through a list that is handed the thousand requests as data or as a
 * plain column of the first hundred.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { LessonRequest } from '@/records/request';
import { Color, Layout, Style } from '@/theme';
import { List } from '@/ui/components/lists/List';
import { Text } from '@/ui/components/native';
import TabView, { HeaderTabView, TabFlashList, TabScrollView } from '@/ui/layouts/TabView';
import { RequestCard } from '@/ui/pages/LessonRequests/List/RequestCard';

// Whatever scrolls, filled with more than any page has today: `npm run bench -- scrolling` scrolls
// it. The address names what is shown.
const requests = Array.from({ length: 1000 }, (_, index): LessonRequest => {
  // Title, state and payment change at different steps, so neighbours differ: index 5 gives a
  // short title numbered 6, 'needed' and 'escrow'; index 6 a long one, 'thinking' and 'direct'.
  const isLong = index % 3 === 0;
  return {
    id: index,
    title: `${index + 1}. 고2 미적분${isLong ? ', 기말 전까지 꼼꼼히 봐주실 선생님을 구해요!' : ''}`,
    requirementState: index % 2 ? 'needed' : 'thinking',
    paymentMethod: index % 5 ? 'direct' : 'escrow',
    gender: 'F',
    lessonGrade: { id: 4, name: '고2' },
    lessonGradeDepartment: { id: 2, name: '이과' },
    subjects: ['미적분', '수학Ⅱ', '물리학Ⅰ', '영어'].map((name) => ({ id: name, name })),
  };
});

const card = Style({ px: 16, pt: 12 });
const renderItem = ({ item }: { item: LessonRequest }) => (
  <View style={card}>
    <RequestCard lessonRequest={item} />
  </View>
);
const rows = { data: requests, renderItem, keyExtractor: ({ id }: LessonRequest) => String(id) };

const LongList = () => <TabFlashList {...rows} />;
/**
 * Mounts a hundred cards at once. The key sits on an outer View because renderItem is called as a
 * plain function and sets none.
 */
const Cards = () => (
  <View>
    {requests.slice(0, 100).map((item) => (
      <View key={item.id}>{renderItem({ item })}</View>
    ))}
  </View>
);
const LongPage = () => (
  <TabScrollView>
    <Cards />
  </TabScrollView>
);

/**
 * bench/lib/places.ts taps the tabs below it at y 224, so another height needs another tap
 * position there.
 */
const Header = () => (
  <View style={Style({ p: 16, h: 200, bgColor: Color.ZuzodiRizuz_L3 })}>
    <Text style={Style({ t: 'h1-b' })}>김하늘 선생님</Text>
  </View>
);

const tabsOf = (contentTab: () => React.ReactNode) =>
  ['소개', '수업', '후기'].map((name) => ({ name, contentTab }));

const shown: Record<string, () => React.ReactNode> = {
  List: () => <List {...rows} />,
  TabView: () => <TabView tabHeader={<Header />} tabItems={tabsOf(Cards)} />,
  // Two tabs hold a list and the last a plain page, so both kinds of scroller are tried under one
  // header.
  HeaderTabView: () => (
    <HeaderTabView
      tabHeader={<Header />}
      tabItems={[...tabsOf(LongList).slice(0, 2), { name: '후기', contentTab: LongPage }]}
    />
  ),
};

const Stack = createNativeStackNavigator();
/**
 * Another hash takes effect after a reload; one that is no key of the table leaves Page undefined,
 * which React refuses to render.
 */
const Page = shown[location.hash.slice(1)];
const Screen = () => (
  <View testID="usable" style={[Layout.fit, { backgroundColor: Color.Grayscale_1 }]}>
    <Page />
  </View>
);

const ListsApp = () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Lists" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

registerRootComponent(ListsApp);
