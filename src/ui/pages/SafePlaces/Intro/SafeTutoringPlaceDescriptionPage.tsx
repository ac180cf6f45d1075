/*
 * Presents the search for places in a scrolling page of sections, above a footer with a check box
 * and a button to the map. The check is held in local state and has no effect until the button is
 * pressed: then the choice is saved, if made, and the map takes the place of this page. Leaving in
 * another way saves nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { ModalService } from '@/storage/ModalService';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { Card, GuideSection, WidePicture } from '@/ui/components/guides/parts';
import { PageView } from '@/ui/components/layout/PageView';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { ScrollView, Text } from '@/ui/components/native';

import { Paragraph } from './Paragraph';

const { illustration, large_images: large } = AppAssets.images;

/**
 * The title also serves as the React key, so no two features may share one.
 */
const features = [
  {
    picture: illustration._100.paper_check,
    title: '검증된 정보 제공',
    text: '수업에 알맞고 안전한 환경을 갖춘 공공장소만 먼저 골라 담았습니다.',
  },
  {
    picture: illustration.bookSearch,
    title: '간편한 검색',
    text: '스터디룸, 카페, 모임 공간 등 다양한 장소를 손쉽게 검색할 수 있습니다.',
  },
  {
    picture: illustration.appicon,
    title: '세부 정보 한눈에 확인',
    text: '편의시설, 위치, 이용요금까지 수업에 필요한 모든 정보를 앱 안에서 확인할 수 있습니다.',
  },
];

/** Introduces the map of safe places, until the member puts that away. */
export default function SafeTutoringPlaceDescriptionPage() {
  const navigation = useAppNavigation();
  const [isPutAway, setPutAway] = useState(false);
  // Saves first, then moves on without waiting for the save, so a slow or failed write does not
  // hold up the way to the map.
  const openMap = () => {
    // Stored under the name of the map page, not of this one; whoever reads the check must use the
    // same key.
    if (isPutAway) void ModalService.saveModalCheck('SafeTutoringPlaceSearchPage');
    // Replaces rather than pushes, so that going back from the map does not lead to this
    // introduction again.
    navigation.replace('SafeTutoringPlaceSearchPage', {});
  };
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.sections}>
        <View>
          <WidePicture source={large.secure_tutoring_place_main} ratio={1} />
          <View style={styles.hero}>
            <Text style={styles.badge}>과외 환경 혁신 로드맵</Text>
            <Text role="heading" aria-level={1} style={styles.title}>
              {'안전한\n과외장소 찾기'}
            </Text>
          </View>
        </View>

        <GuideSection
          picture={illustration._80.handshake}
          pictureSize={[60, 60]}
          title={'안전한 과외 환경을 위한\n벨모과외의 약속'}
        >
          <Card tint="grey">
            <Paragraph>
              벨모과외는 2023년 6월 안전한 과외 로드맵을 발표하며, 누구나 걱정 없이 과외할 수 있는
              환경을 만들겠다고 약속드렸습니다.
            </Paragraph>
            <Paragraph>
              {
                '그 뒤로 본인인증 강화, 무료 안심번호 제공, 안전과외 가이드 안내, 학생\u2060/\u2060학부모 프로필 정보와 추가 인증 도입, 선생님의 과외 개인사업자 인증, 더 꼼꼼한 학력 인증, 개인정보 가림 처리, 3단계 분쟁 해결 절차까지 하나씩 실천해왔습니다.'
              }
            </Paragraph>
            <Paragraph marked={['과외 장소 제한 관련 헌법소원을 진행']}>
              또한 집이 아닌 안전한 공공장소에서도 수업할 수 있도록 과외 장소 제한 관련 헌법소원을
              진행하고 있습니다.
            </Paragraph>
          </Card>
        </GuideSection>

        <GuideSection
          picture={illustration._80.paper}
          pictureSize={[60, 60]}
          title={'<안전한 과외 로드맵>에서\n<과외 환경 혁신 로드맵>으로'}
        >
          <Card tint="grey">
            <Paragraph marked={['<과외 환경 혁신 로드맵>으로 확장 개편']}>
              {
                '2024년 7월, 안전한 과외 로드맵을 <과외 환경 혁신 로드맵>으로 확장 개편하고, 그 하나로 안전한 과외장소 찾기 기능을 선보이게 되었습니다.'
              }
            </Paragraph>
          </Card>
        </GuideSection>

        <GuideSection
          picture={illustration.map}
          pictureSize={[80, 80]}
          title={'‘안전한 과외장소 찾기’\n기능이란?'}
        >
          <Paragraph isCentred>
            벨모과외 팀이 직접 확인한 안전하고 편리한 과외 공간을, 편의시설과 이용요금까지 함께
            찾아볼 수 있는 새로운 서비스입니다.
          </Paragraph>
          {features.map(({ text, ...feature }) => (
            <PictureRow
              key={feature.title}
              {...feature}
              text={<Paragraph isSmall>{text}</Paragraph>}
              style={styles.feature}
            />
          ))}
        </GuideSection>

        <GuideSection
          picture={illustration.highfive}
          pictureSize={[80, 80]}
          title="함께 만드는 안전한 과외 공간"
        >
          <Card tint="grey">
            <Paragraph>
              이 기능은 회원분들이 함께해주실수록 더 좋아집니다. 다녀오신 장소가 있다면 다른 분들을
              위해 리뷰를 남겨주세요.
            </Paragraph>
          </Card>
          <Paragraph isCentred>
            {
              '더 나은 교육 환경에서 수업에만 집중하실 수 있도록\n벨모과외가 계속 최선을 다하겠습니다.\n\n감사합니다.'
            }
          </Paragraph>
        </GuideSection>
      </ScrollView>
      <View style={styles.footer}>
        <CheckRow
          name="다시 보지 않기"
          isChecked={isPutAway}
          onPress={() => setPutAway(!isPutAway)}
        />
        <TextButton title="안전한 과외장소 바로 찾기" onPress={openMap} />
      </View>
    </PageView>
  );
}

/**
 * In title the spread comes first, so that the size 32 and line height 42 win over those of the
 * text style. The hero is positioned over the picture, which is why both share one View.
 */
const styles = {
  sections: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  hero: Style({ position: { t: 40, l: 0, r: 0 }, item: 'center', g: 12 }),
  badge: Style({
    t: 'b2-m',
    px: 12,
    py: 4,
    r: Radius.xl,
    bgColor: Color.ZuzodiRizuz_D1,
    tColor: Color.White,
  }),
  title: {
    ...Style({ t: 'h1-b', tx: 'center', tColor: Color.ZuzodiRizuz_D2 }),
    fontSize: 32,
    lineHeight: 42,
  },
  feature: Style({ self: 'stretch', p: 16, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, py: 12, g: 12, bgColor: Color.White }),
};
