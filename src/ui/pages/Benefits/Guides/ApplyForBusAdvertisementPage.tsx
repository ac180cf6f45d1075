/*
 * A reading page made of pictures, paragraphs and notes in one scroll view. It sends nothing and
 * keeps no state; the level from the screen parameters is its sole input and goes to FewTutors.
 * Paragraphs are written either as plain JSX text or as one string given to unbrokenOnAndroid.
 */
import { useScreenParams } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { WidePicture } from '@/ui/components/guides/parts';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

import { Band, FewTutors, GuideTitle, Notes, Paragraph, Part } from './parts';
import { unbrokenOnAndroid } from './unbrokenOnAndroid';

/**
 * Read once as the module loads; each picture is used one time below.
 */
const { busAdvertisement, busAdDetail, busBanner, busBanner2 } = AppAssets.images.membership;

/** How the best tutors are made known on buses. Nobody applies for it. */
export default function ApplyForBusAdvertisementPage() {
  // Whoever opens the page passes the level along; it isn't looked up here.
  const { level } = useScreenParams<'ApplyForBusAdvertisementPage'>();
  // The page padding is taken off, and the top picture stands outside a Part. Each ratio belongs
  // to its own picture and has to change with it. Blank lines in a paragraph need a string with
  // '\n\n', since JSX folds line breaks in plain text into single spaces.
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.page}>
        <WidePicture source={busAdvertisement} ratio={1.041} />
        <Part>
          <FewTutors level={level} />
          <Paragraph>
            {unbrokenOnAndroid(
              '지난 10년 동안 벨모과외는 대한민국을 대표하는 과외 플랫폼으로 성장했습니다. 그 안에서 가장 높은 레벨에 오르신 선생님은 전국구 스타강사로 불리시기에 충분합니다.\n\n스타강사 버스광고 캠페인은 그런 선생님을 더욱 빛나게 해드리기 위해 시작되었습니다.',
            )}
          </Paragraph>
        </Part>
        <Band />
        <Part>
          <GuideTitle>스타강사를 스타강사 답게</GuideTitle>
          <WidePicture source={busAdDetail} ratio={2.913} />
          <Paragraph>
            유명 인강 강사를 브랜딩하듯, 대치동과 목동 등 주요 학군지를 지나는 황금 노선의 버스에
            선생님을 3개월 동안 광고해드려요. 학생과 학부모님이 선생님을 또렷하게 기억하실 수
            있습니다.
          </Paragraph>
          <Divider width="100%" color={Color.Grayscale_2} />
          <WidePicture source={busBanner} ratio={3.67} />
          <Text style={styles.caption}>
            ※ 위 사진은 이해를 돕기 위해 사용된 가상의 인물 이미지입니다.
          </Text>
          <Paragraph>
            {unbrokenOnAndroid(
              '배너에는 선생님의 닉네임과 전문 과목, 프로필 사진이 들어갑니다. 사진은 전문 스튜디오에서 촬영해드리며, 촬영한 사진은 선생님께도 드려요. 벨모과외 프로필 사진으로도 사용하실 수 있습니다.',
            )}
          </Paragraph>
          <WidePicture source={busBanner2} ratio={2.653} />
        </Part>
        <Part>
          <Notes>
            {[
              '캠페인에 함께하실 선생님은 별도의 신청 없이, 담당부서에서 멤버십 레벨 등을 종합적으로 검토하여 선정합니다.',
              '3개월마다 레벨6 선생님 한 분과 레벨5 선생님 한 분, 총 두 분을 선정하여 개별적으로 연락드립니다.',
            ]}
          </Notes>
        </Part>
      </ScrollView>
    </PageView>
  );
}

/**
 * page goes on the scrolled content and not on the frame, so its bottom space appears after the
 * last note and scrolls along.
 */
const styles = {
  page: Style({ pb: 52 }),
  caption: Style({ t: 'c1-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
