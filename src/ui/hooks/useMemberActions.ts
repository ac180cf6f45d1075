/*
 * Provides blocking, unblocking and reporting of one member or academy. `askToBlock` opens a
 * dialog whose confirmation runs the same mutation that `setBlocked` starts directly. `report`
 * either opens the page for known roles or a free text form that sends through `sendReport`. Both
 * mutations end in `finish`, which runs the follow-up on success and otherwise has the refusal
 * told. Without a viewer or a target id they do nothing.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import { UserApiService } from '@/services/UserApiService';
import { blockChanged } from '@/state/changes/blocks';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { OpenBlockDialog, OpenUnblockDialog } from '@/ui/components/dialogs/openers';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Options {
  /** Where it is an academy, which the servers keep apart. */
  isAcademy?: boolean;
  /** Runs once the server has accepted it. */
  onBlocked?: (isBlock: boolean) => void;
  /** Reports something of theirs instead of themselves. */
  sendReport?: (comment: string) => Promise<ServiceResult>;
  /**
   * Runs after an accepted free text report, and is also handed to `ReportByTypePage` as its
   * `onComplete`.
   */
  onReported?: () => void;
  showToast?: ShowToast;
}

export const REPORTED = '신고가 정상적으로 접수되었습니다.';

/**
 * The roles `ReportByTypePage` is opened for. Any other role, such as 'admin', or none at all
 * leads to the free text form.
 */
const REPORTED_BY_TYPE = ['tutor', 'tutee', 'parent'] as const;

/** What a member can do about another: block, unblock and report. */
export function useMemberActions(
  target: (Partial<Pick<Member, 'id' | 'isBlock'>> & { userRole?: string }) | undefined,
  { isAcademy = false, onBlocked, onReported, showToast, ...options }: Options,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const targetUserId = target?.id;

  const finish = (answer: ServiceResult, next?: () => void) =>
    answer.isSuccess ? next?.() : sayRefusal(answer, showToast);

  const { mutate: setBlocked } = useSyncMutation(
    ['block_member', targetUserId],
    async (state: boolean) => {
      // Compared with `undefined` and not by truthiness, so an id of 0 would still count.
      if (user?.id === undefined || targetUserId === undefined) return;
      const ids = { userId: user.id, state };
      const answer = await (isAcademy
        ? AcademyOfferApiService.block({ ...ids, academyId: targetUserId })
        : UserApiService.DoBlock({ ...ids, targetUserId, type: 'lesson' }));
      // After a lost answer the page has loaded again, and may tell that it is done.
      const isSuccess = answer.isSuccess || members.get(targetUserId)?.isBlock === state;
      // The corrected `isSuccess` replaces the one in the answer. If blocking fails but the record
      // already says `isBlock: true`, the follow-up runs and no refusal is told.
      finish({ ...answer, isSuccess }, () => {
        // The caller's callback runs before `blockChanged` passes the new state on to the rest of
        // the app.
        onBlocked?.(state);
        blockChanged(targetUserId, state, isAcademy ? 'academy' : 'lesson');
      });
    },
  );

  /** What could not be sent stands there again. */
  const unsent = useRef('');
  const { mutate: sendReport } = useSyncMutation(
    ['report_member', targetUserId],
    async (comment: string) => {
      if (user?.id === undefined || targetUserId === undefined) return;
      // Kept before sending, so that a refused report fills the form again when it is next opened.
      // Success empties it below.
      unsent.current = comment;
      // `??` looks at the promise itself, before the wait. The default report is therefore sent
      // only when no `sendReport` was given, whatever that one resolves to.
      const answer = await (options.sendReport?.(comment) ??
        UserApiService.DoReport({ userId: user.id, targetUserId, comment }));
      finish(answer, () => {
        unsent.current = '';
        onReported?.();
      });
    },
  );

  return {
    /** Asks to block, or to lift the block that stands. */
    askToBlock() {
      const ask = target?.isBlock ? OpenUnblockDialog : OpenBlockDialog;
      // A target whose `isBlock` is missing counts as not blocked, so confirming sends `true`.
      ask(navigation, () => void setBlocked(!target?.isBlock));
    },
    setBlocked: (state: boolean) => void setBlocked(state),

    report() {
      const targetUserType = REPORTED_BY_TYPE.find((role) => role === target?.userRole);
      // On this path the page takes over, and neither `sendReport` nor the kept text is used. A
      // caller's own `sendReport` is reached only when the target carries none of the listed
      // roles.
      if (targetUserId !== undefined && targetUserType) {
        const params = { targetUserId, targetUserType, onComplete: onReported };
        return navigation.navigate('ReportByTypePage', params);
      }
      navigation.navigate('FormDialogModal', {
        title: '신고할까요?',
        titleOption: 'start',
        description: '작성해주신 사유를 확인하기 위해 고객센터에서 연락을 드릴 수 있습니다.',
        placeholder: '신고하시는 이유를 알려주세요',
        initialValue: unsent.current,
        numberOfLines: 4,
        buttonFlex: 1,
        buttonTitle: '신고',
        buttonColor: Color.ZidudiVov,
        onComplete: (comment) => void sendReport(comment),
      });
    },
  };
}

export type MemberActions = ReturnType<typeof useMemberActions>;
