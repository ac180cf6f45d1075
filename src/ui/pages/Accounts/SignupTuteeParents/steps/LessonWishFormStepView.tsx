/*
 * Last step of the wizard: a free text about the wished-for tutor, whose button completes the
 * signup. The text lives in local state for the field and is copied into the shared signup data,
 * which the button hands to complete.
 */
import { useState } from 'react';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text, TextInput } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

const placeholder =
  '학생 본인의 등급이나 성적, 또는 해결하고 싶은 문제점 등을 자세히 작성할수록 좋은 선생님에게 연락올 확률이 높아져요.\n\n예시) 기초부터 탄탄히 알려주실 선생님이 필요해요\n숙제를 많이 내주시는 스타일이 좋아요 등';

export function LessonWishFormStepView({ complete }: StepProps) {
  const [data, change] = useSignupData();
  const [text, setText] = useState(data.wish ?? '');
  const write = (wish: string) => {
    setText(wish);
    // An empty text isn't stored: deleting "ab" letter by letter leaves "a" in the shared data.
    // The button is disabled while the field is empty, so that remainder can't be submitted from
    // here.
    if (wish) change({ wish });
  };
  return (
    <StepPage
      title="선생님께 바라는 점을 알려주세요"
      subTitle="마지막 단계에요!"
      footer={
        <TextButton
          title="다음"
          disabled={!text}
          needThrottle
          throttleTime={30_000}
          onPress={() => complete(data)}
        />
      }
    >
      <TextInput
        multiline
        autoFocus
        aria-label="선생님께 바라는 점"
        placeholder={placeholder}
        value={text}
        onChangeText={write}
        style={styles.field}
      />
      <Text style={styles.count}>현재 {text.length}자 / 권장 10자 이상</Text>
    </StepPage>
  );
}

const styles = {
  field: Style({ t: 'b1-r', ty: 'top', h: 160, mt: 24, px: 16, py: 12, r: 8, b: 1 }),
  count: Style({ t: 'c1-r', tx: 'right', mt: 8, tColor: Color.Grayscale_5 }),
};
