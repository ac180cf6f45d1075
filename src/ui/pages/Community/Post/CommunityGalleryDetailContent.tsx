/*
 * Draws the body of a post from top to bottom: categories, title, text, images and tags. Apart
 * from the categories, which are handed on as they are, a part with no content is left out. A post
 * by a blocked member is replaced as a whole by a short text.
 */
import { View } from 'react-native';

import type { CommunityItem } from '@/records/community';
import { Color, Style } from '@/theme';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { CommunityGalleryItemCategory } from '../Card/CommunityGalleryItemCategory';
import { ImageStrip } from './ImageStrip';

interface Props {
  post: CommunityItem;
  isBest: boolean;
}

/** What the post says. */
export function CommunityGalleryDetailContent({ post, isBest }: Props) {
  const { categories, title, ment, images, isNotice, subjects, grades, user } = post;
  // Returns before anything is built, so neither the title nor the images or tags of a blocked
  // member show.
  if (user?.isBlock) return <BlockedText>글이에요</BlockedText>;
  const text = Parser.escapeCharacters(ment);
  // Needs both lists: subjects '수학' and grades '고1' give '#수학 #고1', but if either list is absent
  // there are no tags. Two empty lists give an empty string, which the test below leaves out.
  const tags =
    subjects && grades && [...subjects, ...grades].map(({ name }) => `#${name}`).join(' ');
  return (
    <View>
      <CommunityGalleryItemCategory
        categoryNames={categories}
        isBest={isBest}
        isNotice={isNotice}
      />
      {!!title && (
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
      )}
      {!!text && (
        <HyperLinkTextContainer>
          <Text style={styles.text}>{text}</Text>
        </HyperLinkTextContainer>
      )}
      {!!images?.length && <ImageStrip images={images} />}
      {!!tags && (
        <Text numberOfLines={2} style={styles.tags}>
          {tags}
        </Text>
      )}
    </View>
  );
}

const styles = {
  title: Style({ t: 'h1-b', mt: 8, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tlh: 24, mt: 16, tColor: Color.Grayscale_9 }),
  tags: Style({ t: 'b2-r', mt: 16, tColor: Color.ZuzodiRizuz_D2 }),
};
