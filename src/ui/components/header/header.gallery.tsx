/*
 * Gallery samples of the header and of the buttons that go into it. One helper turns a name and a
 * set of header options into an item that draws the real component, so the samples go through the
 * same layout code as a page does.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Text } from '../native';
import { Header } from './Header';
import { HeaderButton } from './HeaderButton';
import { HeaderTextButton } from './HeaderTextButton';
import { ShareButton } from './ShareButton';
import { SinglePageHeader } from './SinglePageHeader';
import type { HeaderProps } from './types';

const frame = Style({ bb: 1, bColor: Color.Grayscale_2 });
const nothing = () => {};
const buttons = () => (
  <>
    <HeaderButton iconName="search-outline" label="검색" />
    <HeaderButton iconName="cart-outline" label="장바구니" />
  </>
);

/**
 * An empty object is enough for `back`, since the header only checks that it isn't undefined; that
 * is what brings up the arrow, or the cross when `isSingle` is set.
 */
const shown = (name: string, options: HeaderProps['options'], isSingle = false) => ({
  name,
  render: function Shown() {
    const Bar = isSingle ? SinglePageHeader : Header;
    return (
      <View style={frame}>
        <Bar options={options} back={{}} />
      </View>
    );
  },
});

export default {
  title: '머리글',
  items: [
    shown('Header', { title: '과외 모집공고' }),
    shown('HeaderButton', { title: '커뮤니티', headerRight: buttons }),
    shown('긴 제목', {
      title: '아주 길어서 한 줄에 다 들어가지 않는 머리글의 제목',
      headerRight: buttons,
    }),
    shown('HeaderTextButton', {
      title: '글쓰기',
      headerRight: () => <HeaderTextButton name="완료" onPress={nothing} />,
    }),
    shown('HeaderTextButton disabled', {
      title: '글쓰기',
      // No `onDisabledPress` here, so a press on the disabled button does nothing.
      headerRight: () => <HeaderTextButton name="완료" disabled onPress={nothing} />,
    }),
    shown('ShareButton', {
      title: '과외 모집공고',
      headerRight: () => <ShareButton address="벨모과외" />,
    }),
    shown('headerTitle', {
      // A title function without `containerPosition` is laid out in the row after the arrow
      // instead of being centred over it.
      headerTitle: () => <Text style={Style({ t: 'h2-b' })}>왼쪽에서 시작하는 제목</Text>,
    }),
    shown('SinglePageHeader', { title: '이용약관' }, true),
  ],
} satisfies GallerySection as GallerySection;
