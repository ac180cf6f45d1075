import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import { ModalService } from '@/storage';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SheetCard, SheetFrame } from '@/ui/components/sheets/SheetFrame';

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
    <SheetFrame>
      <Pressable aria-label="닫기" role="button" style={Layout.fit} onPress={navigation.goBack} />
      <SheetCard>
        {/* A press anywhere but on the buttons means "later". */}
        <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={navigation.goBack}>
          <SizedImage source={AppAssets.images.illustration._100.identity} size={100} />
          <Text role="heading" style={styles.title}>
            과외 영업인증 서류 등록
          </Text>
          <Text style={styles.text}>
            {'과외 영업인증 서류를 등록한 선생님들은\n과외가 성사될 확률이 더 높아요!'}
          </Text>
          <Row style={styles.buttons}>
            <TextButton
              title="다음에"
              buttonColor={Color.Grayscale_2}
              textColor={Color.Grayscale_7}
              style={styles.later}
              onPress={() => navigation.goBack()}
            />
            <View style={Layout.fit}>
              <TextButton title="영업인증 서류 등록" onPress={register} />
            </View>
          </Row>
        </Pressable>
      </SheetCard>
    </SheetFrame>
  );
}

const styles = {
  card: Style({ item: 'center', px: 19, py: 16 }),
  title: Style({ t: 'h2-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  buttons: Style({ g: 8, mt: 24, w: '100%' }),
  later: { width: 100 },
} as const;
