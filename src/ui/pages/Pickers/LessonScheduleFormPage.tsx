/*
 * Edits a lesson schedule as a draft and hands it to the caller once it passes validation. The
 * form reports both parts of the schedule on each change, and the header action validates the
 * draft: a valid one closes the page and answers, while a refused one keeps it open and shows the
 * reason if there is one.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { LessonScheduleValue } from '@/records/schedule';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { LessonScheduleForm } from '@/ui/components/forms/LessonScheduleForm';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenScheduleGuidePage } from '@/ui/pages/WritingGuides';
import { Parser } from '@/utils/Parser';

import { ValidateLessonSchedule } from './lessonSchedule';

export default function LessonScheduleFormPage() {
  const {
    title = '수업 가능 일정',
    initialValue,
    onComplete,
  } = useCheckedParams<'LessonScheduleFormPage'>('title');
  const { isTutor } = useLoginUser({ required: false });
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();
  // Either part may be missing until the form first reports a change, which is why the readers of
  // this draft fill in an empty list or text.
  const [value, setValue] = useState<Partial<LessonScheduleValue>>(initialValue ?? {});

  useUnsavedQuestion([value.weekSchedule ?? [], value.extraSchedule]);

  const complete = () => {
    const { weekSchedule = [], extraSchedule = '' } = value;
    // The converted week serves validation only. The caller gets the week codes as the form gave
    // them.
    const week = Parser.convertWeekCodeToWeekSchedule(weekSchedule);
    const { isSuccess, systemMessage } = ValidateLessonSchedule(week);
    if (isSuccess) closeAndAnswer(() => onComplete?.({ weekSchedule, extraSchedule }));
    else if (systemMessage) showToast(systemMessage);
  };

  return (
    <PageView title={title} withKeyboard toast={toast}>
      <HeaderAction onPress={complete} />
      <ScrollView>
        <LessonScheduleForm
          {...value}
          align="start"
          isTutor={isTutor}
          onGuidePress={OpenScheduleGuidePage}
          onChanged={(weekSchedule, extraSchedule) => setValue({ weekSchedule, extraSchedule })}
        />
      </ScrollView>
    </PageView>
  );
}
