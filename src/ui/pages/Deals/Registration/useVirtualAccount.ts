import { useAppNavigation } from '@/platform/navigation';

import { useRegistrationForm } from './formState';
import { accountOf, type RegistrationForm } from './registration';
import type { RegistrationStepProps } from './RegistrationStep';

/** Has the gateway issue the one account into which the usage fee of this deal is paid. */
export function useVirtualAccount({
  save,
  showToast,
}: Pick<RegistrationStepProps, 'save' | 'showToast'>) {
  const navigation = useAppNavigation();
  const { change } = useRegistrationForm();
  return (form: RegistrationForm, onStored?: () => void) =>
    navigation.navigate('InicisPaymentPage', {
      payment: 'VBank',
      type: 'sungsa',
      productName: '벨모과외 이용요금',
      price: form.matching.needPayFee ?? 0,
      offerId: form.offer.id,
      async onComplete(result) {
        if (result.is_success !== 1 || !result.vactNum) {
          if (result.message) showToast(result.message);
          return;
        }
        const account = accountOf(result);
        // It exists from now on: a save that fails must not lead to a second one.
        change(account);
        if (await save({ ...form, matching: { ...form.matching, ...account } })) onStored?.();
      },
    });
}
