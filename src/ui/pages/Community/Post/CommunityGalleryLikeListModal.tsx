/*
 * Draws the members who like a post or reply in a bottom sheet and lets one be picked. The list
 * and the handler for a pressed member both arrive as navigation params, so nothing is fetched
 * here. A press runs through the checks in press, and when they pass the sheet closes and the
 * handler goes along as its answer. Toasts are handed to the sheet, which is where the reason for
 * a closed profile appears.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { CommunityUser } from '@/records/community';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { List } from '@/ui/components/lists/List';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { Facts } from '@/ui/components/text/Facts';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { getProfileInfoText } from '@/utils/profileInfo';

import { canSee, closedText } from '../shared/useAuthorPage';

function Liker({ user, onPress }: { user: CommunityUser; onPress: () => void }) {
  const { firstInfoText, secondInfoText } = getProfileInfoText(true, user);
  // Blocked and deleted members keep their row and still count in the title; they just lose the
  // facts beside the name.
  const isHidden = user.isBlock || user.deletedAt;
  return (
    <MemberLine
      user={user}
      size={32}
      style={styles.row}
      mark={
        !isHidden && (
          <Facts isSmall numberOfLines={1} style={styles.facts}>
            {[' ', firstInfoText.trim(), secondInfoText.trim()]}
          </Facts>
        )
      }
      onPress={onPress}
    />
  );
}

/** Who likes a post or a reply. */
export default function CommunityGalleryLikeListModal() {
  const { likeUserList = [], onPressProfile } = useCheckedParams<'CommunityGalleryLikeListModal'>();
  const { user: viewer } = useLoginUser({ required: false });
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();

  const press = (user: CommunityUser) => {
    // The order matters: a profile with a reason to be closed explains itself in a toast, while
    // the cases on the next check are dropped in silence. Without a handler from the opener, a
    // press on an open profile does nothing either.
    const reason = closedText(user);
    if (reason) return showToast(reason);
    if (!onPressProfile || user.isBlockedMe || user.isBlack || !canSee(viewer, user)) return;
    closeAndAnswer(() => onPressProfile(user));
  };
  return (
    <BottomSheet
      title={
        <>
          좋아요 한 사람들 <Text style={styles.count}>{likeUserList.length}</Text>
        </>
      }
      bodyHeight={300}
      toast={toast}
    >
      <List
        data={likeUserList}
        showsVerticalScrollIndicator
        renderItem={({ item }) => <Liker user={item} onPress={() => press(item)} />}
      />
    </BottomSheet>
  );
}

const styles = {
  count: { color: Color.ZuzodiRizuz_D2 },
  row: Style({ px: 16, py: 8 }),
  facts: { flexShrink: 1 },
};
