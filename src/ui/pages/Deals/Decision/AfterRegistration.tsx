import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';

const { vote, cashback, review, trophyup } = AppAssets.images.illustration;

const benefits = [
  { picture: vote, text: '수업에 문제가 생겼을 때, 벨모과외에서 도와드릴 수 있어요.' },
  { picture: cashback, text: '입력하신 계좌로 첫 달 과외비의 0.5%를 페이백 해드려요.' },
  { picture: review, text: '후기를 작성하시면 첫 달 과외비의 0.5%를 추가로 페이백 해드려요.' },
  {
    picture: trophyup,
    text: '벨모과외 멤버십 점수가 오르고, 여러 혜택을 받을 수 있게 돼요.',
  },
];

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
    {benefits.map(({ picture, text }) => (
      <Row key={text} style={styles.panel}>
        <SizedImage source={picture} size={40} />
        <Text style={[styles.panelText, Layout.fit]}>{text}</Text>
      </Row>
    ))}
  </Section>
);

const styles = {
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  subtitle: Style({ t: 'h3-m', mt: 12, tColor: Color.Grayscale_9 }),
  panel: Style({ g: 12, px: 16, py: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  panelText: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
