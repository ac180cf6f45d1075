import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { CTAState } from '@/state/atoms';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { loadUser } from '@/state/session/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import {
  OpenAuthChildCompleteDialog,
  OpenAuthSelfCompleteDialog,
} from '@/ui/components/dialogs/openers';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import {
  ConfirmChildAuthBottomSheet,
  OpenNeedSmsAuthBottomSheet,
} from '@/ui/components/sheets/childAuthOpeners';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';

const failure = [
  '가입하신 휴대폰 번호와 동일한 번호로는',
  '인증이 불가능해요.',
  '자녀의 명의로 가입된 휴대폰 번호로',
  '인증을 진행해주세요.',
].join('\n');

/** What the member has proven, and the ways to prove more. */
export function useChecks() {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const { tutorAuthenticationListState: items = [], refetchAuth } = useTutorAuth(user);

  const reload = () => {
    void loadUser();
    void refetchAuth();
  };

  const checkSelf = useIdentityCheck({
    setCTAs: (change) => store.set(CTAState, change),
    onNextAction() {
      reload();
      OpenAuthSelfCompleteDialog(navigation, isTutor);
    },
  });

  const { mutate: confirmChild } = useSyncMutation('ConfirmAuthChild', async (item: object) => {
    const { isSuccess } = await UserApiService.ConfirmAuthChild({ ...item, agree: true });
    if (!isSuccess) return;
    reload();
    OpenAuthChildCompleteDialog(navigation);
  });

  const startChildCheck = () =>
    navigation.navigate('NiceAuthenticationPage', {
      authChild: true,
      onComplete({ isSuccess, failType, authChildItem }) {
        if (isSuccess && authChildItem) {
          ConfirmChildAuthBottomSheet(navigation, () => void confirmChild(authChildItem));
        }
        if (failType !== 'matching_phone_child') return;
        ShowAlertDialog(navigation, {
          body: (
            <View style={styles.body}>
              <SizedImage source={AppAssets.images.illustration.uncertificated} size={100} />
              <Text style={styles.title}>자녀 신원인증에 실패했어요!</Text>
              <Text style={styles.text}>{failure}</Text>
            </View>
          ),
          buttonTitle: '재시도',
          buttonColor: Color.ZuzodiRizuz,
          onButtonPress: startChildCheck,
        });
      },
    });

  return {
    itemOf: (wanted: (typeof items)[number]['type']) => items.find(({ type }) => type === wanted),
    reload,
    checkSelf,
    checkChild: () => OpenNeedSmsAuthBottomSheet(navigation, startChildCheck),
  };
}

const styles = {
  body: Style({ item: 'center', pt: 24, g: 12 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
