import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import type { Picture } from '@/records/user';
import { Layout, Style } from '@/theme';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { LoadingPicture } from '@/ui/components/loaders/LoadingPicture';
import { ScrollView } from '@/ui/components/native';

import { usePictureShapes } from './usePictureShapes';

interface Props {
  source?: readonly Picture[];
  /** Stands above the pictures, also where there are none. */
  header: ReactNode;
}

const MARGIN = 15;

/** Pictures below each other, each in its own shape. */
export function ListImage({ source = [], header }: Props) {
  const width = useScreenSize().width - 2 * MARGIN;
  const { shapes, isDone } = usePictureShapes(source.flatMap(({ fileUrl }) => fileUrl || []));
  return (
    <ScrollView style={Layout.fit} contentContainerStyle={styles.list}>
      {header}
      {shapes.map(({ url, ratio }) => (
        <UrlImage
          key={url}
          url={url}
          width={width}
          height={Math.max(10, width / ratio)}
          resizeMode="contain"
          style={styles.picture}
        />
      ))}
      {!isDone && (
        <View style={styles.loading}>
          <LoadingPicture />
        </View>
      )}
    </ScrollView>
  );
}

const styles = {
  list: Style({ pb: 24 }),
  picture: Style({ self: 'center', mt: 12 }),
  loading: Style({ layout: ['center'], minH: 200 }),
};
