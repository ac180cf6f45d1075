/*
 * Draws the like button of a reply with its count, and beside it a small arrow to the list of
 * likers. It holds no state: the heart and count follow the props, and presses go to the caller.
 */
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  isLike?: boolean;
  /**
   * Missing counts as 0, which also hides the arrow, as there would be nobody to list.
   */
  likeCount?: number;
  /**
   * Called for liking and for taking a like back alike; the caller works out which from its own
   * reply.
   */
  onPressReplyLike: () => void;
  onPressReplyLikeList: () => void;
}

/** Likes a reply, and shows who does. */
export const CommunityGalleryReplyAction = ({
  isLike = false,
  likeCount = 0,
  onPressReplyLike,
  onPressReplyLikeList,
}: Props) => (
  <Row style={styles.line}>
    <ThrottledPressable
      aria-pressed={isLike}
      hitSlop={8}
      style={styles.like}
      onPress={onPressReplyLike}
    >
      <VectorIcon
        name={isLike ? 'heart' : 'heart-outline'}
        size={16}
        color={isLike ? Color.ZuzodiRizuz : Color.Grayscale_5}
      />
      <Text style={styles.text}>{`좋아요 ${Parser.numberWithCommas(likeCount)}`}</Text>
    </ThrottledPressable>
    {likeCount > 0 && (
      <ThrottledPressable aria-label="좋아요 한 사람들" hitSlop={8} onPress={onPressReplyLikeList}>
        <VectorIcon name="chevron-forward" size={14} color={Color.Grayscale_5} />
      </ThrottledPressable>
    )}
  </Row>
);

const styles = {
  line: Style({ g: 4 }),
  like: Style({ layout: ['row'], g: 4 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
