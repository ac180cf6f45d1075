import { useIsFocused } from '@react-navigation/native';

import type { CallToAction } from '@/records/cta';
import type { LoginUser, MemberRole } from '@/records/user';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';

import { RollingBanner } from './banner/RollingBanner';
import { TuteeParentCTA, TutorCTA } from './cta/CallsToAction';
import { SettlementBox } from './SettlementBox';

interface Props {
  user: LoginUser;
  role: MemberRole;
}

/** Of the home only this draws anew when another screen opens over it. */
function Banners({ user, role }: Props) {
  const { mainBannerList, handleAction } = useAdBanner(user.id, role);
  const isFocused = useIsFocused();
  if (!mainBannerList.length) return null;
  return (
    <RollingBanner
      banners={mainBannerList}
      handleAction={handleAction}
      isBannerFocused={isFocused}
    />
  );
}

interface AboveProps extends Props {
  ctas: CallToAction[];
  onRemoveCTA: (name: string) => void;
  onOpenLessons: () => void;
}

/** What the servers have for this member today. */
export function Above({ user, role, ctas, onRemoveCTA, onOpenLessons }: AboveProps) {
  const isTutor = role === 'tutor';
  const CallsToAction = isTutor ? TutorCTA : TuteeParentCTA;
  return (
    <>
      <CallsToAction ctas={ctas} onRemove={onRemoveCTA} />
      <Banners user={user} role={role} />
      {isTutor && <SettlementBox userId={user.id} onPress={onOpenLessons} />}
    </>
  );
}
