/*
 * Collects the story of an admission, from the kind of admission and the school to the scores and
 * the text. It all lives in `story`, which startStory makes from initialValue and into which the
 * inputs merge their own fields. Completing checks the story first; only one without a message
 * closes the page and is handed to onComplete.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { TutorPassNote } from '@/records/tutor';
import { AdmissionPicker } from '@/ui/components/forms/AdmissionPicker';
import { LineInput } from '@/ui/components/forms/LineInput';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { Field } from '../shared/Field';
import { FormPage } from '../shared/FormPage';
import { ToggleSwitchBox } from '../shared/ToggleSwitchBox';
import { checkStory, startStory } from './passNote';

/** How the tutor came to the university. */
export default function LessonTutorPassHandwritingFormPage() {
  const { initialValue, onComplete } = useCheckedParams<'LessonTutorPassHandwritingFormPage'>();
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();
  // Given as a function so that startStory runs when the page first opens and not at each drawing.
  const [story, setStory] = useState(() => startStory(initialValue));

  // Merges into the latest story, so an input needs to name just its own field.
  const change = (fields: TutorPassNote) => setStory((current) => ({ ...current, ...fields }));
  const complete = () => {
    // A message keeps the page open with what was written, and onComplete is not called.
    const { systemMessage } = checkStory(story);
    if (systemMessage) showToast(systemMessage);
    else closeAndAnswer(() => onComplete?.(story));
  };
  // AdmissionPicker gets the whole story as props and reports through the same `change`. The
  // switch at the end shows the opposite of what is stored: it is active while openPassSugi is
  // false or missing, and turning it on stores false.
  return (
    <FormPage title="대학 합격수기" toast={toast} values={[story]} onComplete={complete}>
      <Field title="합격 전형" isRequired>
        <AdmissionPicker {...story} onChange={change} />
      </Field>
      <Field title="고등학교 종류" isRequired>
        <LineInput
          label="고등학교 종류"
          placeholder="예시) 평준화일반고, 특목고, 자사고"
          value={story.highschoolType}
          onChangeText={(highschoolType) => change({ highschoolType })}
        />
      </Field>
      <Field title="성적" isRequired>
        <LineInput
          label="성적"
          placeholder="예시) 내신 2.3, 12232"
          value={story.score}
          onChangeText={(score) => change({ score })}
        />
      </Field>
      <Field title="스펙">
        <LineInput
          label="스펙"
          placeholder="예시) 생기부 26장, 봉사50시간"
          value={story.spec}
          onChangeText={(spec) => change({ spec })}
        />
      </Field>
      <Field title="합격 수기" isRequired>
        <ParagraphInput
          label="합격 수기"
          placeholder={
            '전형 선택, 준비과정, 결과 등에 대해서 작성해보세요.\n학생들은 본인이 선택할 전형과 유사한 선생님을 \n선호해요!'
          }
          value={story.ment}
          onChangeText={(ment) => change({ ment })}
        />
      </Field>
      <ToggleSwitchBox
        isActive={!story.openPassSugi}
        onChange={(isPrivate) => change({ openPassSugi: !isPrivate })}
      />
    </FormPage>
  );
}
