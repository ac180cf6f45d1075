/*
 * Shows how lessons are paid in one of three ways: cards to choose from, a fixed line for a
 * settled escrow payment, or nothing. `asksForPayment` decides on the cards first, and the form's
 * own `paymentMethod` decides between the other two.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { UserRole } from '@/records/user';
import { Color, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { FormSection } from '@/ui/components/forms/FormSection';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { PaymentMethodCards } from '@/ui/components/payment/PaymentMethodCards';

import type { BlockProps } from './RequestFormView';
import { asksForPayment } from './requestForm';

const title = '수업료 결제방식';
const whyFixed =
  '한 번 설정된 수업료 결제방식은\n변경할 수 없어요.\n직접결제로 수업을 진행하고 싶으시다면,\n직접결제로 공고를 새로 만들어주세요.';

/** Chosen once, when the request is created. */
export function PaymentBlock({ form, change, userRole }: BlockProps & { userRole?: UserRole }) {
  // Stays above the returns below, since a hook must run on every render whichever way is shown.
  const navigation = useAppNavigation();
  // True just for a request without an id, and then by role and city: in the tests a parent is
  // asked for city 1 but not for city 18.
  if (asksForPayment(form, userRole)) {
    return (
      <FormSection title={title} isRequired style={styles.cards}>
        <PaymentMethodCards
          chosen={form.paymentMethod}
          onChosen={(paymentMethod) => change({ paymentMethod })}
          onMorePress={() =>
            navigation.navigate('EscrowPaymentDetailPage', { buttonVisible: false })
          }
        />
      </FormSection>
    );
  }
  // A stored request paid directly ends here and shows nothing.
  if (form.paymentMethod !== 'escrow') return null;
  return (
    <Section level={1}>
      <FormHeader label={title} toolTip={whyFixed}>
        <Text style={styles.unchangeable}>* 변경불가</Text>
      </FormHeader>
      <Text style={styles.method}>안심결제</Text>
    </Section>
  );
}

const styles = {
  // Each card brings its own distance to what is above it.
  cards: { marginTop: -8 },
  unchangeable: Style({ layout: ['fit'], t: 'c1-r', tx: 'right', tColor: Color.ZidudiVov }),
  method: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
