import { View } from 'react-native';

import { Style } from '@/theme';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';

/** Tells once on a device what to do with a coupon. It makes room for itself and covers nothing. */
export function FirstCouponHint() {
  const tip = useTooltip(1, ['tooltip_couponbook']);
  return (
    <View
      ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
      pointerEvents="box-none"
      style={[styles.area, tip.getTooltipVisibility(0) && styles.room]}
    >
      <View
        ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
        pointerEvents="box-none"
        style={styles.anchor}
        onLayout={() => tip.setDisplayArea(0)}
      >
        {tip.renderTooltip(0, '신청 방법을 확인하고, 쿠폰을 사용해보세요', 'top', 0, ABOVE)}
      </View>
    </View>
  );
}

/** Of the anchor's height, which is a line's. */
const ABOVE = 46;
const styles = {
  area: Style({ flex: 'end', z: 1 }),
  room: Style({ h: ABOVE }),
  anchor: Style({ h: 1 }),
};
