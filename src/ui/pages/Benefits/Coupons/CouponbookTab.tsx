/*
 * Lists the coupons of one kind at a time, with chips on top to switch the kind. The chosen kind
 * is part of the query key, so a switch reads another list. Rows come through the shared coupons
 * records, which useCoupons changes after a code is issued or a coupon used. The first row carries
 * the hint while the tab is looked at.
 */
import { useCallback, useContext, useState } from 'react';

import { IsLookedAt } from '@/platform/busy';
import type { CouponbookCoupon, CouponKind } from '@/records/couponbook';
import type { SelectorItem } from '@/records/selection';
import { CouponbookApiService } from '@/services/CouponbookApiService';
import { usePages } from '@/state/queries/usePages';
import { coupons } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { PagedList } from '@/ui/components/lists/PagedList';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { useLatest } from '@/ui/hooks/useLatest';
import { type HeaderTabBodyProps, TabFlashList } from '@/ui/layouts/TabView';
import { Utility } from '@/utils/Utility';

import { CouponbookItem } from './CouponbookItem';
import { FirstCouponHint } from './FirstCouponHint';
import { COUPONS, useCoupons } from './useCoupons';

/**
 * The codes go to the server as exposureType; the names are what the chips show.
 */
const kinds: { code: CouponKind; name: string }[] = [
  { code: 'life', name: '생활지원' },
  { code: 'edu', name: '교육지원' },
  { code: 'studyPlace', name: '스터디공간' },
  { code: 'academy', name: '제휴학원' },
];
/**
 * The chip marked here must be the kind that exposureType starts with, or the chips and the list
 * would disagree until the first press.
 */
const chips = kinds.map((kind) => ({ ...kind, selected: kind.code === 'life' }));

/**
 * Kept outside the tab so that it is the same component on each render.
 */
const Chip = (item: SelectorItem) => (
  <LabelSelectorItem
    {...item}
    selectColor={Color.ZuzodiRizuz_D1}
    unselectColor={Color.Grayscale_8}
  />
);

/** Discounts that partners give to members. */
export function CouponbookTab({ showToast = Utility.NormalToast }: HeaderTabBodyProps) {
  const { user } = useLoginUser();
  const [userId, role] = [user?.id, user?.userRole];
  const [exposureType, setExposureType] = useState<CouponKind>('life');
  // lookUp in useCoupons finds these lists by the first two parts of the key and reads the kind
  // from the third, so the order matters. The query stays off without a user id, which is what
  // makes userId! hold.
  const pages = usePages(
    [COUPONS, userId, exposureType],
    (page, signal) => CouponbookApiService.List({ userId: userId!, page, exposureType }, signal),
    { enabled: userId !== undefined, records: coupons },
  );
  // useCoupons returns a new function on each render, which would make renderRow new each time if
  // it were a dependency directly.
  const press = useLatest(useCoupons(showToast));
  const isLookedAt = useContext(IsLookedAt);
  // While the tab isn't looked at, or before rows are there, this is undefined and no row gets the
  // hint.
  const hintedId = isLookedAt ? pages.rows?.[0]?.id : undefined;
  const renderRow = useCallback(
    (coupon: CouponbookCoupon) => (
      <CouponbookItem
        couponbook={coupon}
        role={role}
        onPress={press}
        showToast={showToast}
        // It has said what to do: the code that comes of it shows in its place.
        hint={coupon.id === hintedId && <FirstCouponHint key={coupon.code} />}
      />
    ),
    [role, press, showToast, hintedId],
  );
  return (
    <PagedList
      pages={pages}
      frame={TabFlashList}
      shape="card"
      header={
        <ChipLine style={styles.chips}>
          <RadioButtonContainer
            items={chips}
            itemProvider={Chip}
            itemContainerStyle={styles.row}
            onItemSelected={({ code }) => setExposureType(code)}
          />
        </ChipLine>
      }
      renderRow={renderRow}
      empty={
        <EmptyView
          picture={AppAssets.images.illustration.noBookmark}
          title="이용 가능한 쿠폰이 없어요."
        />
      }
    />
  );
}

const styles = { chips: Style({ my: 8 }), row: Style({ layout: ['row'], px: 11 }) };
