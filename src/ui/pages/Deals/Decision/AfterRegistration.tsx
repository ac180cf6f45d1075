/*
 * Two stateless pieces for the page of a decided deal: one for a tutor who has declined, one for a
 * registration that is awaited or done. The page never shows both. The denial stands above the
 * summary, the registration below it.
 */
import { Color, Style } from '@/theme';
import { Section } from '@/ui/components/layout/Section';
import { PromiseRows } from '@/ui/components/lessons/PromiseRows';
import { PAYBACK_TO_ACCOUNT, promises } from '@/ui/components/lessons/promises';
import { Text } from '@/ui/components/native';

/**
 * The advice to take back the decision relies on the summary beneath it, which offers a withdrawal
 * only when the deal carries a fee told by the student or parent.
 */
export const DeniedByTutor = () => (
  <Section>
    <Text role="heading" aria-level={1} style={styles.title}>
      선생님이 과외를 진행하지 않기로 했어요.
    </Text>
    <Text style={styles.text}>
      {'채팅방에서 선생님과 다시 이야기해보세요.\n과외를 진행하지 않으신다면 결정을 취소해주세요.'}
    </Text>
  </Section>
);

/** What the tutor's registration will bring, until it is there. */
export const AfterRegistration = ({ isRegistered }: { isRegistered: boolean }) =>
  isRegistered ? (
    <Section>
      <Text style={styles.title}>
        {'선생님이 성사등록을 마쳤어요.\n정식으로 수업이 등록됐어요!'}
      </Text>
    </Section>
  ) : (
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
