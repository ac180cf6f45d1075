import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { ModalService } from '@/storage/ModalService';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { narrow, PictureSheet } from '@/ui/components/sheets/PictureSheet';

import { goAuthenticationPage } from './index';

/** Invites a fully verified tutor to register the business documents, once on a device. */
export default function NeedTutoringAuthenticationModal() {
  const navigation = useAppNavigation();
  useEffect(() => {
    void ModalService.saveModalCheck('NeedTutoringAuthenticationModal');
  }, []);
  const register = () => {
    navigation.goBack();
    goAuthenticationPage(navigation, { initialTabIndex: 1 });
  };
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.identity}
      title="과외 영업인증 서류 등록"
      description={'과외 영업인증 서류를 등록한 선생님들은\n과외가 성사될 확률이 더 높아요!'}
      closesBy="touch"
      buttons={
        <>
          <TextButton {...quiet} title="다음에" style={narrow} onPress={navigation.goBack} />
          <TextButton title="영업인증 서류 등록" style={Layout.fit} onPress={register} />
        </>
      }
    />
  );
}
