/*
 * Puts a share button and a menu for reporting and blocking into the page header. The dialogs and
 * the blocking itself come from useMemberActions; this component supplies the academy as the
 * member, the call that sends the report, and what follows. Either id may be missing while a page
 * is still loading its job.
 */
import type { Academy } from '@/records/academy';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { members, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { ShareButton } from '@/ui/components/header/ShareButton';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { REPORTED, useMemberActions } from '@/ui/hooks/useMemberActions';
import type { Id } from '@/utils/ids';
import { Utility } from '@/utils/Utility';
import { getSHARING_WEB_URL_JOB_OFFER } from '@/utils/webAddresses';

interface Props {
  /** Without it there is nothing to share and to report. */
  jobOfferId?: Id;
  academy?: Academy;
  /** To block the academy is the first thing in the menu. */
  isBlockFirst?: boolean;
  onBlocked: () => void;
}

/** In the header: shares and reports the job, and blocks its academy. */
export function JobButtons({ jobOfferId, academy, isBlockFirst, onBlocked }: Props) {
  const userId = useLoginUser({ required: false }).user?.id;
  const academyId = academy?.academy_id;
  // Read from the member records and not from the academy passed in, so the menu shows the state
  // held there.
  const isBlock = useRecord(members, academyId)?.isBlock;
  const { askToBlock, report } = useMemberActions(
    academyId === undefined ? undefined : { id: academyId, isBlock },
    {
      isAcademy: true,
      // The same action also lifts a block; onBlocked runs only when the academy has become
      // blocked.
      onBlocked: (state) => state && onBlocked(),
      // The job id is present here, because the menu item below starts a report only with one.
      sendReport: (comment) =>
        AcademyOfferApiService.report({ tutorId: userId!, jobOfferId: jobOfferId!, comment }),
      onReported: () => Utility.Toast(REPORTED),
    },
  );
  const block = { name: isBlock ? '차단 해제' : '차단', onPress: askToBlock };
  // Without a job the item stays in the menu and a press does nothing.
  const reportJob = { name: '신고', onPress: () => jobOfferId !== undefined && report() };
  return (
    <HeaderRight dependency={[jobOfferId, academyId, isBlock, userId]}>
      <Row style={buttons}>
        <ShareButton
          address={jobOfferId === undefined ? undefined : getSHARING_WEB_URL_JOB_OFFER(jobOfferId)}
        />
        <ContextMenu menus={isBlockFirst ? [block, reportJob] : [reportJob, block]} />
      </Row>
    </HeaderRight>
  );
}

const buttons = Style({ g: 8 });
