import type { AppNavigation } from '@/platform/navigation';
import type { ServiceResult } from '@/services/serverApi';
import { Color } from '@/theme';

import { closeButton } from '../dialogs/closeButton';
import { DialogPicture } from '../dialogs/DialogPicture';
import { ShowAlertDialog, ShowDialog } from '../dialogs/ShowDialog';
import type { SizedImageProps } from '../images/SizedImage';
import { sayDone } from '../toast/sayDone';

interface Texts {
  picture: SizedImageProps['source'];
  headline: string;
  text?: string;
  buttonTitle: string;
}

const bodyOf = ({ picture, headline, text }: Texts) => (
  <DialogPicture source={picture} headline={headline} align="center">
    {text}
  </DialogPicture>
);

/** The server's words for a purse that holds too little. */
export const isShortOfCash = ({ systemMessage }: ServiceResult) =>
  !!systemMessage?.includes('캐시가 부족');

/** Says that the member has too little cash, and leads to where there is more. */
export const OpenShortCashDialog = (navigation: AppNavigation, texts: Texts) =>
  sayDone(navigation, texts.headline.split('\n')[0], () =>
    ShowAlertDialog(navigation, {
      body: bodyOf(texts),
      buttonTitle: texts.buttonTitle,
      buttonColor: Color.ZuzodiRizuz,
      onButtonPress: () => navigation.navigate('LearningContentChargeCashPage'),
    }),
  );

/** Asks before cash is spent. It stands until `onPay` closes it. */
export const OpenPayByCashDialog = (
  navigation: AppNavigation,
  { onPay, ...texts }: Texts & { onPay: (close: () => void) => Promise<unknown> },
) =>
  ShowDialog(navigation, {
    body: bodyOf(texts),
    buttons: [closeButton('취소'), { title: texts.buttonTitle, onPress: onPay }],
    page: navigation.key,
  });
