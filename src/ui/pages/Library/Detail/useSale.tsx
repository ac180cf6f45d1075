/*
 * Gives the two actions for a file on sale: putting it in the cart and buying it with cash. The
 * cart request goes out at once, and its success offers a way to the cart. Buying asks in a dialog
 * first, whose payment callback then picks the next dialog or message from the answer. Refusals of
 * both are told through the same say function, bound to this page's navigation and toast.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import { LoginUserIDState } from '@/state/atoms/session';
import { saveCart } from '@/state/changes/files';
import { useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import { AppAssets } from '@/theme/assets';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { DialogPicture } from '@/ui/components/dialogs/DialogPicture';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { isShortOfCash, OpenPayByCashDialog } from '@/ui/components/payment/cashDialogs';
import { sayDone, sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Parser } from '@/utils/Parser';

import { OpenBoughtDialog, OpenShortForFilesDialog } from '../shared/purchaseDialogs';
import { useBuyFiles } from '../shared/useBuyFiles';

const pictures = AppAssets.images.illustration._100;
const ADDED = '장바구니에 추가되었어요';

/** What a member can do with a file that waits to be bought. */
export function useSale({ id, price = 0, userFile }: LearningContentFile, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { isSurelyShortOf } = useMyLearningContentCash();
  const buyFiles = useBuyFiles();
  const say = sayOn(navigation, showToast);

  const { mutate: sendToCart } = useSyncMutation('add_to_cart', async () => {
    const userId = store.get(LoginUserIDState);
    // Without a user the press ends here, with no request and no message.
    if (userId === undefined) return;
    const answer = await saveCart(userId, [id], true);
    if (!answer.isSuccess) return sayRefusal(answer, say);
    sayDone(navigation, ADDED, () =>
      ShowDialog(navigation, {
        body: <DialogPicture source={pictures.shopping_basket} headline={ADDED} />,
        buttons: [
          closeButton('계속 자료찾기'),
          {
            title: '장바구니로 이동',
            onPress(close) {
              close();
              navigation.navigate('LearningContentCartPage');
            },
          },
        ],
        page: navigation.key,
      }),
    );
  });

  // Closes the payment dialog whatever the answer is, before another dialog or message follows. A
  // shortage that only shows in the answer leads to the same dialog as one that buy finds
  // beforehand.
  const pay = (close: () => void) =>
    buyFiles({
      files: [{ id, price }],
      onAnswer(answer) {
        close();
        if (answer.isSuccess) OpenBoughtDialog(navigation);
        else if (isShortOfCash(answer)) OpenShortForFilesDialog(navigation);
        else sayRefusal(answer, say);
      },
    });

  return {
    addToCart() {
      // Goes by the file as it was last passed in; one that is already in the cart causes no new
      // request.
      if (userFile?.isCart) showToast('장바구니에 이미 추가된 자료입니다.', 3000);
      else void sendToCart();
    },
    buy() {
      // Spares the member the question when the cash is known to be too little. Passing this check
      // promises nothing, as the purchase can still be answered with a shortage, which pay
      // handles.
      if (isSurelyShortOf(price)) return OpenShortForFilesDialog(navigation);
      OpenPayByCashDialog(navigation, {
        picture: pictures.receipt,
        headline: `${Parser.numberWithCommas(price)} 캐시로 자료를 구매할까요?`,
        buttonTitle: '구매하기',
        onPay: pay,
      });
    },
  };
}
