import { useSetAtom } from 'jotai';
import { View } from 'react-native';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { CTAState } from '@/state/atoms/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Color, Layout, Space, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenAuthSelfCompleteDialog } from '@/ui/components/dialogs/openers';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';

/** Stops a student or parent who has not proven who they are, and shows the way. */
export default function NeedCertiCompleteModal() {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  const { fromChat, onNext, onCancel, onConfirm } = useCheckedParams<'NeedCertiCompleteModal'>();
  const checkIdentity = useIdentityCheck({
    setCTAs: useSetAtom(CTAState, { store }),
    onNextAction: () => (onNext ? onNext() : OpenAuthSelfCompleteDialog(navigation, isTutor)),
  });

  const cancel = () => {
    if (!navigation.isFocused()) return;
    onCancel?.();
    navigation.goBack();
  };
  const confirm = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // A chat checks by itself.
    if (fromChat) onConfirm?.();
    else checkIdentity();
  };
  return (
    <BottomSheet backButtonEnabled={false} contentContainerStyle={styles.sheet}>
      <View style={Layout.itemCenter}>
        <SizedImage source={AppAssets.images.illustration._100.identity} size={100} />
      </View>
      <Text style={styles.text}>
        {fromChat
          ? '본인인증을 완료하고\n선생님과 대화를 시작해보세요!'
          : '본인인증을 완료하고\n선생님에게 과외 상담을 요청해보세요!'}
      </Text>
      <Row style={styles.buttons}>
        <TextButton
          title={fromChat ? '다음에' : '상담취소'}
          buttonColor={Color.Grayscale_2}
          textColor={Color.Grayscale_6}
          style={styles.cancel}
          onPress={cancel}
        />
        <TextButton title="본인인증하기" style={Layout.fit} onPress={confirm} />
      </Row>
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ px: Space.xl, pt: Space.xxl }),
  text: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  buttons: Style({ g: 8, mt: 30, mb: 16 }),
  cancel: Style({ w: 100 }),
};
