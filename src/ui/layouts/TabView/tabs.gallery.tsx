/*
 * Shows the tab layouts in the gallery, each in a box of fixed height so that its content has
 * something to scroll in. `items` makes plain tabs for `TabView`, while `profile` and `LongList`
 * fill the tabs that have a collapsing header. Between them the samples cover a long list, a long
 * scroll view and a page shorter than its box.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import type { GallerySection } from '@/ui/gallery/types';

import TabView, {
  DefaultTabBar,
  type HeaderTabBodyProps,
  HeaderTabView,
  TabFlashList,
  type TabItem,
  TabRow,
  TabScrollView,
} from '.';

const frame = Style({ h: 420, b: 1 });
const header = Style({ p: 16, bgColor: Color.ZuzodiRizuz_L3 });
const row = Style({ p: 16, bb: 1, bColor: Color.Grayscale_2 });
const text = Style({ t: 'b1-r' });

const Body = ({ label }: { label: string }) => <Text style={[row, text]}>{label}</Text>;

/**
 * `tabProps` reaches `Body` as its props, which is where the label comes from. The second tab
 * carries the badge.
 */
const items = (...names: string[]): TabItem[] =>
  names.map((name, index) => ({
    name,
    contentTab: Body,
    tabProps: { label: `${name} 내용` },
    badgeEnabled: index === 1,
  }));

const Header = () => (
  <View style={header}>
    <Text style={Style({ t: 'h1-b' })}>김하늘 선생님</Text>
    <Text style={text}>수학을 쉽게 풀어 드려요.{'\n'}중등, 고등 수학 10년</Text>
  </View>
);

/**
 * Enough rows to show whether a list draws only those near the view. Each text is unique and so
 * serves as the key.
 */
const lessons = Array.from({ length: 1000 }, (_, index) => `${index + 1}번째 수업`);

const LongList = () => (
  <TabFlashList
    data={lessons}
    keyExtractor={(item) => item}
    renderItem={({ item }) => <Text style={[row, text]}>{item}</Text>}
  />
);

/**
 * Shows what a body gets from `HeaderTabView`: the index of the open tab, counted from 0 and hence
 * shown with 1 added, and a function to open another. The button's 2 is the third entry of
 * `profile`, so their order matters.
 */
const Introduction = ({ currentTabIndex, moveTab }: HeaderTabBodyProps) => (
  <TabScrollView contentContainerStyle={Style({ g: 12 })}>
    <Text style={[row, text]}>{`${currentTabIndex + 1}번째 탭이 열려 있어요.`}</Text>
    <TextButton title="후기로 이동" style={Style({ mx: 16 })} onPress={() => moveTab(2)} />
    {lessons.slice(0, 20).map((lesson) => (
      <Text key={lesson} style={[row, text]}>
        {lesson}
      </Text>
    ))}
  </TabScrollView>
);

/**
 * A single line, far shorter than the box, to try whether the header still scrolls away over
 * little content.
 */
const Short = () => (
  <TabScrollView>
    <Text style={[row, text]}>아직 후기가 없어요.</Text>
  </TabScrollView>
);

const profile: TabItem[] = [
  { name: '소개', contentTab: Introduction },
  { name: '수업', contentTab: LongList, badgeEnabled: true },
  { name: '후기', contentTab: Short },
];

/**
 * Prints the name that `onTabSelected` reports, which makes a missing call visible.
 */
function Selected() {
  const [name, setName] = useState('');
  return (
    <View style={Style({ h: 130, b: 1 })}>
      <TabView
        tabItems={items('전체', '보낸 제안', '받은 제안')}
        onTabSelected={({ name }) => setName(name)}
      />
      <Text style={text}>{`선택한 탭: ${name}`}</Text>
    </View>
  );
}

export default {
  title: '탭',
  items: [
    { name: 'TabView', render: Selected },
    {
      name: 'TabRow, mark',
      // The bar stands alone here, without bodies; its handler does nothing, as only the look of
      // the mark matters.
      render: () => (
        <TabRow>
          <DefaultTabBar
            tabItems={[{ name: '전체' }, { name: '베스트', mark: 'HOT' }]}
            onTabSelected={() => {}}
          />
        </TabRow>
      ),
    },
    {
      name: 'TabView scrollable',
      // Opens on the third of seven tabs, so the bar has to deal with a selection that is not at
      // its start.
      render: () => (
        <View style={Style({ h: 110, b: 1 })}>
          <TabView
            scrollable
            initialTabIndex={2}
            tabItems={items(
              '전체',
              '국어',
              '영어 회화',
              '수학',
              '과학탐구',
              '사회탐구',
              '제2외국어',
            )}
          />
        </View>
      ),
    },
    {
      name: 'TabView tabHeader',
      render: () => (
        <View style={Style({ h: 160, b: 1 })}>
          <TabView tabHeader={<Header />} tabItems={items('소개', '후기')} />
        </View>
      ),
    },
    {
      name: 'HeaderTabView',
      // Despite the prop's name the 500 are milliseconds: the other bodies follow half a second
      // after the first.
      render: () => (
        <View style={frame}>
          <HeaderTabView
            tabItems={profile}
            tabHeader={<Header />}
            tabHeaderDivider
            initialTabWaitingSeconds={500}
          />
        </View>
      ),
    },
    {
      name: 'HeaderTabView scrollable',
      // Six tabs with a list of 1000 rows each, opened on the second: the heaviest sample, for
      // swiping between lists at different scroll positions.
      render: () => (
        <View style={frame}>
          <HeaderTabView
            scrollable
            initialTabIndex={1}
            tabHeader={<Header />}
            tabItems={['소개', '수업 안내', '후기', '질문과 답변', '수업 사진', '인증 정보'].map(
              (name) => ({ name, contentTab: LongList }),
            )}
          />
        </View>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
