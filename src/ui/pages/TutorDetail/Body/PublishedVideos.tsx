/*
 * Shows videos as a horizontally scrolling strip of thumbnails, each with a one-line title below.
 * It draws whatever list it is given, so choosing which videos may appear is left to the caller.
 * An empty list leaves an empty strip.
 */
import type { ClassInfoVideo } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { ScrollView, Text } from '@/ui/components/native';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';

/**
 * Used for the picture and for its column, so a long title is cut at the picture's edge. With the
 * height of 92 the shape is close to 16:9.
 */
const WIDTH = 162;

/** Videos that have passed the review, side by side. */
export const PublishedVideos = ({ videos }: { videos: readonly ClassInfoVideo[] }) => (
  <ScrollView horizontal contentContainerStyle={styles.strip}>
    {videos.map(({ id, title, videoUrl, thumbnailImageUrl }, index) => (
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
);

const styles = {
  strip: Style({ g: 12 }),
  video: Style({ w: WIDTH, g: 8 }),
  picture: Style({ m: 0 }),
  title: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
};
