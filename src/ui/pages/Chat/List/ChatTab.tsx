/*
 * Shows the chat lists of the logged-in member as tabs whose set depends on the member's role, and
 * enters a room when the screen parameters name one. The same parameters also choose the first
 * module, the first tab and the request that the tutor list begins with. Unread counts come from
 * the chat context and become badges on the tabs. The selected tab decides the module, which the
 * header menu then hands to the pages it opens.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useUnreadChatMessage } from '@/contexts/LiveChat';
import { useAppNavigation, useOpenings, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import type { ChatModuleType } from '@/records/chat';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { PageView } from '@/ui/components/layout/PageView';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { TabView } from '@/ui/layouts/TabView/TabView';
import type { TabItem } from '@/ui/layouts/TabView/types';

import { ApplyOfferTab } from './ApplyOfferTab';
import { LessonRequestTab } from './LessonRequestTab';
import { BookmarkLessonTutorTab, LessonTutorTab } from './LessonTutorTab';
import { useChatAlarm } from './useChatAlarm';

/** Opens the room that a notification names. */
function useRoomOfNotification() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'ChatTab'>();
  const { user, isStdRuleAgree } = useLoginUser();

  // Nothing opens unless there is a user, a room id and a module of 'lesson' or 'academy', so
  // parameters that only lead to a list leave the member on this screen.
  useNotificationLanding(params, () => {
    const { moduleType, roomId, open, jobOfferId } = params;
    if (!user || !roomId || (moduleType !== 'lesson' && moduleType !== 'academy')) return;
    // An academy room is opened with its job offer id and a lesson room with the `open` value;
    // neither receives the other's parameter.
    const openRoom = () =>
      navigation.navigate('ChatRoomPage', {
        roomId,
        ...(moduleType === 'academy' ? { jobOfferId } : { open: open as 'matching' | 'progress' }),
      });
    // Without the agreement the member sees the agreement page first, and the opening of the room
    // travels along as `onComplete`.
    if (isStdRuleAgree) return openRoom();
    navigation.navigate('StdRuleAgreePage', { onComplete: openRoom });
  });
  return params;
}

export default function ChatTab() {
  const navigation = useAppNavigation();
  const { moduleType, requestId } = useRoomOfNotification();
  const { isTutor, isTuteeParent } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { isOff, toggle } = useChatAlarm(showToast);
  const { lessonCount, escrowCount, academyCount, refetch } = useUnreadChatMessage();
  const isFocused = useIsFocused();
  // Nobody tells what the member has read on another device.
  useEffect(() => {
    if (isFocused) void refetch();
  }, [isFocused, refetch]);
  const [module, setModule] = useState<ChatModuleType>(
    moduleType === 'academy' ? 'academy' : 'lesson',
  );

  // Who is led to another list than the shown one begins there; else the list stays as it is.
  const openings = useOpenings();
  // Keeps the `openings` value handled last and the key under which TabView is mounted. Setting
  // this state during rendering makes React render again at once; the repeat ends because the new
  // state holds the current value.
  const [tabView, setTabView] = useState({ openings, key: openings });
  if (tabView.openings !== openings) {
    // With module 'lesson' and parameters that name 'academy', the key changes, so TabView mounts
    // anew and takes up `initialTabIndex` again. Without `moduleType` and `requestId` the old key
    // stays, and so does the tab the member had chosen.
    const isOther = requestId !== undefined || (moduleType ?? module) !== module;
    setTabView({ openings, key: isOther ? openings : tabView.key });
  }

  const tabs = useMemo<TabItem[]>(() => {
    if (isTutor) {
      return [
        {
          name: '학생찾기',
          contentTab: LessonRequestTab,
          tabProps: {
            directUnreadMessageCount: lessonCount,
            escrowUnreadMessageCount: escrowCount,
          },
        },
        { name: '채용공고지원', contentTab: ApplyOfferTab, badgeEnabled: academyCount > 0 },
      ];
    }
    // A member who is neither tutor nor student or parent gets an empty list, and then no TabView
    // is rendered.
    if (!isTuteeParent) return [];
    return [
      {
        name: '전체',
        contentTab: LessonTutorTab,
        tabProps: { selectedRequestId: requestId },
        badgeEnabled: lessonCount > 0,
      },
      { name: '찜한 선생님만', contentTab: BookmarkLessonTutorTab },
    ];
  }, [isTutor, isTuteeParent, lessonCount, escrowCount, academyCount, requestId]);

  // The tab is found by its component, so its name and its place in the list can change freely.
  const academyTab = tabs.findIndex(({ contentTab }) => contentTab === ApplyOfferTab);

  const select = useCallback(
    ({ contentTab }: TabItem) => {
      const chosen = contentTab === ApplyOfferTab ? 'academy' : 'lesson';
      // Moving between two tabs of one module, such as the two lists of tutors, neither changes
      // the module nor asks for new counts.
      if (chosen === module) return;
      setModule(chosen);
      void refetch();
    },
    [module, refetch],
  );

  const menus = [
    {
      name: '목록 편집',
      onPress: () => navigation.navigate('ManageChagListPage', { moduleType: module }),
    },
    {
      name: '차단 계정 목록',
      onPress: () =>
        navigation.navigate('ManageBlockedUserPage', { needChatRefetchModulType: module }),
    },
    { name: isOff ? '채팅 알림켜기' : '채팅 알림끄기', onPress: toggle },
  ];
  return (
    <PageView toast={toast} style={styles.page}>
      <HeaderRight dependency={[isOff, module]}>
        <ContextMenu menus={menus} wrapperStyle={styles.menu} />
      </HeaderRight>
      {tabs.length > 0 && (
        <TabView
          key={tabView.key}
          tabItems={tabs}
          scrollable
          initialTabIndex={moduleType === 'academy' ? academyTab : 0}
          onTabSelected={select}
        />
      )}
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }), menu: Style({ w: 120 }) };
