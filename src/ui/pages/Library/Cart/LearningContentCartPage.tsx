/*
 * Shows the cart and lets the member tick files, remove them or buy the ticked ones. The files
 * come from useLearningContentCart and useTicks keeps the ticks over them; the ticked files then
 * feed the sum, the bar on top, the bulk removal and the purchase. A removal takes the ticks off
 * first and asks the server afterwards, while a purchase goes through useBuyFiles, whose answer
 * decides which dialog or message follows. The bottom button offers charging or buying, depending
 * on whether the cash covers the sum.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import { LoginUserIDState } from '@/state/atoms/session';
import { saveCart } from '@/state/changes/files';
import { useLearningContentCart } from '@/state/hooks/useLearningContentCart';
import { useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { isShortOfCash } from '@/ui/components/payment/cashDialogs';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { ownFilesTab } from '@/utils/tabs';

import { my } from '../shared/entries';
import { OpenBoughtDialog, OpenShortForFilesDialog } from '../shared/purchaseDialogs';
import { useBuyFiles } from '../shared/useBuyFiles';
import { CartItem } from './CartItem';
import { CartSum } from './CartSum';
import { SelectAllBar } from './SelectAllBar';
import { useTicks } from './useTicks';

export default function LearningContentCartPage() {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const say = sayOn(navigation, showToast);
  const { list, missing } = useLearningContentCart();
  const { isShortOf } = useMyLearningContentCash();
  const buyFiles = useBuyFiles();
  const { ticked, isAll, toggle, toggleAll, untick } = useTicks(list);
  // A file without a price counts as 0: prices of 300, none and 200 add up to 500.
  const sum = ticked.reduce((total, { price = 0 }) => total + price, 0);

  const { mutate: remove } = useSyncMutation(
    'remove_from_cart',
    async (files: readonly LearningContentFile[]) => {
      // Read from the store when the removal runs, so it is the user of that moment and not of the
      // last render.
      const userId = store.get(LoginUserIDState);
      // The delete button of the bar can be pressed with nothing ticked; such a press ends here
      // without a call to the server.
      if (userId === undefined || !files.length) return;
      // The ticks go before the answer arrives, so the sum no longer counts files that are on
      // their way out. The returned function puts back the ticks as they were and is needed on a
      // refusal, when the files stay in the cart.
      const restore = untick(files);
      const fileIds = files.map(({ id }) => id);
      const answer = await saveCart(userId, fileIds, false);
      if (answer.isSuccess) return;
      restore();
      sayRefusal(answer, say);
    },
  );
  const buy = () =>
    buyFiles({
      files: ticked,
      onAnswer(answer) {
        // Looked for ahead of the general refusal, so that a shortage of cash gets its own dialog.
        // The answer is checked although the buy button shows only when the known cash suffices.
        if (isShortOfCash(answer)) return OpenShortForFilesDialog(navigation);
        if (!answer.isSuccess) return sayRefusal(answer, say);
        // The page itself does not move on after a purchase; the callback given to the dialog
        // leads to the tab of bought files.
        OpenBoughtDialog(navigation, () =>
          navigation.navigate('LearningContentListPage', {
            category: my,
            initialTabIndex: ownFilesTab.bought,
          }),
        );
      },
    });

  return (
    <PageView title="장바구니" toast={toast} toastPosition={toastPosition} style={Layout.noPadding}>
      <SelectAllBar
        count={ticked.length}
        total={list?.length ?? 0}
        isAll={isAll}
        onToggle={toggleAll}
        onRemove={() => void remove(ticked)}
      />
      {missing && <NotLoaded {...missing} shape="picture" />}
      {list?.length === 0 && (
        <EmptyView
          picture={AppAssets.images.illustration._80.empty_cart}
          title="장바구니가 비었습니다"
        />
      )}
      {!!list?.length && (
        <>
          <View style={Layout.fit}>
            <List
              data={list}
              extraData={ticked}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => (
                <CartItem
                  file={item}
                  isTicked={ticked.includes(item)}
                  onToggle={() => toggle(item.id)}
                  onRemove={() => void remove([item])}
                />
              )}
            />
          </View>
          <CartSum isEmpty={!ticked.length} sum={sum} />
          {isShortOf(sum) ? (
            <TextButton
              title="캐시 충전"
              style={styles.button}
              onPress={() => navigation.navigate('LearningContentChargeCashPage')}
            />
          ) : (
            <TextButton
              title="자료 구매"
              disabled={!ticked.length}
              style={styles.button}
              onPress={() => void buy()}
            />
          )}
        </>
      )}
    </PageView>
  );
}

const toastPosition = { b: 60 };
const styles = { button: Style({ px: 16, pb: 12 }) };
