/*
 * Lists three benefits for tutors, each in a grey card with a centred heading: a badge on the
 * profile, a badge on reviews, and future recommendations. The first card alone has a link, which
 * opens an explanation of the grade in a web view, and a sample picture. The component keeps no
 * state and needs navigation just for that link.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { Column } from '@/ui/components/layout/Column';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { Card, GuideSection, Headline, WidePicture, Words } from '@/ui/components/guides/parts';

const { illustration, large_images } = AppAssets.images;

/** What safe payment brings to tutors whose lessons last. */
export function TutorBenefits() {
  // Hooks must run during render, so navigation is taken here and handed to the opener when the
  // link is pressed.
  const navigation = useAppNavigation();
  return (
    <GuideSection
      picture={illustration.diamond}
      pictureSize={[60, 60]}
      title={'벨모과외 안심결제를 이용하는\n선생님이 받는 혜택'}
    >
      <Card tint="grey">
        <Column style={styles.center}>
          <Headline>장기지속경향 뱃지 부여</Headline>
        </Column>
        <Words>
          선생님 목록과 소개서 상단에 장기지속경향 뱃지가 표시돼요. 수업을 오래 지속하는
          선생님이라는 점을 학부모님께 보여주세요.
        </Words>
        <UnderlineTextButton
          title="장기지속경향 등급이란?"
          style={styles.link}
          onPress={() => OpenCommonWebviewPage(navigation, { uri: settings.guides.longTermGrade })}
        />
        <WidePicture source={large_images.escrow_payment_detail_tutor_profile} ratio={1.029} />
      </Card>
      <Card tint="grey">
        <Column style={styles.center}>
          <Headline>장기지속 후기뱃지</Headline>
        </Column>
        <Words>
          안심결제로 3개월 이상 수업을 진행한 학부모 회원이 후기를 작성하면, 선생님의 후기 탭에서
          해당 후기에 장기지속 뱃지가 표시돼요.
        </Words>
      </Card>
      <Card tint="grey">
        <Column style={styles.center}>
          <Headline>스마트 선생님 추천 시스템</Headline>
        </Column>
        <Words>
          앞으로 도입될 추천 시스템에서 수업을 오래 지속하는 선생님을 학부모님께 더 자주 추천해드릴
          예정이에요.
        </Words>
      </Card>
    </GuideSection>
  );
}

/**
 * The centring sits on a Column around each heading, which leaves the paragraphs below to the
 * card's own alignment.
 */
const styles = {
  center: Style({ item: 'center' }),
  link: Style({ self: 'start' }),
};
