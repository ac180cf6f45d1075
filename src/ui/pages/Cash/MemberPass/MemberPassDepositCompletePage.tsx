/*
 * Tells a member who has transferred money that the deposit is still being looked for. The page is
 * plain text: it loads nothing and doesn't follow the deposit, so it stays as it is when the money
 * is found. The button returns to the screen before it; the header title comes from the route,
 * shared with the purchase page.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';

/** Asks for patience until the money for a pass has been found. */
export default function MemberPassDepositCompletePage() {
  const navigation = useAppNavigation();
  return (
    <PageView>
      <Column style={[Layout.fit, styles.texts]}>
        <Text role="heading" aria-level={1} style={styles.title}>
          입금 내역을 확인하고 있어요.
        </Text>
        <Text style={styles.text}>
          {
            '입금하신 내역을 확인하기까지 최대 5분 소요되며, \n입금 확인 후 카카오 알림톡을 보내드릴게요'
          }
        </Text>
      </Column>
      <TextButton title="확인" onPress={navigation.goBack} />
    </PageView>
  );
}

const styles = {
  texts: Style({ item: 'center', pt: 120, g: 12 }),
  title: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
