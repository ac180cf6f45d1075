/*
 * Asks for the weekdays that suit the student, with an extra note. The form keeps its values in
 * the shared signup data: each change is stored there and comes back as props. The button stays
 * pressable without a day, only in a lighter color, so that a press can say what is missing.
 */
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { Color } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { LessonScheduleForm } from '@/ui/components/forms/LessonScheduleForm';
import type { StepProps } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

/** By then the keyboard has taken its room. */
const SCROLL_DELAY = 200;

export function SelectLessonScheduleStepView({ goNext }: StepProps) {
  const [{ userRole, weekSchedules, extraSchedule }, change] = useSignupData();
  const { toast, showToast } = usePageToast();
  const scroll = useRef<ScrollViewInstance>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a scroll still waiting when the step unmounts. The timer is read at cleanup, so the
  // latest one is cleared; undefined does no harm.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Unset and empty days both end in the toast; the note alone isn't enough to go on.
  const next = () => (weekSchedules?.length ? goNext() : showToast('요일을 선택해주세요.'));
  return (
    <StepPage
      title="수업 가능한 일정을 알려주세요"
      subTitle="요일을 선택하면 선생님들과 상담 시간을 줄일 수 있어요."
      toast={toast}
      scrollRef={scroll}
      footer={
        <TextButton
          title="다음"
          buttonColor={weekSchedules?.length ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
          onPress={next}
        />
      }
    >
      <View style={{ height: 24 }} />
      <LessonScheduleForm
        weekSchedule={weekSchedules}
        extraSchedule={extraSchedule}
        isTutor={userRole === 'tutor'}
        onChanged={(days, note) => change({ weekSchedules: days, extraSchedule: note })}
        onFocusTextInput={() => {
          timer.current = setTimeout(() => scroll.current?.scrollToEnd(), SCROLL_DELAY);
        }}
      />
    </StepPage>
  );
}
