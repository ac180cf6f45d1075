/*
 * Draws a row of notice cards that scrolls sideways, or nothing when there are no notices. The
 * list turns each notice into a card and, on a press, passes the notice's ids and types to the
 * caller, which decides where to go. The look of a card depends on its noticeType and on the isNew
 * and isNotice flags.
 */
import type { CommunityNotice, CommunityType } from '@/records/community';
import { Color, Layout, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/**
 * The height of one card. NOTICES_HEIGHT adds the 16 of bottom padding in styles.line, 128 + 16 =
 * 144, and CommunityGalleryProfile keeps that much room while loading. Change the padding and the
 * 16 together, or the page jumps when the notices arrive.
 */
const HEIGHT = 128;
export const NOTICES_HEIGHT = HEIGHT + 16;

interface Props {
  notices: readonly CommunityNotice[];
  /**
   * A notice without a communityId arrives here with 0, while the other three values may be
   * undefined.
   */
  onPressNoticeItem: (
    communityId: number,
    type: CommunityType | undefined,
    themeId: number | undefined,
    noticeType: string | undefined,
  ) => void;
}

/** What a board announces, side by side. */
export const CommunityGalleryNotice = ({ notices, onPressNoticeItem }: Props) =>
  notices.length > 0 && (
    <ScrollView horizontal contentContainerStyle={styles.line}>
      {notices.map((notice, index) => (
        <CommunityGalleryNoticeItem
          key={index}
          notice={notice}
          onPress={() =>
            onPressNoticeItem(
              notice.communityId ?? 0,
              notice.type,
              notice.themeId,
              notice.noticeType,
            )
          }
        />
      ))}
    </ScrollView>
  );

interface ItemProps {
  notice: CommunityNotice;
  onPress: () => void;
}

export function CommunityGalleryNoticeItem({ notice, onPress }: ItemProps) {
  const { title, ment, isNew, isNotice, noticeType, images } = notice;
  // Such a card gets a green background, a picture in the corner and another last line.
  // CommunityGalleryProfile tests the same string to choose where the press leads.
  const isSafePlace = noticeType === 'safePlace';
  // New wins over notice: a card with both flags says 'NEW', and one with neither has no label.
  const tag = isNew ? 'NEW' : isNotice ? '공지' : undefined;
  // The ?? passes over null and undefined only, so an empty title still wins over ment.
  const text = title ?? ment;
  return (
    <ThrottledPressable style={[styles.card, isSafePlace && styles.green]} onPress={onPress}>
      <Row style={styles.top}>
        {tag && (
          <Label
            title={tag}
            color={isNew ? Color.ZuzodiRizuz : Color.VelmosBlue}
            fontColor={Color.White}
          />
        )}
        {isSafePlace && (
          <SizedImage source={images?.[0]?.fileUrl} size={40} style={styles.picture} />
        )}
      </Row>
      <Text numberOfLines={2} style={styles.text}>
        {text === undefined ? '내용이 없습니다.' : Parser.escapeCharacters(text)}
      </Text>
      <Text style={styles.way}>{isSafePlace ? '자세히 보기' : '지금 보러가기'}</Text>
    </ThrottledPressable>
  );
}

/**
 * The top row is 24 high with or without a label, so the text below does not move. The picture, 40
 * high, is positioned in the corner and does not stretch that row.
 */
const styles = {
  line: Style({ px: 16, pb: 16, g: 8 }),
  card: Style({
    w: 220,
    h: HEIGHT,
    p: 14,
    b: 1,
    r: Radius.lg,
    flex: 'between',
    bColor: Color.Grayscale_2,
    bgColor: Color.White,
  }),
  green: { backgroundColor: Color.ZuzodiRizuz_L3 },
  top: Style({ flex: 'between', h: 24 }),
  picture: Style({ position: { t: 0, r: 0 }, r: Radius.md }),
  text: [Layout.selfStretch, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })],
  way: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
