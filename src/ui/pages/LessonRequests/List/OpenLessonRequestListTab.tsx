/*
 * Lists the requests that isOpen accepts, each with its action buttons, above a fixed bar that
 * opens an empty form. The tab makes one toast for all rows: showToast goes down to them, and
 * Toast itself sits beside the scroll view, so it doesn't scroll away with the cards.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { MyLessonRequestListState } from '@/state/atoms/lessons';
import type { Missing } from '@/state/queries/useSyncQuery';
import { isOpen } from '@/rules/request';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useToast } from '@/ui/components/toast/useToast';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { TabScrollView } from '@/ui/layouts/TabView';

import { EmptyList } from './EmptyList';
import { LessonRequestItemView } from './LessonRequestItemView';

export function OpenLessonRequestListTab({ missing }: { missing?: Missing }) {
  const navigation = useAppNavigation();
  const { Toast, showToast } = useToast();
  // Optional chaining keeps a list that isn't there yet apart from an empty one: undefined draws
  // nothing, while [] draws the invitation to write a first request.
  const open = useAtomValue(MyLessonRequestListState)?.filter(isOpen);
  return (
    <>
      <View style={Layout.fit}>
        <TabScrollView>
          {missing && <NotLoaded {...missing} shape="card" />}
          <View style={list}>
            {open?.map((request) => (
              <LessonRequestItemView
                key={request.id}
                lessonRequest={request}
                showToast={showToast}
              />
            ))}
            {open?.length === 0 && (
              <EmptyList
                title="모집중인 공고가 없어요"
                text={
                  '아래의 버튼을 눌러 원하는 조건의 모집공고를\n작성하고 선생님들에게 과외 제안을 받아보세요.'
                }
              />
            )}
          </View>
        </TabScrollView>
        <Toast />
      </View>
      <View style={bar}>
        <TextButton
          title="새 과외 모집공고 등록"
          onPress={() => navigation.navigate('LessonRequestFormPage', {})}
        />
      </View>
    </>
  );
}

const list = Style({ p: 16, g: 12 });
/**
 * The bar is a sibling of the view that holds the scrolling cards, so it stays in place however
 * long the list gets.
 */
const bar = Style({ px: 16, py: 12, bgColor: Color.White });
