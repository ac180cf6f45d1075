/*
 * Shows the coupons a member holds, one page at a time, with notes above them and a bar to turn
 * the pages. The state comes from useHeldCoupons through the props; presses are passed on to
 * markUsed, copy and setPage. Either the failure, the empty picture or the list is shown, and none
 * of them while held isn't there yet.
 */
import type { LayoutChangeEvent } from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { type Point, Points } from '@/ui/components/guides/parts';
import { Section } from '@/ui/components/layout/Section';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { MyCouponItem } from './MyCouponItem';
import { PageBar } from './PageBar';
import type { useHeldCoupons } from './useHeldCoupons';

/**
 * Takes whatever the hook returns, so its result can be spread into the props.
 */
interface Props extends ReturnType<typeof useHeldCoupons> {
  notes: readonly Point[];
  showToast: ShowToast;
  onLayout: (event: LayoutChangeEvent) => void;
  /** Brings the section into view. */
  onTurn: () => void;
}

/** What the member has bought, to copy its number and to tick it off. */
export function MyCoupons({
  held,
  missing,
  page,
  setPage,
  markUsed,
  notes,
  showToast,
  onLayout,
  onTurn,
}: Props) {
  const copy = useCopyText(showToast);
  // A failure hides coupons loaded earlier, or an old list would stand beside the message.
  // Undefined means not known, which keeps it apart from a list without coupons. The page bar goes
  // on reading held itself.
  const coupons = missing ? undefined : held?.coupons;
  return (
    <Section title="내 쿠폰 관리" style={grey} onLayout={onLayout}>
      {missing && <NotLoaded {...missing} title="쿠폰을 불러오지 못했어요" />}
      {coupons?.length === 0 && (
        <EmptyView
          picture={AppAssets.images.illustration._100.noCoupon}
          title="구매한 쿠폰이 없어요."
        />
      )}
      {!!coupons?.length && (
        <>
          <Points>{notes}</Points>
          {coupons.map((coupon) => (
            <MyCouponItem
              key={coupon.id}
              coupon={coupon}
              onPressUseCoupon={() => void markUsed(coupon)}
              onPressCopyCouponCode={(code) => void copy(code, '쿠폰번호를 복사했어요.')}
            />
          ))}
        </>
      )}
      <PageBar
        page={page}
        total={held?.totalPage ?? 0}
        onPress={(next) => {
          setPage(next);
          onTurn();
        }}
      />
    </Section>
  );
}

const grey = Style({ bgColor: Color.Grayscale_1 });
