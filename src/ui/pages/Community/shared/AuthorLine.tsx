import type { ReactNode } from 'react';

import type { CommunityType, CommunityUser } from '@/records/community';
import { Color, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Facts } from '@/ui/components/text/Facts';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { timeAgo } from '@/utils/timeAgo';

import { boardOf } from './boards';
import { brandedOn, brandingOf } from './branding';
import { GradeIcon } from './GradeIcon';

interface Props {
  user: CommunityUser;
  board?: CommunityType;
  /** What stands below the name with the time, unless the author is hidden. */
  facts: string[];
  createdAt?: string;
  /** Of an answer: the post is their own, too. */
  isWriter?: boolean;
  size: number;
  onPress: () => void;
  /** At the end of the line. */
  children?: ReactNode;
}

function Grade({ user, board }: Pick<Props, 'user' | 'board'>) {
  if (user.userRole === 'parent' && !boardOf(board).ranksParents.inPosts) return null;
  const badge = brandingOf(user, board, 'badge');
  return badge ? (
    <SizedImage source={badge} size={20} />
  ) : (
    <GradeIcon grade={user.communityGrade} size={20} />
  );
}

/** Long facts end early, and leave room for the time. */
const FactsAndTime = ({ facts, createdAt }: Pick<Props, 'facts' | 'createdAt'>) => (
  <Row style={styles.line}>
    {facts.some(Boolean) && (
      <>
        <Facts isSmall numberOfLines={1} style={styles.facts}>
          {facts}
        </Facts>
        <Divider height={10} />
      </>
    )}
    <Facts isSmall>{[useUpToDate(() => timeAgo(createdAt))]}</Facts>
  </Row>
);

/** Who has written something in the community. */
export function AuthorLine({
  user,
  board,
  facts,
  createdAt,
  isWriter,
  size,
  onPress,
  children,
}: Props) {
  const isHidden = user.isBlock || user.deletedAt;
  const isStaff = user.userRole === 'admin';
  const role = isStaff ? '관리자' : isWriter ? '작성자' : undefined;
  // Above a post the staff goes without.
  const hasGrade = isStaff ? isWriter === false : !isWriter;
  const mark = (
    <>
      {role && <Label title={role} color={Color.Grayscale_2} />}
      {hasGrade && <Grade user={user} board={board} />}
    </>
  );
  return (
    <MemberLine
      user={brandedOn(board, user)}
      mark={isHidden ? undefined : mark}
      facts={isHidden ? undefined : <FactsAndTime facts={facts} createdAt={createdAt} />}
      size={size}
      onPress={onPress}
    >
      {children}
    </MemberLine>
  );
}

const styles = { line: Style({ g: 6 }), facts: { flexShrink: 1 } };
