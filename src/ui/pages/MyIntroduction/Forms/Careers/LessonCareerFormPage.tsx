/*
 * Draws the form for one career of the type lesson or extra and stores it through useSendCareer.
 * The texts and choices live in `form` and the months in usePeriod; each drawing joins the two
 * with the type from the params into `career`, which is what gets checked and sent. Completing
 * runs checkCareer first and saves only when it has no message.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams, useWritten } from '@/platform/navigation';
import type { LessonCareer } from '@/records/tutor';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { loadShownAnew } from '@/state/queries/useTruth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { LineInput } from '@/ui/components/forms/LineInput';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { Field } from '../shared/Field';
import { FormPage } from '../shared/FormPage';
import { checkCareer } from './careerForm';
import { CareerTexts } from './CareerTexts';
import { MonthField } from './MonthField';
import { StudentFields } from './StudentFields';
import { usePeriod } from './usePeriod';
import { useSendCareer } from './useSendCareer';

const titles = new Map([
  ['lesson', '과외 경력'],
  ['extra', '기타 경력'],
]);

/** A career that the tutor enters: lessons found elsewhere, or other teaching. */
export default function LessonCareerFormPage() {
  const {
    type,
    id,
    initialValue,
    onComplete = loadShownAnew,
  } = useCheckedParams<'LessonCareerFormPage'>('type', 'id');
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const [form, setForm] = useWritten('career', (): LessonCareer => initialValue ?? {});
  const [isSaved, setSaved] = useState(false);
  const { start, end, period } = usePeriod(initialValue ?? {});
  // The period is spread after the form, so the months picked now win over those that came with
  // initialValue, and the type from the params wins over both.
  const career: LessonCareer = { ...form, ...period, careerType: type };

  // Merges into the current state rather than the drawn one, so two changes in a row both survive.
  const change = (fields: LessonCareer) => setForm((current) => ({ ...current, ...fields }));
  const send = useSendCareer(id, initialValue);
  // Gives false when there is no user id or nothing was stored, and true once the career is in.
  const save = useSaveOnce('LessonCareerFormPage.Complete', async () => {
    if (!user?.id) return false;
    const saved = await send({ userId: user.id, career });
    if (!saved) return false;
    onComplete(saved);
    setSaved(true);
    showToast(initialValue ? '경력이 수정되었습니다' : '경력이 등록되었습니다');
    // The page stays for TIME_TO_READ so that the toast can be seen before it closes; onComplete
    // has already been called by then.
    setTimeout(navigation.goBack, TIME_TO_READ);
    return true;
  });
  const complete = () => {
    const { systemMessage } = checkCareer(career);
    if (systemMessage) showToast(systemMessage);
    else void save();
  };

  return (
    <FormPage
      title={titles.get(type ?? '')}
      toast={toast}
      values={[form, period]}
      isSaved={isSaved}
      onComplete={complete}
    >
      <MonthField title="시작일" {...start} />
      <MonthField title="종료일" {...end} />
      {type === 'lesson' && <StudentFields career={career} onChange={change} />}
      {type === 'extra' && (
        <Field title="경력 이름" isRequired>
          <LineInput
            label="경력 이름"
            placeholder="예시) 학원강사, 교육봉사"
            value={form.title}
            onChangeText={(title) => change({ title })}
          />
        </Field>
      )}
      <CareerTexts career={form} onChange={change} isRequired hidesFullTile />
    </FormPage>
  );
}
