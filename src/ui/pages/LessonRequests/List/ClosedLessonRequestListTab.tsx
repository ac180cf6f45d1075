/*
 * Shows the member's requests that isOpen turns down, as plain cards without action buttons. The
 * requests come from the shared atom, while the missing prop only decides whether a not-loaded
 * notice stands above them.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { MyLessonRequestListState } from '@/state/atoms/lessons';
import type { Missing } from '@/state/queries/useSyncQuery';
import { isOpen } from '@/rules/request';
import { Style } from '@/theme';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { TabScrollView } from '@/ui/layouts/TabView';

import { EmptyList } from './EmptyList';
import { RequestCard } from './RequestCard';

export function ClosedLessonRequestListTab({ missing }: { missing?: Missing }) {
  // As long as the atom holds no list, closed is undefined and neither cards nor the empty notice
  // appear; that notice needs a list with zero matches.
  const closed = useAtomValue(MyLessonRequestListState)?.filter((request) => !isOpen(request));
  return (
    <TabScrollView>
      {missing && <NotLoaded {...missing} shape="card" />}
      <View style={list}>
        {closed?.map((request) => (
          <RequestCard key={request.id} lessonRequest={request} />
        ))}
        {closed?.length === 0 && <EmptyList title="마감한 공고가 없어요" />}
      </View>
    </TabScrollView>
  );
}

const list = Style({ p: 16, g: 12 });
