/*
 * Shows a post in a list by its title, the start of its text and its first picture. The text is
 * converted and cut before it goes to `Body`, which either marks a keyword in it or folds it.
 * Blocked authors, the best posts of tutors and the viewer's own activity each change what is
 * drawn.
 */
import { View } from 'react-native';

import type { UploadFile } from '@/records/community';
import { Color, Font, Radius, Style } from '@/theme';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { useFolded } from '@/ui/components/text/useFolded';
import { Parser } from '@/utils/Parser';

interface Props {
  contentTitle?: string;
  contentText?: string;
  /** The first of the pictures. */
  contentImage?: UploadFile;
  /** How many more there are. */
  imageCount?: number;
  /** A keyword to mark. */
  isSearchText?: string;
  /** The viewer has blocked the author. */
  isBlocked?: boolean;
  /** Among the best of the tutors' board. */
  isTutorBest?: boolean;
  /** Among what the viewer has written or kept: without pictures. */
  isFromMyActivity?: boolean;
}

const SHOWN_LINES = 4;
/** These lines hold no more signs. */
const SHOWN_SIGNS = 2000;

/**
 * With a keyword, `HighlightText` limits the lines and the line for more is left out. Without one,
 * `useFolded` supplies the props of the text, and `fold` decides whether that line follows.
 */
function Body({ text, keyword, isPale }: { text: string; keyword?: string; isPale?: boolean }) {
  const style = isPale ? styles.paleText : styles.text;
  // Runs also when a keyword is set, because a hook can't stand behind a condition. The `!` checks
  // nothing at run time, so both text styles have to bring a line height.
  const { folded, fold } = useFolded(SHOWN_LINES, style.lineHeight!, text);
  return (
    <HyperLinkTextContainer>
      {keyword ? (
        <HighlightText
          text={text}
          highlight={keyword}
          style={style}
          hightlihgtStyle={styles.marked}
          numberOfLines={SHOWN_LINES}
        />
      ) : (
        <Text {...folded} style={style}>
          {text}
        </Text>
      )}
      {/* As high as the line that it replaces. */}
      {!keyword && fold && (
        <Text style={[styles.more, { lineHeight: style.lineHeight }]}>전체보기</Text>
      )}
    </HyperLinkTextContainer>
  );
}

/** What a post says, in short. */
export function CommnunityGalleryItemContent({
  contentTitle,
  contentText,
  contentImage,
  imageCount = 0,
  isSearchText,
  isBlocked,
  isTutorBest,
  isFromMyActivity,
}: Props) {
  // Comes before everything else, so neither title nor text nor picture of a blocked author's post
  // is drawn here.
  if (isBlocked) return <BlockedText>글이에요</BlockedText>;
  // The cut follows the conversion, so the limit counts the converted signs: of 5000 the first
  // 2000 go on. An empty result draws no `Body`; among the viewer's own activity a note takes its
  // place.
  const text = Parser.escapeCharacters(contentText).slice(0, SHOWN_SIGNS);
  // The style for the best stands last, so that its line height wins over that of the title.
  const titleStyle = [styles.title, isTutorBest && styles.bestTitle];
  return (
    <View style={styles.content}>
      {!!contentTitle && (
        <HighlightText
          text={contentTitle.slice(0, SHOWN_SIGNS)}
          highlight={isSearchText}
          style={titleStyle}
          hightlihgtStyle={styles.marked}
          numberOfLines={SHOWN_LINES}
        />
      )}
      {!!text && <Body text={text} keyword={isSearchText} isPale={isTutorBest} />}
      {!text && isFromMyActivity && <Text style={styles.note}>이미지만 첨부된 글이에요.</Text>}
      {!!contentImage && !isFromMyActivity && (
        <View style={styles.frame}>
          <UrlImage url={contentImage.fileUrl} size="100%" resizeMode="contain" />
          {imageCount > 0 && (
            <View style={styles.others}>
              <Text style={styles.count}>{`+${imageCount}`}</Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `frame` is a square as wide as the card's content. The picture is fitted into it with `contain`,
 * so a wide or tall one shows whole, with the frame's colour beside it.
 */
const styles = {
  content: Style({ g: 6 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  bestTitle: { lineHeight: 28 },
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  paleText: Style({ t: 'b1-r', tlh: 20, tColor: Color.Grayscale_6 }),
  marked: { ...Font.fontFamily.medium, color: Color.ZuzodiRizuz_D1 },
  more: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  note: Style({ t: 'b1-r', tColor: Color.Grayscale_5 }),
  frame: Style({ w: '100%', ratio: 1, mt: 6, r: Radius.md, bgColor: Color.Grayscale_1 }),
  others: Style({
    position: { r: 0, b: 0 },
    layout: ['center'],
    w: 48,
    h: 36,
    bgColor: Color.Scrim_50,
  }),
  count: Style({ t: 'b2-m', tColor: Color.White }),
};
