/*
 * Collects a photo and a nickname and hands both to complete as the result of the step. The photo
 * and the raw text are held by useWritten under their own keys, while the focus state is local.
 * The button is drawn once there is a photo and enabled once the text has no fault; finish then
 * normalises the text and passes it on.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useWritten } from '@/platform/navigation';
import type { PhotoFile } from '@/platform/photos';
import { nicknameFault, normalNickname } from '@/rules/nickname';
import { Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { NicknameField } from '@/ui/components/forms/NicknameField';
import { Box } from '@/ui/components/layout/Box';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import type { StepProps } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { StepPage } from '../../steps/StepPage';

export function ProfileInfoStepView({ step, stepSize, complete }: StepProps) {
  const [photo, setPhoto] = useWritten('photo', (): PhotoFile | undefined => undefined);
  const [text, setText] = useWritten('nickname', () => '');
  // The hint about more photos is taken away while the nickname field has focus.
  const [isTyping, setTyping] = useState(false);
  const scroll = useRef<ScrollViewInstance>(null);
  const { toast, showToast } = usePageToast();
  // Worked out from the raw text on each render, so it cannot fall out of step with the field.
  const fault = nicknameFault(text);

  const finish = () => {
    // The name handed on is the normalised one, not the typed one. If nothing is left of it, a
    // toast is shown and the step stays open.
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
      scrollRef={scroll}
      footer={photo && <TextButton title="다음" disabled={!text || !!fault} onPress={finish} />}
    >
      <View style={styles.photo}>
        <AddPhotoButton size={114} imageUrl={photo?.fileUrl} onPhotoSelected={setPhoto} />
      </View>
      <NicknameField
        value={text}
        onChange={setText}
        showToast={showToast}
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
        onFaultShown={() => scroll.current?.scrollToEnd()}
      />
      {!isTyping && (
        <Box style={styles.hint}>[내 선생님 소개서 관리]에서 더 많은 사진을 등록할 수 있어요.</Box>
      )}
    </StepPage>
  );
}

const styles = {
  photo: { ...Layout.itemCenter, marginVertical: 24 },
  hint: Style({ mt: 16 }),
};
