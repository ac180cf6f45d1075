import type { ClassInfoVideo } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';
import { GetClassInfoVideoState } from '@/utils/labels';

const WIDTH = 162;

export function PublishedVideos({ videos = [] }: { videos?: readonly ClassInfoVideo[] }) {
  const published = videos.filter((video) => GetClassInfoVideoState(video) === 'publish');
  if (!published.length) return null;
  return (
    <Section title="영상">
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        {published.map(({ id, title, videoUrl, thumbnailImageUrl }, index) => (
          <Column key={id ?? index} style={styles.video}>
            <UploadedResource
              width={WIDTH}
              height={92}
              thumbnailImageUrl={thumbnailImageUrl}
              resourceUrl={videoUrl}
              style={styles.picture}
            />
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </Column>
        ))}
      </ScrollView>
    </Section>
  );
}

const styles = {
  strip: Style({ g: 12 }),
  video: Style({ w: WIDTH, g: 8 }),
  picture: Style({ m: 0 }),
  title: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
};
