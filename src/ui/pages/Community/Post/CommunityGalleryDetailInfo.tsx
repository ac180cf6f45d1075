/*
 * Shows the three counts of an open post with commas, where only the likes can be pressed.
 */
import { Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Parser } from '@/utils/Parser';

import { Count } from '../shared/Count';

interface Props {
  /**
   * An undefined count falls back to 0, so the row keeps all three figures.
   */
  viewCount?: number;
  likeCount?: number;
  replyCount?: number;
  /** Shows who likes the post. */
  onPressLikeCount: () => void;
}

/** How the post was received. */
export const CommunityGalleryDetailInfo = ({
  viewCount = 0,
  likeCount = 0,
  replyCount = 0,
  onPressLikeCount,
}: Props) => (
  <Row style={info}>
    <Count of="view">{Parser.numberWithCommas(viewCount)}</Count>
    <Row hitSlop={12} onPress={onPressLikeCount}>
      <Count of="like">{Parser.numberWithCommas(likeCount)}</Count>
    </Row>
    <Count of="reply">{Parser.numberWithCommas(replyCount)}</Count>
  </Row>
);

/**
 * Kept outside the component, so each render uses the same style object.
 */
const info = Style({ g: 12, py: 16 });
