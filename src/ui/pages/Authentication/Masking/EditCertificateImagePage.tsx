/*
 * Lets the member cover parts of a photo with strokes and hands the result on as a PNG. Touches on
 * the surface are turned from screen units into the picture's own measure and collected as
 * strokes, which MaskedPicture draws over the photo. Drawing works only in masking mode and once
 * the picture has loaded. Saving asks MaskedPicture for the image, passes it to onEditComplete and
 * goes back.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, Platform, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MaskedPicture, type MaskedPictureHandle, PICTURE_WIDTH } from '@/platform/masking';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useToast } from '@/ui/components/toast/useToast';

import { beginStroke, extendStroke, fitPicture } from './strokes';

/**
 * In screen units; it is multiplied by scale before it reaches the picture.
 */
const STROKE_WIDTH = 20;
/** How much of the screen's height the picture may take. */
const SHARE = 0.65;
/**
 * Distance of the toast from the bottom, to which the safe area is added, so that it clears the
 * mask button.
 */
const ABOVE_MASK = 140;

/** A picture of a paper, in which the member paints over what nobody needs to know. */
export default function EditCertificateImagePage() {
  const navigation = useAppNavigation();
  const { asset, descriiption, onEditComplete } = useScreenParams<'EditCertificateImagePage'>();
  const insets = useSafeAreaInsets();
  // Unset until the picture has loaded. Neither a stroke nor a save is accepted before that.
  const [pixels, setPixels] = useState<{ width: number; height: number }>();
  const [isMasking, setMasking] = useState(false);
  const [strokes, setStrokes] = useState<string[]>([]);
  // In the measure of the picture, which grows when a phone is unfolded: what is covered stays so.
  const [strokeWidth, setStrokeWidth] = useState<number>();
  const picture = useRef<MaskedPictureHandle>(null);
  // A ref takes effect at once, so a second press before the next render is stopped as well.
  const isSaving = useRef(false);
  const { Toast, showToast } = useToast();
  // A hand that rests on the screen, or a second finger, draws nothing.
  const finger = useRef<number>(undefined);
  const screen = useScreenSize();
  // Infinity until the first layout, so the share of the screen decides alone. On a screen 800
  // high that allows 520, and a measured room of 400 then lowers it to 400.
  const [room, setRoom] = useState(Infinity);
  const size = fitPicture(pixels, {
    width: screen.width,
    height: Math.min(screen.height * SHARE, room),
  });
  // Leads from screen units to the picture's measure. If PICTURE_WIDTH is three times the shown
  // width, scale is 3, a touch at x 50 is stored as 150 and the stroke width becomes 60.
  const scale = PICTURE_WIDTH / size.width;

  const begin = ({ nativeEvent: { identifier, locationX, locationY } }: GestureResponderEvent) => {
    finger.current = identifier;
    // The first stroke fixes the width for all, as MaskedPicture takes a single one. Computing it
    // anew after a change of size would make old strokes thinner or thicker in the picture.
    setStrokeWidth((held) => held ?? STROKE_WIDTH * scale);
    setStrokes((held) => [...held, beginStroke(locationX * scale, locationY * scale)]);
  };
  const extend = ({ nativeEvent: { changedTouches } }: GestureResponderEvent) => {
    // Looks only for the finger that began the stroke. If another one moved, nothing is found and
    // the stroke stays as it is.
    const touch = changedTouches.find(({ identifier }) => identifier === finger.current);
    if (!touch) return;
    const { locationX, locationY } = touch;
    // Built on the held list, so that several moves before one render each add their point. Only
    // the last stroke grows; the earlier ones are returned untouched.
    setStrokes((held) =>
      held.map((stroke, index) =>
        index === held.length - 1
          ? extendStroke(stroke, locationX * scale, locationY * scale)
          : stroke,
      ),
    );
  };

  const toggle = () => {
    setMasking(!isMasking);
    // isMasking still has its old value here. Switching on ends at this line, while switching off,
    // which the button calls 취소, discards all strokes and the fixed width.
    if (!isMasking) return;
    setStrokes([]);
    setStrokeWidth(undefined);
  };

  const save = async () => {
    if (isSaving.current || !pixels) return;
    isSaving.current = true;
    // Gives undefined when the picture is not mounted, which ends in the same toast as a failed
    // export.
    const png = await picture.current?.toPng();
    isSaving.current = false;
    // The member may have left while the image was being made. Going on would call onEditComplete
    // after all and close whichever page is now in front.
    if (!navigation.isFocused()) return;
    if (!png) return showToast('사진을 저장하지 못했어요. 다시 시도해주세요.');
    onEditComplete?.(png);
    navigation.goBack();
  };

  // The surface refuses to give up a touch it holds, so a stroke is not cut short when another
  // view asks for it. Its layout size is the fitted size, the same one that scale is computed
  // from.
  return (
    <Column style={[styles.page, { paddingTop: insets.top }]}>
      <StatusBar barStyle="light-content" />
      <Row style={styles.bar}>
        <ThrottledPressable aria-label="닫기" hitSlop={15} onPress={navigation.goBack}>
          <VectorIcon name="close" color={Color.White} />
        </ThrottledPressable>
        <Text role="heading" aria-level={1} style={styles.title}>
          이미지 편집
        </Text>
        <ThrottledPressable role="button" hitSlop={15} onPress={save}>
          <Text style={styles.save}>저장</Text>
        </ThrottledPressable>
      </Row>
      {!!descriiption && <View style={styles.description}>{descriiption}</View>}
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      >
        {!!asset?.base64 && (
          <View
            aria-label="사진"
            style={[styles.surface, size]}
            onStartShouldSetResponder={() => isMasking && !!pixels}
            onResponderTerminationRequest={() => false}
            onResponderGrant={begin}
            onResponderMove={extend}
          >
            <View style={styles.untouchable}>
              <MaskedPicture
                ref={picture}
                fileUrl={`data:image/jpeg;base64,${asset.base64}`}
                {...size}
                strokes={strokes}
                strokeWidth={strokeWidth ?? STROKE_WIDTH * scale}
                color={Color.Grayscale_9}
                onLoad={setPixels}
              />
            </View>
          </View>
        )}
      </View>
      <ThrottledPressable
        role="button"
        style={[styles.mask, { paddingBottom: 60 + insets.bottom }]}
        onPress={toggle}
      >
        <VectorIcon name="eraser" size={32} color={Color.White} />
        <Text style={styles.maskText}>{isMasking ? '취소' : '가리기'}</Text>
      </ThrottledPressable>
      <Toast b={ABOVE_MASK + insets.bottom} />
    </Column>
  );
}

/**
 * The const assertion keeps values such as 'none' and 'hidden' as literal types, where they would
 * otherwise widen to string.
 */
const styles = {
  page: {
    ...Style({ layout: ['fit'], bgColor: Color.Black }),
    userSelect: 'none',
    // A browser would take a stroke for a swipe that leaves the page.
    ...(Platform.OS === 'web' && { touchAction: 'none' }),
  },
  bar: Style({ h: 58, px: 16, flex: 'between' }),
  title: Style({ t: 'h2-m', tColor: Color.White }),
  save: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  description: Style({ p: 12, bgColor: Color.Scrim_80 }),
  content: Style({ layout: ['fit', 'center'] }),
  surface: { backgroundColor: Color.Grayscale_1, overflow: 'hidden' },
  // Touches count from the corner of the surface.
  untouchable: { pointerEvents: 'none' },
  mask: Style({ layout: ['col'], pt: 12, bgColor: Color.Scrim_80 }),
  maskText: Style({ t: 'b2-r', mt: 4, tColor: Color.White }),
} as const;
