/*
 * Invites the tutor to enter teaching done outside the service, with a centred hint above an
 * outlined button. It holds no state and knows no form: the press goes straight to the caller's
 * handler.
 */
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';

export const AddCareer = ({ onPress }: { onPress: () => void }) => (
  <Section style={styles.block}>
    <Text style={styles.text}>
      {'벨모과외에서 과외를 구한 경력 외\n외부에서 진행한 수업 활동을 작성해주세요'}
    </Text>
    <TextButton
      title="경력 추가"
      icon="add"
      isOutline
      buttonColor={Color.ZuzodiRizuz_D1}
      onPress={onPress}
    />
  </Section>
);

const styles = {
  block: Style({ bb: 8, bColor: Color.Grayscale_1 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
