/*
 * Lists the member's notices and opens what a pressed one points to. useNotice supplies the list
 * with its setter and loading state, NoticeRow draws a row, and wayOf turns the pressed notice
 * into a place to go.
 */
import { rootNavigation, useAppNavigation } from '@/platform/navigation';
import type { UserNotice } from '@/records/notification';
import { useNotice } from '@/state/hooks/useNotice';
import { wholeList } from '@/state/queries/wholeList';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { PagedList } from '@/ui/components/lists/PagedList';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';

import { wayOf } from './landing';
import { NoticeRow } from './NoticeRow';

/**
 * Stands outside the page so that the list gets the same function at each render.
 */
const renderNotice = (notice: UserNotice) => <NoticeRow {...notice} />;

export default function NoticePage() {
  const navigation = useAppNavigation();
  const search = useSearchLesson(rootNavigation);
  const [notices, setNotices, load] = useNotice(true);

  function open(notice: UserNotice) {
    // Found by identity, so the list must hand back the very object it was given; the copy takes
    // away the new mark.
    setNotices((all) => all?.map((one) => (one === notice ? { ...one, isNew: false } : one)));
    const way = wayOf(notice, search);
    // Going back comes first, so that it closes this list and not the page that the way opens. A
    // notice without a way is only marked as seen.
    if (way?.leavesList) navigation.goBack();
    way?.open();
  }

  return (
    <PageView title="알림" style={Layout.noPadding}>
      <HeaderAction
        icon="settings-outline"
        name="설정"
        onPress={() => navigation.navigate('SettingPage')}
      />
      <PagedList
        pages={wholeList({ ...load, data: notices })}
        shape="text"
        renderRow={renderNotice}
        onRowPress={open}
        empty={
          <EmptyView picture={AppAssets.images.illustration._80.no_chat} title="알림이 없습니다" />
        }
      />
    </PageView>
  );
}
