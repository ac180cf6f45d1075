/*
 * Shows the posts of one salon on the shared board page, with two tabs and a menu for its alarm.
 * The salon comes from the screen's parameters, while `useBoard` holds the query. A tab press asks
 * that board for another query, and both the selected tab and the right to write are read back
 * from it, so they cannot disagree.
 */
import { startTransition } from 'react';

import { useOpenings, useScreenParams } from '@/platform/navigation';
import { Style } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

import { BoardPage } from '../Boards/BoardPage';
import { useBoard } from '../Boards/useBoard';
import { CommunityListTab } from '../List/CommunityListTab';
import { useGetCommmunitySalonListData } from './useGetCommmunitySalonListData';
import { useSalonAlarm } from './useSalonAlarm';

/**
 * The order counts: index 1 stands for `isBest` both when a tab is drawn and when it is pressed.
 */
const tabs = [{ name: '라운지' }, { name: '베스트' }];

/** Where the parents of a region talk. */
export default function CommunitySalonLounge() {
  // Another salon has other posts.
  return <Lounge key={useOpenings()} />;
}

function Lounge() {
  const { salonId, salonTitle, communityId } = useScreenParams<'CommunitySalonLounge'>();
  // "12" becomes 12; a missing id or a word becomes NaN and then 0, which ends in the missing page
  // below.
  const themeId = Number(salonId) || 0;
  const { data: salons } = useGetCommmunitySalonListData();
  // A link may call the salon whatever it likes.
  const title = (salons ? salons.find(({ id }) => sameId(id, themeId))?.title : salonTitle) ?? '';
  const board = useBoard('salon', { home: { themeId, isBest: false } });
  const { isBest } = board.query;
  const { toast, showToast } = usePageToast();
  const { isOn, toggle } = useSalonAlarm(themeId);
  // Stands after the hooks, which must run in the same order on each render.
  if (!themeId) return <MissingPage />;

  const press = () => {
    // The toast tells the state to come, so it is worded from `isOn` as it was before the toggle.
    showToast(`${title}의 새글 알림을 ${isOn ? '받지 않습니다.' : '받습니다.'}`);
    toggle();
  };
  return (
    <BoardPage
      board={board}
      title={title}
      toast={toast}
      themeId={themeId}
      isBest
      mayWrite={!isBest}
      communityId={communityId}
      menu={
        <ContextMenu
          menus={[{ name: isOn ? '알림 끄기' : '알림 켜기', onPress: press }]}
          containerStyle={styles.menu}
        />
      }
      renderHeader={
        <CommunityListTab
          tabItems={tabs}
          selectedTabIndex={isBest ? 1 : 0}
          onTabPress={(index) => startTransition(() => board.ask({ themeId, isBest: index === 1 }))}
        />
      }
    />
  );
}

const styles = { menu: Style({ ml: 8 }) };
