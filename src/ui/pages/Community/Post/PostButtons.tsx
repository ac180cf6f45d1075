/*
 * Offers the reply alarm and the author menu for a post. The alarm state is read from the post
 * itself and changed through markPost, so no copy is kept here; modifying and removing are passed
 * up to the page. Wishes boards have no alarm button.
 */
import type { CommunityItem } from '@/records/community';
import { markPost } from '@/state/changes/posts';
import { Color, Style } from '@/theme';
import { HeaderButton } from '@/ui/components/header/HeaderButton';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

import { AuthorMenu } from '../shared/AuthorMenu';
import { boardOf } from '../shared/boards';

interface Props {
  post: CommunityItem;
  userId: Id;
  showToast: ShowToast;
  onModify: () => void;
  onRemove: () => void;
}

/** In the header of a post: whether the viewer hears of its replies, and the menu. */
export function PostButtons({ post, userId, showToast, onModify, onRemove }: Props) {
  const { communityId: id = 0, type, my, user } = post;
  // A post without the viewer's own marks counts as off.
  const isAlarm = !!my?.isAlarm;
  const toggle = () => {
    void markPost(userId, id, 'isAlarm', !isAlarm);
    // isAlarm still holds the state before the press, so the true branch announces switching off.
    // The toast does not wait for markPost to finish.
    showToast(
      isAlarm ? '이 게시글의 모든 알림을 받지 않습니다.' : '이 게시글의 새 댓글 알림을 받습니다.',
    );
  };
  return (
    <>
      {!boardOf(type).isForWishes && (
        <HeaderButton
          iconName={isAlarm ? 'notifications' : 'notifications-off'}
          iconColor={isAlarm ? Color.Gold : Color.Grayscale_5}
          label={isAlarm ? '알림 끄기' : '알림 켜기'}
          onPress={toggle}
        />
      )}
      <AuthorMenu
        author={user}
        showToast={showToast}
        onModify={onModify}
        onRemove={onRemove}
        style={menu}
      />
    </>
  );
}

const menu = Style({ ml: 8 });
