/*
 * Explains that files for members need membership level 1, and shows the one way to get there that
 * this page knows: registering a lesson that came about. The steps stand in a WayCard, with the
 * note on points and the screenshot as its children. The button below leads to the chat tab, since
 * the registration is done in a chat. Nothing is loaded here, so the level and the points are
 * fixed wording.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

import { WayCard } from '../WayCard';

/** Says who may use the files for members, and how to become one. */
export default function MemberContentGuidePage() {
  const navigation = useAppNavigation();
  // The heading is one Text with the level nested in it, so it wraps as a single sentence. Its
  // parts are strings in braces because JSX would trim the line breaks and the spaces at their
  // edges.
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {'죄송합니다.\n'}
          <Text style={styles.level}>멤버십 레벨 1</Text>
          {' 이상부터 멤버십전용 자료를\n이용하실 수 있습니다.'}
        </Text>
        <WayCard
          badge="이용방법1"
          title="과외 성사 등록"
          question="벨모과외에서 과외를 구했다면?"
          text={
            <>
              채팅창 상단의 상태값을 <Text style={styles.strong}>과외성사</Text>로 변경하여 성사
              등록을 진행하면 멤버십 레벨을 올릴 수 있어요.
            </>
          }
        >
          <Text style={styles.note}>※ 50,000점 이상이되면 멤버십 레벨 1이 됩니다.</Text>
          <SizedImage
            source={AppAssets.images.member_pass_popup_1}
            width={285}
            height={180}
            style={styles.picture}
          />
        </WayCard>
        <TextButton title="과외 성사등록 바로가기" onPress={() => navigation.navigate('ChatTab')} />
      </ScrollView>
    </PageView>
  );
}

/**
 * level sets a colour only and takes its font from the title around it, while strong brings a text
 * style of its own.
 */
const styles = {
  content: Style({ px: 16, py: 24, g: 24 }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9 }),
  level: { color: Color.ZuzodiRizuz },
  strong: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  note: Style({ t: 'c1-r', tx: 'center', tColor: Color.Grayscale_6 }),
  picture: Style({ mt: 16 }),
};
