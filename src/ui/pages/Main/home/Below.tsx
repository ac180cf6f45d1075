import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser, MemberRole } from '@/records/user';
import { useNotice } from '@/state/hooks/useNotice';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import type { Destinations } from '@/ui/hooks/useDestinations';

import { Guides } from './Guides';
import { MembershipBand } from './MembershipBand';
import { OtherTiles } from './OtherTiles';
import { useDocumentPrompt } from './useDocumentPrompt';

interface Props {
  user: LoginUser;
  role: MemberRole;
  actions: Destinations;
}

/** What lies below the first screen, with the loads that it does not need. */
export function Below({ user, role, actions }: Props) {
  const navigation = useAppNavigation();
  useNotice(true);
  useDocumentPrompt(user);
  return (
    <>
      <OtherTiles role={role} actions={actions} />
      <MembershipBand
        role={role}
        onPress={(tabIndex) => navigation.navigate('MembershipBenefitPage', { tabIndex })}
      />
      <Guides role={role} onOpen={(uri) => OpenCommonWebviewPage(navigation, { uri })} />
    </>
  );
}
