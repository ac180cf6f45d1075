/*
 * Draws a card for a coupon on sale: a picture with caption and price over it, and below it a
 * button that calls onPressButton. The card keeps no purchase state and takes its width from the
 * screen, so that two fit beside each other.
 */
import { useScreenSize } from '@/platform/screen';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  price?: number;
  /** Of the texts on the picture. */
  color?: string;
  couponBackground?: SizedImageProps['source'];
  onPressButton: () => void;
}

/** The margins of the page, and what lies between two cards. */
const BESIDE = 39;

/** A coupon for sale. */
export function CouponItem({
  price = 0,
  color = Color.VelmosBlue,
  couponBackground = AppAssets.images.illustration.banner.coupon_background,
  onPressButton,
}: Props) {
  // Half of what the margins leave: on a screen 375 wide, (375 - 39) / 2 = 168 for a card and its
  // picture.
  const width = (useScreenSize().width - BESIDE) / 2;
  return (
    <Column role="group" aria-label={`${Parser.won(price)} 할인쿠폰`} style={{ width }}>
      <Column style={styles.coupon}>
        <SizedImage source={couponBackground} width={width} height={78} style={styles.picture} />
        <Text style={[styles.caption, { color }]}>추가 할인쿠폰</Text>
        <Text style={[styles.price, { color }]}>{Parser.won(price)}</Text>
      </Column>
      <TextButton title="쿠폰 발급하기" buttonStyle={styles.button} onPress={onPressButton} />
    </Column>
  );
}

/**
 * The picture is taken out of the layout, so the texts are centred over it. The height of 78 is
 * also given to the picture above, and the two must stay equal.
 */
const styles = {
  coupon: Style({ layout: ['center'], h: 78 }),
  picture: { position: 'absolute' },
  caption: Style({ t: 'c1-m' }),
  price: Style({ t: 'h1-b' }),
  button: Style({ h: 40, py: 0, mt: 8, r: Radius.md }),
} as const;
