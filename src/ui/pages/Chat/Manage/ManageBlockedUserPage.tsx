/*
 * Lists the accounts that the logged-in user has blocked and lets each block be lifted or set
 * again. Loaded rows are all marked as blocked, and the button's wording, colors and action follow
 * that mark. A toggle asks the server first, then changes the mark in the cached list, and last
 * passes the change on through blockChanged.
 */
import { useQueryClient } from '@tanstack/react-query';

import { useScreenParams } from '@/platform/navigation';
import type { Member } from '@/records/member';
import { UserApiService } from '@/services/UserApiService';
import { blockChanged } from '@/state/changes/blocks';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

/** Whom the member has blocked. A row stays after an unblock, to be taken back. */
export default function ManageBlockedUserPage() {
  const { needChatRefetchModulType: module } = useScreenParams<'ManageBlockedUserPage'>();
  const { user } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();
  const queryClient = useQueryClient();
  const userId = user?.id;

  // Shared by the query and by the cache write after a toggle. If the two differed, the button
  // would not change after its press.
  const key = ['blocked_user', userId];
  // The query waits for a user id, which is what makes the userId! inside it hold. With gcTime 0
  // the cached list is dropped once the page is gone, so accounts unblocked on this visit do not
  // linger into the next.
  const { data: blocked, missing } = useSyncQuery<Member[]>(
    key,
    async ({ signal }) => {
      // A failed answer becomes undefined and not an empty list, so the page does not claim that
      // nobody is blocked.
      const { isSuccess, list = [] } = await UserApiService.GetBlockUser(userId!, signal);
      return isSuccess ? list.map((one) => ({ ...one, isBlock: true })) : undefined;
    },
    { enabled: userId !== undefined, gcTime: 0 },
  );

  const { mutate: toggle } = useSyncMutation<Member>(
    ['ManageBlockedUserPage.DoBlock', userId],
    async ({ id, nickname = '', isBlock }) => {
      if (!userId || !id) return;
      // The state asked for is the opposite of the row's: a row with isBlock true sends state
      // false, which lifts the block, and the next press sends true.
      const state = !isBlock;
      const answer = await UserApiService.DoBlock({ userId, targetUserId: id, state });
      // A refusal ends here, before the cache is touched, so the row keeps showing the state that
      // still holds.
      if (!answer.isSuccess) return sayRefusal(answer, showToast);
      showToast(state ? `${nickname}님을 차단했습니다.` : `${nickname}님이 차단 해제되었습니다.`);
      // The row is changed in place, not removed or loaded again: a fresh list of blocked accounts
      // would lack the one just unblocked, and with it the button to take that back.
      queryClient.setQueryData<Member[]>(key, (rows) =>
        rows?.map((row) => (sameId(row.id, id) ? { ...row, isBlock: state } : row)),
      );
      // Reached only after the server has agreed; module is the one the screen was opened with.
      blockChanged(id, state, module);
    },
  );

  return (
    <PageView title="차단 계정 관리" toast={toast} style={styles.page}>
      {missing && <NotLoaded {...missing} shape="person" />}
      {blocked?.length === 0 && (
        <EmptyView
          picture={AppAssets.images.illustration._100.blockUser}
          title="차단한 계정이 없어요!"
        />
      )}
      <ScrollView>
        {blocked?.map((member) => (
          <MemberLine key={member.id} user={member} name={member.nickname} style={styles.row}>
            <TextButton
              title={member.isBlock ? '차단해제' : '차단하기'}
              buttonColor={member.isBlock ? Color.Grayscale_2 : Color.ZuzodiRizuz}
              textColor={member.isBlock ? Color.Grayscale_6 : Color.White}
              isSmall
              onPress={() => void toggle(member)}
            />
          </MemberLine>
        ))}
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  row: Style({ px: 16, py: 10, g: 12 }),
};
