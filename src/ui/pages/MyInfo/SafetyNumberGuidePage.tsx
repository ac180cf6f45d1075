/*
 * Explains the safety number in two panels and a question with its answer, all of it fixed text in
 * a scroll view. The opener decides through the onRequest parameter whether the page also offers
 * to issue a number. With it, a button stands below the scroll view, and a press closes the page
 * and then calls the opener back. Without it, the page is only for reading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';

const { safenum_icon_1, safenum_icon_2 } = AppAssets.images.illustration._60;

/**
 * Shown in this order and numbered from 1 by their index. The panel's heading speaks of three
 * reasons, so it has to change along with the length of this list. Titles also serve as React keys
 * and must differ from each other.
 */
const reasons = [
  {
    title: '100% 무료로 이용할 수 있어요',
    text: '선생님께 무료로 제공되는 서비스예요. 발급 비용은 벨모과외가 부담해요.',
    strong: '무료로 제공',
  },
  {
    title: '개인 번호를 노출하지 않고 전화 상담이 가능해요',
    text: '안심번호로 온 전화는 가입할 때 인증한 휴대폰으로 연결되기 때문에 개인 번호가 보이지 않아요.\n\n단, 안심번호로 문자를 주고받으면 개인 번호가 노출될 수 있어요.',
  },
  {
    title: '7일 주기로 변경 가능해 더욱 안전해요',
    text: '채팅창이나 내 정보 화면에서 안심번호를 변경할 수 있어요.\n\n변경하면 이전 번호는 즉시 만료되어 더 이상 사용할 수 없어요.',
  },
];

interface PanelProps {
  /**
   * Borrows the type of one icon, so the prop accepts what the asset table holds without naming
   * that type.
   */
  icon: typeof safenum_icon_1;
  title: string;
  children: ReactNode;
}

/**
 * A tinted box with a centred icon and heading above its content. Its heading has level 2, as has
 * the one for the questions, which stands outside its box and so doesn't use this component.
 */
const Panel = ({ icon, title, children }: PanelProps) => (
  <View style={styles.panel}>
    <SizedImage source={icon} size={48} style={styles.icon} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** What a phone number is good for that leads to the tutor's own without telling it. */
export default function SafetyNumberGuidePage() {
  const navigation = useAppNavigation();
  // Optional: a caller that only wants to explain the number leaves it out, and the button
  // disappears with it.
  const { onRequest } = useScreenParams<'SafetyNumberGuidePage'>();
  const request = () => {
    // Goes back first, so that whatever the callback opens comes up over the opener's page. The
    // other way round, going back could close what the callback had just opened.
    navigation.goBack();
    onRequest?.();
  };
  // Only the first reason has a strong part; for the others highlight is undefined. numberOfLines
  // 0 puts no limit on the lines, which these long texts with blank lines in them need.
  return (
    <PageView title="벨모과외 안심번호 발급" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Panel icon={safenum_icon_1} title="벨모과외 안심번호란?">
          <Text style={styles.text}>
            선생님의 안전한 상담을 위해 벨모과외가 제공하는 번호예요.{' '}
            <Text style={styles.strong}>전화 상담</Text>이 필요할 때 사용하시면 가입할 때 등록한
            휴대폰으로 연결돼요.{'\n\n'}안전한 과외를 위해{' '}
            <Text style={styles.strong}>대면 과외 전</Text> 전화로 학생이나 학부모님에 대해 더
            알아보시길 권해드려요.
          </Text>
        </Panel>
        <Panel icon={safenum_icon_2} title={'벨모과외 안심번호를\n사용하면 좋은 3가지 이유'}>
          {reasons.map(({ title, text, strong }, index) => (
            <View key={title} style={[styles.reason, index > 0 && styles.next]}>
              <Row style={styles.line}>
                <Text style={styles.number}>{index + 1}</Text>
                <Text style={styles.reasonTitle}>{title}</Text>
              </Row>
              <HighlightText
                text={text}
                highlight={strong}
                numberOfLines={0}
                style={styles.text}
                hightlihgtStyle={styles.strong}
              />
            </View>
          ))}
        </Panel>
        <View style={styles.band} />
        <Text role="heading" aria-level={2} style={styles.title}>
          자주하는 질문
        </Text>
        <View style={styles.panel}>
          <Text style={styles.question}>통화를 녹음할 수 있나요?</Text>
          <Text style={styles.text}>
            {
              '개인정보 보호를 위해 통화는 녹음되지 않아요.\n\n안전한 상담을 위한 기능을 더 준비하고 있어요. 그 전까지 녹음이 필요하시면 사용하시는 휴대폰의 녹음 기능을 이용해주세요.'
            }
          </Text>
        </View>
      </ScrollView>
      {onRequest && (
        <TextButton title="무료로 안심번호 발급받기" style={styles.button} onPress={request} />
      )}
    </PageView>
  );
}

/**
 * The page has no padding, so panels and button bring their own side margins of 16, while the band
 * has none and runs from edge to edge. next adds a line and space above each reason but the first.
 */
const styles = {
  page: Style({ p: 0 }),
  content: Style({ py: 16, g: 16 }),
  panel: Style({ mx: 16, px: 24, py: 32, g: 20, r: Radius.md, bgColor: Color.Grayscale_1 }),
  icon: Style({ self: 'center' }),
  title: Style({ t: 'h1-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  strong: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  reason: Style({ g: 8 }),
  next: Style({ pt: 20, bt: 1, bColor: Color.Grayscale_3 }),
  line: Style({ item: 'start', g: 8 }),
  number: Style({
    t: 'badge-m',
    tx: 'center',
    mt: 3,
    w: 18,
    h: 18,
    r: 4,
    bgColor: Color.ZuzodiRizuz_D1,
    tColor: Color.White,
  }),
  reasonTitle: { ...Layout.fit, ...Style({ t: 'h3-m', tColor: Color.ZuzodiRizuz_D1 }) },
  band: Style({ h: 8, bgColor: Color.Grayscale_1 }),
  question: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  button: Style({ mx: 16, my: 12 }),
};
