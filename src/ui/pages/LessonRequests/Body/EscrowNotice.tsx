/*
 * Shows a fixed text about safe payment with a button to the page that explains it in detail. The
 * box doesn't look at the payment method: `LessonRequestDetail` draws it just for requests with
 * 'escrow'. It appears to whoever views such a request, tutor or not; `isTutor` changes nothing
 * here and is passed on as `buttonVisible`.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { Section } from '@/ui/components/layout/Section';

/** Explains to tutors how they are paid. */
export function EscrowNotice({ isTutor }: { isTutor: boolean }) {
  const navigation = useAppNavigation();
  return (
    <Section>
      <Column style={styles.box}>
        <Text style={styles.title}>안심결제 과외 모집공고</Text>
        <Text style={styles.text}>
          학부모님이 결제하신 수업료를 토스페이먼츠(PG사)에 보관했다가, 수업이 완료될 때마다 해당
          회차의 수업료를 선생님께 정산해드리는 안심결제를 원하는 공고에요.
        </Text>
        <TextButton
          title="자세히 알아보기"
          isOutline
          buttonColor={Color.VelmosBlue}
          isSmall
          onPress={() => navigation.navigate('EscrowPaymentDetailPage', { buttonVisible: isTutor })}
        />
      </Column>
    </Section>
  );
}

const styles = {
  box: Style({ g: 8, p: 16, r: Radius.md, bgColor: Color.VelmosBlue_L3 }),
  title: Style({ t: 'h3-b', tColor: Color.VelmosBlue_D1 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
