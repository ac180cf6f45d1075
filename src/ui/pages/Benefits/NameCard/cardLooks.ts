import { AppAssets } from '@/theme/assets';

const pictures = AppAssets.images.membership;

/**
 * The pictures of a level's card with their widths to heights, and how long it may take to come.
 */
export function cardLooks(level: number | undefined) {
  if (level === 4) {
    const { premiumClass, premiumClassDetail1, premiumClassDetail2 } = pictures;
    const details = [premiumClassDetail1, premiumClassDetail2];
    return { ...wide, hero: premiumClass, details, delivery: '최대 6개월' };
  }
  if (level === 5) {
    const { prestigeClass, prestigeClassDetail1, prestigeClassDetail2 } = pictures;
    const details = [prestigeClassDetail1, prestigeClassDetail2];
    return { ...wide, hero: prestigeClass, details, delivery: '최대 2개월' };
  }
  const { supremeClass, supremeClassDetail1, supremeClassDetail2 } = pictures;
  return {
    hero: supremeClass,
    heroRatio: 0.8187,
    details: [supremeClassDetail1, supremeClassDetail2],
    detailRatio: 1.0714,
    delivery: '최대 2주',
  };
}

const wide = { heroRatio: 0.8522, detailRatio: 1.0416 };
