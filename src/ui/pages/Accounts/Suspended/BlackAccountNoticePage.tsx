/*
 * Lays out the notice as a picture band, a scrolling body and a button below it. The reason comes
 * from the screen params and is worked into the first sentence, while the rest of the text is
 * fixed. The button opens the objection form named in the settings, so nothing is sent from here
 * and no state is kept.
 */
import { View } from 'react-native';

import { useScreenParams } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';
import { quiet } from '@/ui/components/buttons/looks';

/** Tells a suspended member why, and how to object. */
export default function BlackAccountNoticePage() {
  // The default is used only when the param is undefined; an empty reason would be shown as it is.
  // The particle after the reason is left to Parser because its form depends on the last sound: 로
  // after a vowel, 으로 after most consonants.
  const { blackReason = '사유 미확인(고객센터 문의) ' } =
    useScreenParams<'BlackAccountNoticePage'>();
  return (
    <PageView style={styles.page}>
      <View style={styles.band}>
        <SizedImage source={AppAssets.images.illustration.norequest_teacher} size={120} />
      </View>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.body}>
        <Text style={styles.statement}>
          {Parser.withParticle(blackReason, '로')} 벨모과외{' '}
          <Text style={styles.suspended}>서비스 이용정지 처리</Text>
          {
            '가 진행되었습니다. \n벨모과외 이용약관 제19조 5항에 의거 이의신청을 하실 수 있으며, 담당부서 검토 후 영업일 기준 최대 5일 내로 해제 가능 여부 등을 안내드릴 예정입니다.'
          }
        </Text>
        <Divider width="100%" color={Color.Grayscale_2} />
        <Row style={styles.notes}>
          <VectorIcon name="information-circle-outline" size={18} color={Color.Grayscale_7} />
          <Text style={styles.notesTitle}>유의사항</Text>
        </Row>
        <DotText>
          현재 벨모과외 정책상 서비스 이용 정지된 회원의 경우, 다른 계정으로도 벨모과외 활동이
          불가능한 점 참고 부탁드립니다.
        </DotText>
      </ScrollView>
      <TextButton
        {...quiet}
        title="이의 신청하기"
        style={styles.button}
        onPress={() => Utility.OpenURL(settings.objectionForm)}
      />
    </PageView>
  );
}

/**
 * The page gives up its own padding so that the band reaches the edges, and the body and button
 * bring their own 16. In the body, the -12 below the notes heading takes back part of the gap of
 * 20, so the heading stands 8 above its text.
 */
const styles = {
  page: { padding: 0 },
  band: Style({ layout: ['center'], h: 180, bgColor: Color.Grayscale_1 }),
  body: Style({ px: 16, py: 24, g: 20 }),
  statement: Style({ t: 'h3-r' }),
  suspended: { color: Color.ZidudiVov },
  notes: Style({ g: 4, mb: -12 }),
  notesTitle: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
  button: { margin: 16 },
};
