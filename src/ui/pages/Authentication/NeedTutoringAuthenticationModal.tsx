/*
 * A picture sheet whose button leads to the authentication page, opened at its documents tab. The
 * sheet is noted as shown when it mounts, so closing it by touch counts just as much as pressing
 * the button.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { ModalService } from '@/storage/ModalService';
import { AppAssets } from '@/theme/assets';
import { InvitationButtons, PictureSheet } from '@/ui/components/sheets/PictureSheet';
import { authenticationTab } from '@/utils/tabs';

import { goAuthenticationPage } from './index';

/** Invites a fully verified tutor to register the business documents, once on a device. */
export default function NeedTutoringAuthenticationModal() {
  const navigation = useAppNavigation();
  useEffect(() => {
    void ModalService.saveModalCheck('NeedTutoringAuthenticationModal');
  }, []);
  const register = () => {
    // The sheet is closed before the page is opened. In the other order, going back would act on
    // the new page.
    navigation.goBack();
    goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.documents });
  };
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.identity}
      title="과외 영업인증 서류 등록"
      description={'과외 영업인증 서류를 등록한 선생님들은\n과외가 성사될 확률이 더 높아요!'}
      closesBy="touch"
      buttons={<InvitationButtons title="영업인증 서류 등록" onPress={register} />}
    />
  );
}
