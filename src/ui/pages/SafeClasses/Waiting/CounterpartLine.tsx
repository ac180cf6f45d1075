/*
 * Shows the other side of a request on one small member line. The name slot stays empty, because
 * the nickname goes first among the facts: a tutor reads the requester's grade and region after
 * it, a parent the tutor's studies.
 */
import type { EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import { Layout } from '@/theme';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Facts } from '@/ui/components/text/Facts';
import { getProfileInfoTextFromRequestTutor } from '@/utils/profileInfo';

import { requesterFacts } from './requesterFacts';

interface Props {
  entry: EscrowTransaction;
  counterpart?: Member;
  isTutor: boolean;
}

/** Who is to pay, or to be paid. */
export function CounterpartLine({ entry: { offer }, counterpart, isTutor }: Props) {
  const nickname = counterpart?.nickname ?? '';
  const info = getProfileInfoTextFromRequestTutor(true, offer?.request, offer?.tutor);
  // Empty parts are dropped before joining, so one missing text leaves no stray space. Just the
  // parent's view uses the result.
  const studies = [info.firstInfoText, info.secondInfoText].filter(Boolean).join(' ');
  return (
    <MemberLine
      user={counterpart}
      size={24}
      name={null}
      facts={
        <Facts isSmall numberOfLines={isTutor ? undefined : 1}>
          {isTutor ? requesterFacts(nickname, offer?.request) : [nickname, studies]}
        </Facts>
      }
      style={Layout.fit}
    />
  );
}
