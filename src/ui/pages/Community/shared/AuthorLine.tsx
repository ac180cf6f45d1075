import type { ReactNode } from 'react';

import type { CommunityType, CommunityUser } from '@/records/community';
import { Color } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Facts } from '@/ui/components/text/Facts';

import { brandedOn, brandingOf } from './branding';
import { GradeIcon } from './GradeIcon';

interface Props {
  user: CommunityUser;
  board?: CommunityType;
  /** What stands below the name, unless the author is hidden. */
  facts: (string | undefined)[];
  /** Answers below a post of their own. */
  isWriter?: boolean;
  size: number;
  onPress: () => void;
  /** At the end of the line. */
  children?: ReactNode;
}

function Grade({ user, board }: Pick<Props, 'user' | 'board'>) {
  // Parents and tutors advise each other there without ranks.
  if (user.userRole === 'parent' && board === 'tutor_parent') return null;
  const badge = brandingOf(user, board, 'badge');
  return badge ? (
    <SizedImage source={badge} size={20} />
  ) : (
    <GradeIcon grade={user.communityGrade} size={20} />
  );
}

/** Who has written something in the community. */
export function AuthorLine({ user, board, facts, isWriter, size, onPress, children }: Props) {
  const isHidden = user.isBlock || user.deletedAt;
  const role = user.userRole === 'admin' ? '관리자' : isWriter ? '작성자' : undefined;
  const mark = role ? (
    <Label title={role} color={Color.Grayscale_2} />
  ) : (
    <Grade user={user} board={board} />
  );
  return (
    <MemberLine
      user={brandedOn(board, user)}
      mark={isHidden ? undefined : mark}
      facts={
        isHidden ? undefined : (
          <Facts isSmall numberOfLines={1}>
            {facts}
          </Facts>
        )
      }
      size={size}
      onPress={onPress}
    >
      {children}
    </MemberLine>
  );
}
