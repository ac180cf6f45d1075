import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Picture } from '@/platform/picture';
import { useScreenSize } from '@/platform/screen';
import type { Picture as SentPicture } from '@/records/user';
import { Layout, Style } from '@/theme';
import { LoadingPicture } from '@/ui/components/loaders/LoadingPicture';
import { ScrollView } from '@/ui/components/native';

interface Props {
  source?: readonly SentPicture[];
  /** Stands above the pictures, also where there are none. */
  header: ReactNode;
}

const MARGIN = 15;

/** Pictures below each other, each in its own shape. One that can't be read is left out. */
export function ListImage({ source = [], header }: Props) {
  const width = useScreenSize().width - 2 * MARGIN;
  const urls = [...new Set(source.flatMap(({ fileUrl }) => fileUrl || []))];
  /** The height of each by its width, once it has come; 0 where it can't. */
  const [shapes, setShapes] = useState<Record<string, number>>({});
  const note = (url: string, shape: number) => setShapes((held) => ({ ...held, [url]: shape }));

  // They come one after the other, so that nothing moves above what is looked at.
  const next = urls.find((url) => shapes[url] === undefined);
  const shown = urls.filter((url) => url === next || shapes[url]);
  return (
    <ScrollView style={Layout.fit} contentContainerStyle={styles.list}>
      {header}
      {shown.map((url) => (
        <View key={url} style={styles.picture}>
          <Picture
            source={url}
            fit="contain"
            style={{ width, height: url === next ? WAITING : Math.max(10, width * shapes[url]) }}
            onLoad={(size) => note(url, size.width && size.height / size.width)}
            onError={() => note(url, 0)}
          />
          {url === next && (
            <View style={styles.loading}>
              <LoadingPicture />
            </View>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const WAITING = 200;
const styles = {
  list: Style({ pb: 24 }),
  picture: Style({ self: 'center', mt: 12 }),
  loading: Style({ layout: ['center'], position: { t: 0, l: 0, r: 0, b: 0 } }),
};
