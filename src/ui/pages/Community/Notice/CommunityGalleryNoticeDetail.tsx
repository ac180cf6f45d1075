/*
 * Shows a single post as plain reading: title, date and text, with no author, counts or actions.
 * The id from the route goes to usePost, whose answer decides between the page for a missing post,
 * a message that loading failed or is under way, and the text.
 */
import { useScreenParams } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { formatDate } from '@/utils/timeAgo';

import { usePost } from '../Post/usePost';

/** A post to read and nothing else. Links lead here. */
export default function CommunityGalleryNoticeDetail() {
  const { id } = useScreenParams<'CommunityGalleryNoticeDetail'>();
  // The id may come as text from a link. '12' becomes 12, while 'abc' or an absent id gives NaN
  // and so 0, which means usePost always gets a number.
  const { post, missing, isGone } = usePost(Number(id) || 0);
  // Tested first, so a post that is gone is not shown even if its record is still at hand. Below,
  // a post already at hand is shown whatever missing says.
  if (isGone) return <MissingPage />;
  return (
    <PageView style={Layout.noPadding}>
      {!post && missing && <NotLoaded title="공지를 불러오지 못했어요" {...missing} />}
      {post && (
        <ScrollView contentContainerStyle={styles.page}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {post.title}
          </Text>
          <Text style={styles.date}>{formatDate(post.createdAt)}</Text>
          <HyperLinkTextContainer>
            <Text style={styles.text}>{Parser.escapeCharacters(post.ment)}</Text>
          </HyperLinkTextContainer>
        </ScrollView>
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 16 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  date: Style({ t: 'c1-r', mt: 4, pb: 16, mb: 16, bb: 1, tColor: Color.Grayscale_5 }),
  text: Style({ t: 'b1-r', tlh: 24, tColor: Color.Grayscale_8 }),
};
