/*
 * Draws one benefit of a list as a card, and lets the type of the tab decide which parts it has.
 * Events alone get the level, the running label, the period and a second button for their link;
 * content cards go without a picture. The text of the main button comes from the item or else from
 * the type, but what it does depends on the item's `buttonType` alone. Whether an event counts as
 * running is worked out by `isRunning` and passes through `useUpToDate` before it reaches the
 * label.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { MembershipBenefitListItem } from '@/records/membership';
import type { BenefitListType } from '@/services/MembershipBenefitApiService';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { WidePicture } from '@/ui/components/guides/parts';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { MembershipLevelLabel } from '@/ui/components/labels/MembershipLevelLabel';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { isRunning } from './isRunning';

/**
 * Used where an item brings no button name of its own, an empty one included. The Record type
 * makes a new list type fail to compile until it has a text here.
 */
const buttons: Record<BenefitListType, string> = {
  event: '응모하기',
  content: '강의 목록 보기',
  cashback: '받는 방법 보기',
};
const noDescription =
  '쿠폰에 대한 설명이 최대 2줄 들어갑니다\n쿠폰에 대한 설명이 최대 2줄 들어갑니다';

/**
 * Both branches keep the ratio of 23 / 12, so cards with and without a picture line up: at a width
 * of 345 either one is 180 high.
 */
const Photo = ({ url }: { url?: string }) =>
  url ? (
    <WidePicture source={url} ratio={23 / 12} />
  ) : (
    <Row style={styles.noPhoto}>
      <SizedImage
        source={AppAssets.images.logo.velmostudy.lg}
        width={106}
        height={40}
        fit="contain"
      />
    </Row>
  );

const day = (date: string | undefined) => Parser.convertDateTimeToDateFormat(date, 'YY.MM.DD');

interface Props {
  item: MembershipBenefitListItem;
  /** That of the tab: it decides what a card has. */
  type: BenefitListType;
}

/** Something for members, with the way to it. */
export function NewsCard({ item, type }: Props) {
  const navigation = useAppNavigation();
  const { title, description, minLevel, startedAt, finishedAt, photo, linkUrl, buttonType } = item;
  const isEvent = type === 'event';
  // The date is made inside the callback, so that each call compares with the present moment; one
  // made outside would stay at the time of the render.
  const isOn = useUpToDate(() => isRunning(item, new Date()));
  // The two checks stand apart from each other, and a `buttonType` that is neither 'link' nor
  // 'move' makes the press do nothing. Whether the button can be pressed at all is decided
  // separately, by `isOnButton`.
  const open = () => {
    if (buttonType === 'link') Utility.OpenURL(linkUrl);
    if (buttonType === 'move') navigation.navigate('LearningContentMainPage');
  };
  return (
    <Column style={styles.card}>
      {type !== 'content' && <Photo url={photo?.fileUrl} />}
      <Column style={styles.body}>
        {isEvent && (
          <Row style={styles.tags}>
            <MembershipLevelLabel level={minLevel} />
            {isOn && (
              <Label title="진행중" color={Color.VelmosOrange_L3} fontColor={Color.VelmosOrange} />
            )}
          </Row>
        )}
        <Text role="heading" aria-level={2} style={styles.title}>
          {title || '이벤트 제목 최대 1줄'}
        </Text>
        <Text style={styles.text}>{description || noDescription}</Text>
        {isEvent && <Text style={styles.period}>{`${day(startedAt)} ~ ${day(finishedAt)}`}</Text>}
        <ButtonRow style={styles.buttons}>
          {isEvent && !!linkUrl && (
            <TextButton
              title="자세히 보기"
              isSmall
              {...lightGreen}
              onPress={() => Utility.OpenURL(linkUrl)}
            />
          )}
          <TextButton
            title={item.buttonName || buttons[type]}
            isSmall
            disabled={!item.isOnButton}
            onPress={open}
          />
        </ButtonRow>
      </Column>
    </Column>
  );
}

/**
 * The card has to cut off what overflows, or the square corners of the picture would stick out
 * over its rounded ones.
 */
const styles = {
  card: {
    ...Style({ b: 1, r: 16, bColor: Color.Grayscale_2, bgColor: Color.White }),
    overflow: 'hidden',
  },
  noPhoto: Style({ layout: ['center'], ratio: 23 / 12, bgColor: Color.Grayscale_1 }),
  body: Style({ p: 20, g: 4 }),
  tags: Style({ g: 4, mb: 4 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  period: Style({ t: 'c1-r', mt: 4, tColor: Color.Grayscale_6 }),
  buttons: Style({ mt: 16, g: 8, wrap: true }),
} as const;
