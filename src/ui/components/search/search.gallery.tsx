/*
 * Shows the parts around a list of results in the gallery, alone and together in a `PagedList`.
 * The list gets fixed rows and handlers that do nothing, and only the atom behind the bar changes.
 * The header and footer views take no handlers: a press on them uses the app's navigation, and the
 * footer works on the filters in the shared store.
 */
import { atom } from 'jotai';
import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { PagedList } from '../lists/PagedList';
import { Text } from '../native';
import { EmptyReslutView } from './EmptyReslutView';
import { FilterBar } from './FilterBar';
import { LessonListFooterView } from './LessonListFooterView';
import { LessonListHeaderView } from './LessonListHeaderView';
import { LinkBand } from './LinkBand';
import { NothingFound } from './NothingFound';

const nothing = () => {};

/**
 * Made once, outside any render, as a new atom at each render would lose what was typed. It starts
 * opened to show the keyword field, but not focused, so the field does not take the focus by
 * itself.
 */
const barAtom = atom({ isLoading: false, isOpened: true, isFocused: false, keyword: '' });

/**
 * Has a selected chip and a disabled one. Without `onClear`, clearing the field empties the
 * keyword in the atom and then calls `onSearch`.
 */
const bar = (
  <FilterBar
    barAtom={barAtom}
    keyword=""
    chips={[
      { name: '수학 외 2', selected: true, onPress: nothing },
      { name: '지역', selected: false, disabled: true, onPress: nothing },
    ]}
    onFilterPress={nothing}
    placeholder="닉네임 검색"
    onSearch={nothing}
  />
);

/**
 * A list at rest: seven rows are there, and nothing is loading or has failed.
 */
const pages = {
  rows: Array.from({ length: 7 }, (_, index) => `${index + 1}번째 줄`),
  isReloading: false,
  isLoadingMore: false,
  hasFailed: false,
  loadMore: nothing,
  reload: nothing,
  restart: nothing,
  retry: nothing,
};
const renderRow = (row: string) => <Text style={Style({ t: 'b1-r', p: 16 })}>{row}</Text>;
const renderAd = () => <Text style={Style({ t: 'b1-b', p: 16 })}>광고</Text>;

export default {
  title: '검색',
  items: [
    {
      name: 'NothingFound',
      // The height limits the room on purpose. `NothingFound` measures itself with the picture
      // first; if that takes 240, say, it is more than 180, and the picture is left out.
      render: () => (
        <View style={{ height: 180 }}>
          <NothingFound title="일치하는 학교가 없어요." />
        </View>
      ),
    },
    {
      name: 'LessonListHeaderView, LinkBand',
      // Both directions of the header, then a band without an icon.
      render: () => (
        <Column>
          <LessonListHeaderView fromRequestList={false} />
          <LessonListHeaderView fromRequestList />
          <LinkBand title="벨모과외 랭킹 안내" onPress={nothing} />
        </Column>
      ),
    },
    {
      name: 'PagedList, FilterBar',
      render: () => (
        <View style={Style({ h: 320, b: 1 })}>
          <PagedList
            pages={pages}
            header={<LinkBand title="안내" onPress={nothing} />}
            bar={bar}
            renderRow={renderRow}
            onRowPress={nothing}
            renderAd={renderAd}
            empty={<EmptyReslutView fromRequestList />}
          />
        </View>
      ),
    },
    { name: 'LessonListFooterView', render: () => <LessonListFooterView fromRequestList /> },
    { name: 'EmptyReslutView', render: () => <EmptyReslutView fromRequestList /> },
  ],
} satisfies GallerySection as GallerySection;
