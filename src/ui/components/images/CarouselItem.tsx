/*
 * Shows one picture fitted to its page, and lets it scroll when the fitted box is taller than the
 * page. Loading the picture reports its natural size, `fitEnlarged` turns that into a box, and the
 * box then places the ground and the watermark and sets the height of the content.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/platform/picture';
import { useScreenSize } from '@/platform/screen';

import { ScrollView } from '../native';
import { fitEnlarged } from './fit';
import { PictureGround } from './PictureGround';
import { WatermarkGrid } from './WatermarkGrid';

interface Props {
  /** The picture's address. */
  item: string;
  viewHeight: number;
  watermarkShown?: boolean;
}

/** One page of the full-screen viewer. */
export function CarouselItem({ item, viewHeight, watermarkShown }: Props) {
  const window = useScreenSize();
  const [loaded, setLoaded] = useState<{ url: string; width: number; height: number }>();
  // A size counts only for the address it was loaded from, or a changed `item` would be laid out
  // in the box of the picture before it.
  const natural = loaded?.url === item ? loaded : undefined;
  const page = { width: window.width, height: viewHeight };
  const box = natural && viewHeight > 0 ? fitEnlarged(natural, page) : undefined;
  // A box 5400 high on a page of 700 scrolls; one of 180 leaves 700, and scrolling stays off.
  const height = Math.max(viewHeight, box?.height ?? 0);
  return (
    <ScrollView style={page} scrollEnabled={height > viewHeight}>
      {/* A browser would drag the picture away instead of turning the page. */}
      <View style={{ height, pointerEvents: 'none' }}>
        {box && <PictureGround box={box} />}
        <Picture
          source={item}
          fit="contain"
          // Nothing of a picture shows before its watermark can cover it.
          style={[StyleSheet.absoluteFill, { opacity: box ? 1 : 0 }]}
          onLoad={(size) => setLoaded({ url: item, ...size })}
          onError={() => {
            setLoaded(undefined);
            console.error('이미지 크기 가져오기 실패:', item);
          }}
        />
        {watermarkShown && box ? (
          <WatermarkGrid box={box} tile={Math.floor(Math.min(window.width, window.height) / 5)} />
        ) : null}
      </View>
    </ScrollView>
  );
}
