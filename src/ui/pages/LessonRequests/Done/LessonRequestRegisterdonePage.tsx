/*
 * Shows the closing page after a request is posted: a heading, three ways to find a tutor, and a
 * button that goes back. The ways are plain data built by `ways()` on each render, and the page
 * maps them to picture rows with a divider between them. The styles stand at the end of the
 * module, which decides how the data above them may be built.
 */
import { Fragment, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { layMainPageBeneath, useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { ScrollView, Text } from '@/ui/components/native';

const { cstalk, send, handshake } = AppAssets.images.illustration._80;

interface Way {
  picture: SizedImageProps['source'];
  /**
   * Only the middle part is coloured. It also serves as the React key of its row, so no two ways
   * may share it. The line breaks and spaces around it belong to the parts themselves, since the
   * page joins them with nothing in between.
   */
  title: [lead: string, emphasised: string, end: string];
  text: ReactNode;
}

const strong = (text: string) => <Text style={styles.strong}>{text}</Text>;

/**
 * A function, not a constant, because the third text calls `strong`, which reads `styles`. That
 * constant is set only at the end of the module, so building the array while the module loads
 * would fail.
 */
const ways = (): Way[] => [
  {
    picture: cstalk,
    title: ['벨모과외 선생님들이 보내는\n', '맞춤과외 제안', ' 받기'],
    text: '이제부터 벨모과외 선생님들에게 맞춤 과외 제안을 받아볼 수 있어요. 채팅 목록에 새로운 채팅이 있는지 확인해보세요.',
  },
  {
    picture: send,
    title: ['벨모과외 선생님들에게\n', '내가 먼저 과외 상담 요청', ' 하기'],
    text: '내가 먼저 원하는 선생님에게 과외 상담을 요청할 수 있어요.',
  },
  {
    picture: handshake,
    title: ['과외를 구하고 ', '정식 과외 등록', '하기'],
    text: (
      <>
        과외를 구하고 {strong('첫 수업일로부터 7일 이내에')} 선생님과의 채팅창에서{' '}
        {strong('[이 선생님으로 결정]')} 버튼을 눌러 과외를 정식으로 등록해 주시면 문제가 생겼을 때
        지원 받으실 수 있고, 특별한 혜택을 받으실 수 있어요!
      </>
    ),
  },
];

/** Tells how tutoring is found once a request is posted. */
export default function LessonRequestRegisterdonePage() {
  const navigation = useAppNavigation();
  // The function is itself the effect, so it runs once after the first render, and React would
  // take anything it returns as the cleanup.
  useEffect(layMainPageBeneath, []);
  return (
    <PageView>
      <ScrollView contentContainerStyle={styles.body}>
        <Text role="heading" aria-level={1} style={styles.heading}>
          {'새로운 과외 모집 공고를 등록했어요!\n아래의 방법으로 과외를 구해보세요.'}
        </Text>
        {ways().map(({ picture, title: [lead, emphasised, end], text }, index) => (
          <Fragment key={emphasised}>
            {index > 0 && <Divider width="100%" color={Color.Grayscale_2} />}
            <PictureRow
              picture={picture}
              size={80}
              title={
                <>
                  {lead}
                  <Text style={styles.emphasised}>{emphasised}</Text>
                  {end}
                </>
              }
              text={text}
            />
          </Fragment>
        ))}
        <View style={styles.button}>
          <TextButton title="확인했어요!" onPress={() => navigation.goBack()} />
        </View>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  body: Style({ grow: 1, g: 20, pt: 16 }),
  heading: Style({ t: 'h1-b', mb: 4, tColor: Color.Grayscale_9 }),
  emphasised: { color: Color.ZuzodiRizuz_D1 },
  strong: { color: Color.Grayscale_9 },
  button: Style({ grow: 1, flex: 'end', mt: 8 }),
};
