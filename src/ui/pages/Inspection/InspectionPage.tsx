/*
 * Shows a fixed notice about the renewal, with a headline, a picture, a message and the period it
 * lasts. It takes no params, keeps no state and asks no server. On Android alone it ends with a
 * button that closes the app.
 */
import { BackHandler, Platform, StyleSheet, View } from 'react-native';

import { Color, Font, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

/**
 * In React Native, requiring an image gives a number that stands for the bundled asset. The
 * annotation narrows what `require` returns, which is otherwise untyped.
 */
const upgradePicture: number = require('@/assets/images/V_upgrade.png');

/**
 * Meant to sit inside another Text, from which it inherits size and font, so it sets nothing but
 * the colour.
 */
const Strong = ({ children }: { children: string }) => (
  <Text style={styles.strong}>{children}</Text>
);

/** Tells that the service is being renewed. */
export default function InspectionPage() {
  // The dates and the holiday greeting are literal text, so a new period has to be changed in the
  // message as well as in the line under it. Breaks are written as \n inside string expressions,
  // because JSX folds line breaks in plain text into spaces. The exit button depends on the
  // platform since `exitApp` has no effect on iOS.
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.pill}>
          <Text style={styles.pillText}>벨모과외 리뉴얼 업데이트</Text>
        </View>
        <Text style={styles.headline} role="heading" aria-level={1}>
          <Strong>더 새로워진 벨모과외</Strong>
          {'로\n업데이트 중입니다!'}
        </Text>
        <SizedImage source={upgradePicture} size={120} style={styles.picture} />
        <Text style={styles.body}>
          {
            '안녕하세요 벨모과외 회원 여러분, 공지를 통해 안내드렸던 전면 리뉴얼 업데이트를 적용하고 있습니다.\n\n 설 연휴 이후에는 회원분들께서 '
          }
          <Strong>새로운 화면 디자인, 강화된 혜택과 함께 사용성이 더욱 개선된 벨모과외</Strong>
          {'를이용하실 수 있도록 최선을 다하고 있습니다!\n\n'}
          <Strong>
            업데이트 적용 기간에는 지금처럼 서비스 이용이어려운 시간들이 계속 있을 수 있습니다.
          </Strong>
          {
            '넓은 마음으로 양해 부탁드립니다.\n\n수업 관련 연락을 벨모과외를 통해서만 진행하여 연락할방법이 없으시거나 기타 도움이 필요하시다면 벨모과외 카카오 고객센터로 문의부탁드립니다.\n\n곧 새로워진 벨모과외로 찾아뵙겠습니다.\n새해 복 많이 받으세요 :)'
          }
        </Text>
        <View style={styles.period}>
          <Text style={styles.periodText}>업데이트 적용 기간 : 2월 19일 (월) ~ 21일 (수)</Text>
        </View>
        {Platform.OS === 'android' && (
          <TextButton
            title="앱 종료"
            isOutline
            buttonColor={Color.Grayscale_2}
            textColor={Color.Grayscale_8}
            style={styles.exit}
            buttonStyle={styles.exitBox}
            textStyle={styles.exitText}
            onPress={() => BackHandler.exitApp()}
          />
        )}
      </ScrollView>
    </PageView>
  );
}

/**
 * The page's own padding is switched off, so `content` gives the space at the sides. It also
 * centres its children, which shrinks them to their content. That suits the pill, while `period`
 * and `exit` stretch themselves to fill the width. In `headline` the size and line height come
 * after the spreads, so they hold whatever those bring.
 */
const styles = StyleSheet.create({
  content: Style({ item: 'center', px: 15, pb: 40 }),
  pill: Style({ mt: 40, bgColor: Color.ZuzodiRizuz_D1, r: 18, py: 4, px: 12 }),
  pillText: Style({ t: 'b1-b', tColor: Color.White }),
  headline: {
    ...Font.fontFamily.bold,
    ...Style({ mt: 12, tx: 'center', tColor: Color.Grayscale_9 }),
    fontSize: 24,
    lineHeight: 34,
  },
  strong: { color: Color.ZuzodiRizuz_D1 },
  picture: { marginTop: 40 },
  body: Style({ mt: 40, t: 'h3-m', tx: 'center', tColor: Color.Grayscale_6 }),
  period: Style({ self: 'stretch', mt: 24, bgColor: Color.Grayscale_1, r: 8, py: 16 }),
  periodText: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  exit: Style({ self: 'stretch', mt: 44 }),
  exitBox: Style({ py: 16, r: 8 }),
  exitText: Style({ t: 'h3-m' }),
});
