/*
 * Draws a bought coupon as a row with its price, its number where there is one, and either a
 * button to tick it off or a grey text once it is used. It keeps no state: isUsed comes with the
 * coupon, so the row changes only when the parent passes a changed one.
 */
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import type { HeldCoupon } from './shops';

interface Props {
  coupon: HeldCoupon;
  /**
   * Gets the whole coupon, because markUsed in MyCoupons takes it so.
   */
  onPressUseCoupon: (coupon: HeldCoupon) => void;
  /**
   * Called only with a code that isn't empty, since the part to press is left out without one.
   */
  onPressCopyCouponCode: (code: string) => void;
}

/** A coupon that the member has bought, and ticks off by hand. */
export function MyCouponItem({ coupon, onPressUseCoupon, onPressCopyCouponCode }: Props) {
  // The code doesn't depend on isUsed, so it can still be copied after the coupon is ticked off.
  const { price, code, isUsed } = coupon;
  return (
    <Row style={styles.row}>
      <Column style={Layout.fit}>
        <Text style={styles.name}>{`${Parser.won(price)} 할인쿠폰`}</Text>
        {!!code && (
          <Row
            aria-label={`쿠폰번호 ${code} 복사`}
            hitSlop={8}
            style={styles.code}
            onPress={() => onPressCopyCouponCode(code)}
          >
            <Text style={styles.codeText}>{code}</Text>
            <VectorIcon name="copy" size={16} color={Color.Grayscale_6} />
          </Row>
        )}
      </Column>
      {isUsed ? (
        <Text style={styles.used}>사용한 쿠폰</Text>
      ) : (
        <TextButton
          title="사용완료"
          {...outline}
          isSmall
          onPress={() => onPressUseCoupon(coupon)}
        />
      )}
    </Row>
  );
}

const styles = {
  row: Style({ py: 12, g: 12, bb: 1, bColor: Color.Grayscale_3 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  code: Style({ self: 'start', g: 4, mt: 4 }),
  codeText: Style({ t: 'b2-r', tColor: Color.Grayscale_7, tLine: 'underline' }),
  used: Style({ t: 'b2-r', tColor: Color.Grayscale_5 }),
};
