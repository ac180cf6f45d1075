/*
 * Shows one advertisement at a place in a list and reports it through a callback when its screen
 * is focused. The shared list is first cleared of blocked academies, the place then picks an entry
 * by remainder, and the content of that entry decides which of three cards is drawn, all on the
 * same Card layout. A change of advertisement or place and the return of the screen to the front
 * both run one counting function, and a ref keeps it from reporting the same pair twice in a row.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { AcademyAd, AcademyAdBanner } from '@/records/academy';
import { academyOfJob } from '@/rules/job';
import { AcademyAdState } from '@/state/atoms/academyAds';
import { useInFront } from '@/state/queries/useInFront';
import { members, useShownRecords } from '@/state/records';
import { store } from '@/state/store';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { UrlImage, type UrlImageProps } from '../images/UrlImage';
import { Label } from '../labels/Label';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { handleAction } from './useAdBanner';

interface Props {
  /** Counted from 0 down the list; the advertisements come round again. */
  index: number;
  /**
   * Receives the place as given, not the position in the list after the remainder is taken.
   */
  setLastShownAdId: (ad: AcademyAd, index: number) => void;
}

/** Whom the viewer has blocked advertises no longer. */
function useShownAds() {
  // Names the store outright, so the component reads the same one that code outside React writes
  // to.
  const { list } = useAtomValue(AcademyAdState, { store });
  const owners = useMemo(() => list.map(academyOfJob), [list]);
  const academies = useShownRecords(members, owners);
  // The academies match the list by position, so the filter must run over the same list that the
  // owners came from. An academy whose record is not there yet does not hide its advertisement.
  return useMemo(() => list.filter((_, at) => !academies?.[at]?.isBlock), [list, academies]);
}

/** The advertisement at one of the places between the rows of a list. */
export function AcademyAdItem({ index, setLastShownAdId }: Props) {
  const list = useShownAds();
  // With three advertisements, place 7 shows number 1, since 7 % 3 is 1. For an empty list the
  // remainder is NaN and the lookup gives undefined, which the cast keeps visible to the type
  // checker.
  const ad = list[index % list.length] as AcademyAd | undefined;

  // The advertisements also turn in a list that lies beneath: there nobody sees them.
  const navigation = useAppNavigation();
  // Remembers only the last report, so an advertisement that returns after another one counts
  // again. The comparison is by identity: a reloaded list with new objects counts as new too.
  const counted = useRef<{ ad: AcademyAd; index: number }>(undefined);
  const count = () => {
    const isCounted = counted.current?.ad === ad && counted.current?.index === index;
    // Leaves the ref untouched when the screen is covered, so the same advertisement can still be
    // counted once the screen is back in front.
    if (!ad || isCounted || !navigation.isFocused()) return;
    counted.current = { ad, index };
    setLastShownAdId(ad, index);
  };
  // Lets the effect call the newest callback without depending on it; otherwise a parent passing a
  // new function on each render would run the effect each time.
  const turn = useEffectEvent(count);
  useEffect(() => turn(), [ad, index]);
  useInFront(count);

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!ad) return null;
  // A banner takes precedence over an academy, and an entry with neither is shown as a job offer.
  if (ad.velmoAdBanner) return <BannerAd banner={ad.velmoAdBanner} />;
  return ad.academy ? <PartnerAd academy={ad.academy} /> : <JobAd ad={ad} />;
}

function BannerAd({ banner }: { banner: AcademyAdBanner }) {
  const navigation = useAppNavigation();
  const { type, imageUrl, subTitle, mainTitle, boldTitle } = banner;
  // Only banners of type icon have a card here; others draw nothing.
  if (type !== 'icon') return null;
  return (
    <Card url={imageUrl} size={40} onPress={() => handleAction(navigation, banner)}>
      <Text style={boldTitle === 'sub' ? styles.title : styles.text}>{subTitle}</Text>
      <Text numberOfLines={2} style={boldTitle === 'main' ? styles.title : styles.text}>
        {mainTitle}
      </Text>
    </Card>
  );
}

function PartnerAd({ academy }: { academy: NonNullable<AcademyAd['academy']> }) {
  const navigation = useAppNavigation();
  return (
    <Card
      url={academy.academyLogo?.fileUrl}
      size={72}
      onPress={() => navigation.navigate('AcademyDetailForTuteePage', { _consulting: academy })}
    >
      <TwoTexts title={academy.bannerTitle} text={academy.academyName} />
    </Card>
  );
}

/**
 * The advertisement itself is handed to the detail page as the job offer.
 */
function JobAd({ ad }: { ad: AcademyAd }) {
  const navigation = useAppNavigation();
  return (
    <Card
      url={ad.velmoacademy?.logo_url}
      size={72}
      style={styles.framed}
      onPress={() => navigation.navigate('JobOfferDetailPage', { jobOffer: ad })}
    >
      <TwoTexts title={ad.title} text={ad.velmoacademy?.name} />
    </Card>
  );
}

const TwoTexts = ({ title, text }: { title?: string; text?: string }) => (
  <>
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </>
);

interface CardProps extends Pick<UrlImageProps, 'url' | 'size' | 'style'> {
  onPress: () => void;
  children: React.ReactNode;
}

const Card = ({ url, size, style, onPress, children }: CardProps) => (
  <Row style={styles.card} needThrottle onPress={onPress}>
    <UrlImage
      url={url}
      size={size}
      radius={8}
      bgColor={Color.White}
      defaultSource={AppAssets.images.logo.velmostudy.logo_gray}
      style={style}
    />
    <View style={styles.texts}>{children}</View>
    <Label title="AD" color={Color.ZuzodiRizuz} fontColor={Color.White} style={styles.tag} />
  </Row>
);

/**
 * Built once at load, so the cards of a long list share these objects. In framed, bColor replaces
 * the grey that the border width brings, and the radius 8 matches that of the picture.
 */
const styles = {
  card: Style({ mx: 15, my: 8, p: 12, g: 12, r: 12, bgColor: Color.Grayscale_1 }),
  framed: Style({ b: 1, r: 8, bColor: Color.Grayscale_2 }),
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  tag: Style({ self: 'start' }),
};
