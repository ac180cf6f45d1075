/*
 * Shows a column of pictures whose sizes are not known beforehand. A query measures them all and
 * yields one ratio for each url, and the pictures are drawn from those ratios.
 */
import { Image, View } from 'react-native';

import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color, Radius, Style } from '@/theme';
import { WidePicture } from '@/ui/components/guides/parts';
import { LoadingPicture } from '@/ui/components/loaders/LoadingPicture';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';

/**
 * Wraps the callbacks of `Image.getSize` in a promise: a picture of 1200 by 800 gives 1.5, and a
 * failure rejects, which makes the query fail.
 */
const ratioOf = (url: string) =>
  new Promise<number>((resolve, reject) => {
    Image.getSize(url, (width, height) => resolve(width / height), reject);
  });

/** Pictures from top to bottom. They show once it is known how high each will be: nothing jumps. */
export function Poster({ urls }: { urls: string[] }) {
  // The urls are part of the key, so another list, or the same one in another order, is measured
  // anew instead of getting ratios that belong to other pictures.
  const { data: ratios, missing } = useSyncQuery(
    ['poster', ...urls],
    async () => {
      const known: number[] = [];
      // Measured one after the other, so that the ratio at an index belongs to the url at that
      // index. The first failure ends the loop, and no ratios are returned.
      for (const url of urls) known.push(await ratioOf(url));
      return known;
    },
    { staleTime: Infinity },
  );
  return (
    <View style={styles.poster}>
      {ratios?.map((ratio, index) => (
        <WidePicture key={urls[index]} source={urls[index]} ratio={ratio} />
      ))}
      {missing?.hasFailed && <NotLoaded {...missing} title="포스터를 불러오지 못했어요" />}
      {missing && !missing.hasFailed && (
        <View style={styles.loading}>
          <LoadingPicture />
        </View>
      )}
    </View>
  );
}

const styles = {
  poster: {
    ...Style({ minH: 200, r: Radius.md, bgColor: Color.Grayscale_1 }),
    overflow: 'hidden',
  },
  loading: Style({ layout: ['center'], h: 200 }),
} as const;
