/*
 * Explains to tutors why verified papers help them win lessons, as numbered cards under a heading.
 * It is a static page: the cards come from a fixed list and the one action is to close it. The
 * close button stands outside the scroll view, so it stays in reach while the cards move.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { NumberCircle } from '@/ui/components/labels/NumberBadge';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

const { tutoring_auth_example, tutoring_auth_example_2 } = AppAssets.images;
/**
 * Built once when the module loads, since nothing here depends on props or state. The order gives
 * the numbers on the cards, index 0 becoming 1. Titles serve as React keys and so must differ from
 * each other. ratio is width over height: a picture 300 wide is 200 high at 1.5 and about 167 at
 * 1.8, and it should match the image or the picture won't fill its frame.
 */
const reasons = [
  {
    title: '서류를 인증할 때마다\n인증한 서류의 인증마크를 받아요',
    text: '더 신뢰할 수 있는 선생님 소개서를 만들 수 있어요.',
    picture: tutoring_auth_example,
    ratio: 1.5,
  },
  {
    title: '사업자등록증을 인증하면\n[현금영수증 발급가능한 선생님만]\n필터에 내 소개서가 노출돼요',
    text: '학생/학부모님께 내 소개서가 더 많이 노출돼요.',
    picture: tutoring_auth_example_2,
    ratio: 1.8,
  },
];

/** Why papers bring a tutor more lessons. */
export default function TutorAuthReasonPage() {
  // Needed only for closing; goBack returns to the page that led here.
  const navigation = useAppNavigation();
  return (
    <PageView style={Layout.noPadding}>
      <ThrottledPressable
        aria-label="닫기"
        hitSlop={10}
        style={styles.close}
        onPress={navigation.goBack}
      >
        <VectorIcon name="close" />
      </ThrottledPressable>
      <ScrollView contentContainerStyle={styles.page}>
        <Column>
          <Text style={styles.lead}>과외 영업에 필요한 서류를 인증하면</Text>
          <Text role="heading" aria-level={1} style={styles.title}>
            왜 과외 성사 확률이 높아질까요?
          </Text>
        </Column>
        {reasons.map(({ title, text, picture, ratio }, index) => (
          <Column key={title} style={styles.card}>
            <NumberCircle number={index + 1} color={Color.ZuzodiRizuz} />
            <Text style={styles.cardTitle}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
            <SizedImage source={picture} style={{ width: '100%', aspectRatio: ratio }} />
          </Column>
        ))}
      </ScrollView>
    </PageView>
  );
}

const styles = {
  close: Style({ self: 'end', p: 16 }),
  page: Style({ px: 16, pb: 32, g: 32 }),
  lead: Style({ t: 'h3-r', tx: 'center', tColor: Color.Grayscale_6 }),
  title: Style({ t: 'xlh-b', tx: 'center', tColor: Color.Grayscale_9 }),
  card: Style({ item: 'center', p: 20, g: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  cardTitle: Style({ t: 'h3-b', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
