import { useState } from 'react';
import { View } from 'react-native';

import type { PhotoFile } from '@/platform/photos';
import { UserApiService } from '@/services/UserApiService';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Text, TextInput } from '@/ui/components/native';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import type { StepProps } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { StepPage } from '../../steps/StepPage';
import { LONGEST, nicknameFault, normalNickname } from './nickname';

export function ProfileInfoStepView({ step, stepSize, complete }: StepProps) {
  const [photo, setPhoto] = useState<PhotoFile>();
  const [text, setText] = useState('');
  const [isTyping, setTyping] = useState(false);
  const { toast, showToast } = usePageToast();
  const fault = nicknameFault(text);

  const type = (next: string) => {
    if (next.length > LONGEST) showToast('닉네임은 12자 이내로 입력해주세요.');
    else setText(next);
  };
  const takeRandom = async () => {
    const { isSuccess, nickname } = await UserApiService.GetRandomNickname();
    if (isSuccess && nickname) setText(nickname);
  };
  const finish = () => {
    const nickname = normalNickname(text);
    if (!nickname) return showToast('닉네임을 2자 이상 입력해주세요.');
    complete({ nickname, fileData: photo?.fileData });
  };

  return (
    <StepPage
      title="프로필 사진과 닉네임을 등록해주세요!"
      subTitle={'얼굴이 잘 나온 사진은 학생/학부모님께\n좋은 인상을 줄 수 있어요!'}
      counter={{ step, stepSize }}
      toast={toast}
      footer={photo && <TextButton title="다음" disabled={!text || !!fault} onPress={finish} />}
    >
      <View style={styles.photo}>
        <AddPhotoButton size={114} imageUrl={photo?.fileUrl} onPhotoSelected={setPhoto} />
      </View>
      <Row style={[styles.field, !!fault && { borderColor: Color.ZidudiVov }]}>
        <TextInput
          aria-label="닉네임"
          placeholder="닉네임 최대 12자"
          value={text}
          onChangeText={type}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          style={styles.input}
        />
        <Row onPress={() => void takeRandom()}>
          <Text style={styles.random}>랜덤생성</Text>
        </Row>
      </Row>
      {fault && <Text style={styles.fault}>{fault}</Text>}
      {!isTyping && (
        <Box style={styles.hint}>[내 선생님 소개서 관리]에서 더 많은 사진을 등록할 수 있어요.</Box>
      )}
    </StepPage>
  );
}

const styles = {
  photo: { ...Layout.itemCenter, marginVertical: 24 },
  field: Style({ h: 52, px: 16, g: 8, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  input: Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8 }),
  random: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  fault: Style({ t: 'c1-r', mt: 6, tColor: Color.ZidudiVov }),
  hint: Style({ mt: 16 }),
};
