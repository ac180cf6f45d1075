import { Color, Style } from '@/theme';
import { Section } from '@/ui/components/layout/Section';
import { PromiseRows } from '@/ui/components/lessons/PromiseRows';
import { PAYBACK_TO_ACCOUNT, promises } from '@/ui/components/lessons/promises';
import { Text } from '@/ui/components/native';

/** What the tutor's registration will bring. */
export const AfterRegistration = () => (
  <Section>
    <Text style={styles.title}>
      {'아직 선생님이 성사등록을 하지 않으셨어요.\n조금만 기다려 주세요!'}
    </Text>
    <Text style={styles.text}>
      {'선생님 쪽에서도 벨모과외에 성사등록을 진행해주셔야\n정식으로 수업이 등록돼요.'}
    </Text>
    <Text style={styles.subtitle}>정식 등록되면!</Text>
    <PromiseRows rows={promises(PAYBACK_TO_ACCOUNT)} />
  </Section>
);

const styles = {
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  subtitle: Style({ t: 'h3-m', mt: 12, tColor: Color.Grayscale_9 }),
};
