/*
 * Renders a banner whose press opens the authentication page on the tab
 * `authenticationTab.checks`. It does not look at the user's state, so whoever renders it decides
 * when it is due.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { authenticationTab } from '@/utils/tabs';

/** Tells requesters that nobody can consult with them before they have proven who they are. */
export function VerificationBanner() {
  // Taken during render because a hook may not be called from the press handler, which then closes
  // over it.
  const navigation = useAppNavigation();
  return (
    <View style={styles.section}>
      <PictureRow
        picture={AppAssets.images.illustration.uncertificated}
        title="본인인증을 완료하고 선생님과 과외 상담을 시작해보세요."
        label="본인인증 바로가기"
        hasArrow
        style={styles.box}
        onPress={() =>
          goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.checks })
        }
      />
    </View>
  );
}

const styles = {
  section: Style({ p: 16, bgColor: Color.White }),
  box: Style({ g: 12, p: 16, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
};
