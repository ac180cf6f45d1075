/*
 * Tells the tutor what to know before handing in a class video: where it will appear, how the
 * review goes, and what gets it rejected. The text is fixed and depends on no state of the slots
 * below it. The one action is the button that opens the upload guide in the app's web page, at the
 * address held in the settings.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

/**
 * Each text is also the React key of its line, so no two may be equal. The limit of three in the
 * last one has to agree with `SLOTS` on the page that shows these rules.
 */
const notices = [
  '추후 영상을 삭제요청 하시면, 내 소개서 뿐만 아니라 벨모과외 유튜브 아카이브 채널에서도 내려드려요.',
  '부적절한 내용이 있는지 확인하기 위해 영상을 심사하는 과정이 있어요. 관리자의 승인이 완료되어야 영상이 공개되며, 영업일 기준 3~5일이 소요될 수 있어요.',
  '영상이 반려되면 영상을 수정한 후에 다시 등록해주셔야 해요.',
  '최대 3개까지 영상을 등록할 수 있어요.',
];
/**
 * Kept apart from the notices because these are drawn smaller and indented, as points under the
 * sentence that says a video may be rejected. Here too the texts serve as keys and must differ.
 */
const reasons = [
  '개인 연락처, 로고 등을 기재하는 경우',
  '욕설, 부적절한 발언이 포함되어 있는 경우',
  '시중 교재 이미지를 화면에 사용하는 등 저작권을 침해하는 요소가 포함된 경우',
];

/**
 * Takes a plain string and carries the heading role, so that screen readers can tell the two
 * titles from the lines under them.
 */
const Heading = ({ children }: { children: string }) => (
  <Row style={styles.heading}>
    <VectorIcon name="alert-circle" size={18} color={Color.ZidudiVov} />
    <Text role="heading" style={styles.headingText}>
      {children}
    </Text>
  </Row>
);

/**
 * Picks out a phrase within a running sentence, in the box at the top as well as inside a
 * `DotText`.
 */
const Marked = ({ children }: { children: ReactNode }) => (
  <Text style={styles.marked}>{children}</Text>
);

/** What to know before a class video is handed in. */
export function VideoRules() {
  const navigation = useAppNavigation();
  // The guide opens on top of this page, so the video slots stay mounted and a link already typed
  // is still there on return.
  const openGuide = () =>
    OpenCommonWebviewPage(navigation, {
      uri: settings.guides.classVideo,
      title: '영상 업로드 가이드',
    });
  // The order matters to the wording: the sentence announcing '아래 내용' must come directly before
  // the list of reasons, and the pointer to the guide directly before its button.
  return (
    <View style={styles.rules}>
      <Row style={styles.box}>
        <Text style={styles.boxText}>
          등록하신 영상은 <Marked>[벨모과외 영상 아카이브 유튜브 채널]에 업로드</Marked>되어 [내
          소개서]에서 바로 볼 수 있게 됩니다.
        </Text>
        <SizedImage source={AppAssets.images.illustration.illust_velmotube} size={60} />
      </Row>
      <Heading>영상 등록 안내</Heading>
      {notices.map((text) => (
        <DotText key={text}>{text}</DotText>
      ))}
      <Heading>영상을 빠르게 공개하려면 아래 규칙을 꼭 지켜주세요!</Heading>
      <DotText>
        영상 제목은 <Marked>이메일_닉네임_영상 제목</Marked> 순으로 기재해주세요. 단, 평가원 문제를
        사용하셨다면 제목에 꼭 표시해주세요.
      </DotText>
      <DotText>아래 내용이 포함되는 경우 반려될 수 있어요.</DotText>
      {reasons.map((text) => (
        <DotText key={text} tStyle="c1-r" dotHeight={18} style={styles.inner}>
          {text}
        </DotText>
      ))}
      <DotText>자세한 내용은 가이드를 참고해주세요.</DotText>
      <TextButton
        {...outline}
        isSmall
        title="가이드 보기"
        style={styles.guide}
        onPress={openGuide}
      />
    </View>
  );
}

/**
 * `inner` sets the reasons 12 further in than the other lines, which shows that they belong to the
 * sentence above them.
 */
const styles = {
  rules: Style({ g: 8, pb: 12 }),
  box: Style({ g: 12, p: 16, r: 8, bgColor: Color.Grayscale_1 }),
  boxText: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  marked: Style({ tw: 'm', tColor: Color.ZuzodiRizuz_D1 }),
  heading: Style({ g: 4, mt: 16, item: 'start' }),
  headingText: [Layout.fit, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })],
  inner: { marginLeft: 12 },
  guide: Style({ self: 'start', ml: 15 }),
};
