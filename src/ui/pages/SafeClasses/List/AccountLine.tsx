/*
 * Shows the tutor's payout account with a button to change it, or a thin white strip when there is
 * no account number to show. The tab puts it above the list for tutors; parents get ParentLine in
 * the same place.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useTutorEscrowAccount } from '@/state/hooks/useTutorEscrowAccount';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { maskedAccount } from './historyRows';

/** Where the tutor's fees go. */
export function AccountLine({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  // Login is not required here, so user may be undefined, and both ids below are then undefined
  // too.
  const { user } = useLoginUser({ required: false });
  const { tutorEscrowAccountData: account } = useTutorEscrowAccount({
    userId: user?.id,
    tutorId: user?.id,
    showToast,
  });
  // An account that is absent and one without a number end here alike. The return follows the
  // hooks, since React needs them called in the same order on each render.
  if (!account?.accountNumber) return <View style={styles.none} />;
  return (
    <Row style={styles.line}>
      <View style={Layout.fit}>
        <Text style={styles.title}>수업료 정산계좌</Text>
        <Text style={styles.account}>{maskedAccount(account)}</Text>
      </View>
      <TextButton
        title="변경"
        buttonColor={Color.Grayscale_2}
        textColor={Color.Grayscale_7}
        isSmall
        onPress={() => navigation.navigate('ChangeTutorEscrowAccountPage')}
      />
    </Row>
  );
}

const styles = {
  none: Style({ h: 1, bgColor: Color.White }),
  line: Style({ p: 16, g: 12, bgColor: Color.White }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  account: Style({ t: 'b2-r', mt: 2, tColor: Color.Grayscale_7 }),
};
