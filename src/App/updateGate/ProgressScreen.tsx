// In a browser the video player takes for granted that another module has loaded this.
import 'expo-modules-core';

import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppState } from '@/platform/appState';
import { splash } from '@/platform/splash';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Row } from '@/ui/components/layout/Row';
import { ProgressBar } from '@/ui/components/labels/ProgressBar';
import { Text } from '@/ui/components/native';

/**
 * Milliseconds. This is a fixed wait, not a signal from the player that the video has loaded.
 */
const TIME_TO_LOAD_VIDEO = 500;

/** Takes the place of every screen while newer scripts arrive. */
export default function ProgressScreen({ percent }: { percent: number }) {
  const isActive = useAppState() === 'active';
  const insets = useSafeAreaInsets();
  const [isVideoReady, setVideoReady] = useState(false);
  // The callback sets up the player when it is created, so the video is silent before it first
  // plays.
  const player = useVideoPlayer(AppAssets.videos.updateSplash, (video) => {
    video.muted = true;
  });

  // This also runs on mounting, and it is what starts the video. In the background the video
  // pauses, and it goes on when the app is active again.
  useEffect(() => {
    if (isActive) player.play();
    else player.pause();
  }, [isActive, player]);

  // The empty list keeps this to one timer: a new percent draws the screen again without starting
  // the wait over. Leaving earlier clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => {
      // The splash goes and the video layer appears in the same step. Until then the layer is
      // mounted but transparent, so the video can load behind the splash.
      splash.hide();
      setVideoReady(true);
    }, TIME_TO_LOAD_VIDEO);
    return () => clearTimeout(timer);
  }, []);

  // A percent of 40 fills the bar at a rate of 0.4 and is written as 40%.
  return (
    <View style={styles.screen}>
      <View style={[StyleSheet.absoluteFill, styles.white, { opacity: isVideoReady ? 1 : 0 }]}>
        <VideoView
          player={player as ComponentProps<typeof VideoView>['player']}
          style={styles.video}
          contentFit="cover"
          nativeControls={false}
        />
      </View>
      <View style={[styles.progress, { paddingBottom: insets.bottom }]}>
        <ProgressBar height={4} rate={percent / 100} barColor={Color.Grayscale_3} />
        <Row style={styles.texts}>
          <Text style={styles.text}>업데이트 진행중</Text>
          <Text style={styles.text}>{percent}%</Text>
        </Row>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: Style({ layout: ['fit'], flex: 'end', bgColor: Color.White }),
  white: { backgroundColor: Color.White },
  video: { width: '100%', height: '100%' },
  progress: Style({ mb: 24, px: 28, gy: 10 }),
  texts: Style({ flex: 'between' }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
});
