/*
 * Shows a member's safe payment classes in one list, split into waiting, running and finished by
 * sub-tab. useHistoryTab holds the loaded history, the counterpart and the sub-tab; listOf picks
 * the rows, and renderItem chooses the matching card. A member without any history who has picked
 * no counterpart sees an introduction in place of chips and rows. Above the list stand a line for
 * the role and the counterpart picker, and tutors also get a floating guide button.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import { Color, Layout, Style } from '@/theme';
import { ListTop, renderScroll } from '@/ui/components/lists/ListTop';
import { TopList } from '@/ui/components/lists/TopList';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { DynamicWidthBottomFloatingButton } from '@/ui/components/toggles/DynamicWidthBottomFloatingButton';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { tellAfterJournal } from '@/ui/pages/Journals';
import { FAQ_WEB_URL } from '@/utils/webAddresses';

import { AccountLine } from './AccountLine';
import { EmptyHistory } from './EmptyHistory';
import { EscrowHistoryFinishedItem } from './EscrowHistoryFinishedItem';
import { EscrowHistoryInProgressItem } from './EscrowHistoryInProgressItem';
import { EscrowHistoryWaitingPaymentItem } from '../Waiting/EscrowHistoryWaitingPaymentItem';
import { listOf } from './historyRows';
import { CounterpartPicker, ParentLine, SubTabChips } from './HistoryTop';
import { Introduction } from './Introduction';
import { type Landing, useHistoryTab } from './useHistoryTab';

interface Props extends Landing {
  showToast?: ShowToast;
}

/** Below the floating button; on iOS it may stand in the safe area. */
const SPACE = 25;

/**
 * Waiting rows are transactions and the others are classes. The type does not tell them apart, so
 * renderItem relies on the sub-tab.
 */
type Entry = EscrowClass | EscrowTransaction;

/** Everything that the member does under safe payment. */
export function EscrowMatchingHistoryTab({ showToast, ...landing }: Props) {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const tab = useHistoryTab(landing);
  const { user, isTutor, history, missing, isEmpty, subTab } = tab;
  const { escrowTargetUser, refetchWaitingList } = tab;
  // An empty result under a chosen counterpart does not make a member new: the picker and chips
  // must stay, so that another one can be chosen.
  const isNew = isEmpty && escrowTargetUser?.id === undefined;

  // Set on scroll and read by the floating button. Offsets below zero, as in an iOS bounce, still
  // count as the top, and React skips the update while the value stays the same.
  const [isAtTop, setAtTop] = useState(true);
  const rows: Entry[] | undefined = listOf(history, subTab);
  // Kept stable so that the memoised running cards are not drawn again whenever this component
  // renders, for instance when isAtTop flips.
  const onWriteComplete = useMemo(() => tellAfterJournal(showToast), [showToast]);
  // The casts hold because rows and cards are picked by the same subTab. It has to stay among the
  // dependencies, or new rows would go to the old kind of card.
  const renderItem = useCallback(
    ({ item }: { item: Entry }) => (
      <View style={styles.row}>
        {subTab === 'wait_payment' && (
          <EscrowHistoryWaitingPaymentItem
            item={item as EscrowTransaction}
            isTutor={isTutor}
            showToast={showToast}
            handleRefreshItems={refetchWaitingList}
          />
        )}
        {subTab === 'in_progress' && (
          <EscrowHistoryInProgressItem
            item={item as EscrowClass}
            isTutor={isTutor}
            onWriteComplete={onWriteComplete}
          />
        )}
        {subTab === 'finished' && (
          <EscrowHistoryFinishedItem item={item as EscrowClass} isTutor={isTutor} />
        )}
      </View>
    ),
    [subTab, isTutor, showToast, refetchWaitingList, onWriteComplete],
  );

  // Memoised so that ListTop receives the same value when only the scroll state changes. For a new
  // member bar is false and no picker is drawn.
  const top = useMemo(
    () => ({
      header: isTutor ? <AccountLine showToast={showToast} /> : <ParentLine />,
      bar: !isNew && (
        <CounterpartPicker
          selected={escrowTargetUser}
          targets={tab.escrowTargetUserList}
          missing={tab.missingTargets}
          onSelected={tab.setEscrowTargetUser}
        />
      ),
    }),
    [
      isTutor,
      showToast,
      isNew,
      escrowTargetUser,
      tab.escrowTargetUserList,
      tab.missingTargets,
      tab.setEscrowTargetUser,
    ],
  );

  // With something still missing, an empty history does not prove that the member is new, so the
  // introduction is held back. This branch stands after the hooks, whose order must not vary.
  if (isNew && missing) {
    return (
      <View style={styles.page}>
        <NotLoaded {...missing} shape="card" />
      </View>
    );
  }
  // Missing data matters here only if there are no rows at all; a list that is loaded but empty
  // gets EmptyHistory. As none is used just for members who are not new, the search button appears
  // for a parent whose chosen counterpart has no history.
  const none =
    !rows && missing ? (
      <NotLoaded {...missing} shape="card" />
    ) : (
      <EmptyHistory tab={subTab} canSearch={!isTutor && isEmpty} />
    );
  // A row without an id is keyed by position, such as "escrow-lessonat 0". On iOS the button's
  // bottom space is 25 less the inset, but at least -9: an inset of 0 gives 25, one of 34 gives
  // -9, and a larger one still -9. Other systems use 25.
  return (
    <View style={styles.page}>
      <ListTop value={top}>
        <TopList
          topOf={subTab}
          data={isNew ? [] : rows}
          keyExtractor={(row, index) => `escrow-lesson${row.id ?? `at ${index}`}`}
          renderItem={renderItem}
          renderScrollComponent={renderScroll}
          contentContainerStyle={{ paddingBottom: bottom + 16 }}
          onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
          ListHeaderComponent={
            isNew ? (
              <Introduction />
            ) : (
              <SubTabChips
                history={history}
                isTutor={isTutor}
                subTab={subTab}
                onSelected={tab.chooseSubTab}
              />
            )
          }
          ListEmptyComponent={isNew ? undefined : none}
        />
      </ListTop>
      {isTutor && (
        <DynamicWidthBottomFloatingButton
          title="안심결제 가이드"
          isAtTop={isAtTop}
          position="absolute"
          rightSpace={11}
          bottomSpace={device.systemName === 'ios' ? Math.max(-9, SPACE - bottom) : SPACE}
          onPress={() =>
            OpenControlledWebviewPage(navigation, {
              title: '',
              headerShown: false,
              uri: `${FAQ_WEB_URL}userRole=${user?.userRole}&device=${device.systemName}&category=72`,
            })
          }
        />
      )}
    </View>
  );
}

const styles = {
  page: [Layout.fit, Style({ bgColor: Color.Grayscale_1 })],
  row: Style({ px: 15, pb: 16 }),
};
