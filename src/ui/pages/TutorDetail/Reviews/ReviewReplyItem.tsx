/*
 * Draws a tutor's reply to a review, with its writer, text, photos and date. It holds no state and
 * does not work out ownership: the menu to edit or delete shows exactly when the parent passes
 * `own`, and a choice there only calls the parent's handlers. A missing or empty image list leaves
 * the photo strip out; turning the length into a boolean keeps a bare 0 from being rendered
 * outside a Text, which React Native does not allow.
 */
import type { LessonReviewReply } from '@/records/review';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Box } from '@/ui/components/layout/Box';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Written } from '@/ui/components/text/Written';
import { Parser } from '@/utils/Parser';

interface Props {
  reply: LessonReviewReply;
  /** For its writer. */
  own?: { onEdit: () => void; onRemove: () => void };
}

/** What the reviewed tutor answers. */
export const ReviewReplyItem = ({ reply, own }: Props) => (
  <Box>
    <MemberLine user={reply.user} name={reply.user?.nickname} size={24}>
      {own && (
        <ContextMenu
          menus={[
            { name: '수정', onPress: own.onEdit },
            { name: '삭제', onPress: own.onRemove },
          ]}
        />
      )}
    </MemberLine>
    <Written>{reply.comment}</Written>
    {!!reply.images?.length && (
      <PhotoStrip
        wraps
        photos={reply.images}
        resizeMode="contain"
        defaultSource={AppAssets.images.thumbnail._1_by_1.image_blank_square}
      />
    )}
    <Text style={styles.date}>{Parser.convertDateTimeToDateFormat(reply.createdAt)}</Text>
  </Box>
);

const styles = {
  date: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
};
