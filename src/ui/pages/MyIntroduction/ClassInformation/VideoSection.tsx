/*
 * Sums up the tutor's videos: a flag and a notice for their overall state, then the published
 * ones. Header and body both lead to the page where videos are managed, and nothing is changed
 * here.
 */
import { useAppNavigation } from '@/platform/navigation';
import { publishedVideos, videosStateOf } from '@/rules/tutor';
import { Color, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { PublishedVideos } from '@/ui/pages/TutorDetail';

import { useClassInfo } from '../shared/introduction';
import { VideoFlag } from '../Videos/VideoFlag';

/**
 * One line for each state a flag can show. The empty one for publish means no notice is drawn, as
 * the videos themselves then follow.
 */
const notices = {
  ready: '심사대기중인 영상이 있습니다.',
  checking: '심사중인 영상이 있습니다.',
  reject: '반려된 영상이 있습니다.',
  publish: '',
};

export function VideoSection() {
  const navigation = useAppNavigation();
  const { videos = [] } = useClassInfo();
  // A state without a value brings up the line that invites the tutor to add a video, and no flag.
  const state = videosStateOf(videos);
  // Worked out apart from the state, so published videos still show under a notice about another
  // one, such as a rejected video.
  const published = publishedVideos(videos);
  const manage = () => navigation.navigate('ManageClassInformationVideoPage');

  return (
    <Section>
      <FormHeader label="영상" onEditPress={manage}>
        {state && <VideoFlag state={state} />}
      </FormHeader>
      <Column style={styles.body} onPress={manage}>
        {!state && <Text style={styles.empty}>짧은 소개 영상으로 선생님을 어필해보세요.</Text>}
        {!!state && !!notices[state] && <Text style={styles.notice}>{notices[state]}</Text>}
        {published.length > 0 && <PublishedVideos videos={published} />}
      </Column>
    </Section>
  );
}

const styles = {
  body: Style({ g: 12 }),
  empty: Style({ t: 'b1-r', tColor: Color.Grayscale_4 }),
  notice: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
