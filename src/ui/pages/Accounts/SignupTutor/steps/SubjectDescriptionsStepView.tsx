/*
 * Asks for a text about the lessons in each subject. The field runs on local state that starts
 * from the stored answer, and each change that is not empty is copied into the signup data. The
 * button follows the local text.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { StepProps } from '@/ui/components/steps/StepView';
import { OpenSubjectDescriptionGuidePage } from '@/ui/pages/WritingGuides';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';
import { LongAnswer } from './LongAnswer';

export function SubjectDescriptionsStepView({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [{ subjectDescriptions }, change] = useSignupData();
  // The stored answer is read only on mount; later changes to it do not reach the field.
  const [text, setText] = useState(subjectDescriptions ?? '');
  const write = (next: string) => {
    setText(next);
    // An emptied field is not stored: deleting 'ab' letter by letter leaves 'a' in the data, while
    // the button is disabled.
    if (next) change({ subjectDescriptions: next });
  };
  return (
    <StepPage
      title="선생님의 과목별 수업내용을 알려주세요"
      counter={{ step, stepSize }}
      footer={<TextButton title="다음" disabled={!text} onPress={goNext} />}
    >
      <View style={{ marginTop: 24 }}>
        <LongAnswer
          label="과목별 수업내용"
          placeholder={
            '과외를 할 때 중요하게 여기는 부분이나 가치관 등 수업 특성이 잘 드러나도록 적으시면 좋아요.\n\n작성가이드를 확인하고 나에게 맞는 템플릿을 사용하시면 더욱 쉽게 작성할 수 있어요.'
          }
          autoFocus
          value={text}
          onChangeText={write}
          recommendedLength={200}
          height={160}
          onGuidePress={() => OpenSubjectDescriptionGuidePage(navigation)}
        />
      </View>
    </StepPage>
  );
}
