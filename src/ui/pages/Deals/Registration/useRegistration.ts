import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import { useAppNavigation, useLastChoice, useScreenParams } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { dealKeyOf } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { registrationChanged } from '@/state/changes/offers';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { followWithdrawal } from '../shared/followWithdrawal';
import { TutorLessonMatchingFormState } from './formState';
import { loadRegistration } from './loadRegistration';
import {
  dropOutdatedAccount,
  isUnderTrial,
  openRegistration,
  overStored,
  type RegistrationForm,
  storedForm,
  writtenMatching,
} from './registration';

const DELAY_BEFORE_LEAVING = 1500;

/** Loads the registration that the page names, and stores each of its steps. */
export function useRegistration() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'AddLessonMatchingByTutorPage'>();
  const { offer, onComplete } = params;
  const userId = useAtomValue(LoginUserIDState);
  const [form, setForm] = useAtom(TutorLessonMatchingFormState);
  const [initialStep, setInitialStep] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const isOpen = useRef(false);
  // A reload of the browser may come after the payment.
  const [wasForTrial, noteTrial] = useLastChoice<number>('isForTrial', 0);
  useEffect(() => {
    if (form) noteTrial(Number(form.matching.lessonType === 'demo_class'));
  }, [form, noteTrial]);

  /** The usage fee has been paid: there is nothing left to register, and nothing more to pay. */
  const finish = (matching: LessonMatching) => {
    const known = matching.offer ?? offer;
    if (!known) return;
    registrationChanged(known.id, 'deposited', matching);
    onComplete?.(matching);
    navigation.replace('CompleteLessonMatchingByTutorPage', { offer: { ...known, matching } });
  };

  const open = async (signal: AbortSignal) => {
    if (userId === undefined || offer?.id === undefined) return;
    const answer = await loadRegistration({ ...params, offer }, signal);
    const { isSuccess, isUnanswered, matching, systemMessage } = answer;
    if (signal.aborted) return;
    if (systemMessage && !isUnanswered) setTimeout(navigation.goBack, DELAY_BEFORE_LEAVING);
    setFailed(!isSuccess);
    if (!isSuccess) {
      return void followWithdrawal(answer, offer.id, dealKeyOf(params));
    }
    const opened = openRegistration({ ...params, offer, isForTrial: !!wasForTrial }, matching);
    if ('completed' in opened) return finish(opened.completed);
    setInitialStep(opened.initialStep);
    setForm(opened.form);
  };
  useEffect(() => {
    const leave = new AbortController();
    isOpen.current = true;
    void open(leave.signal);
    return () => {
      isOpen.current = false;
      leave.abort();
      setForm(undefined);
    };
    // Another registration comes with other params.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [params, userId, attempt]);

  /** The last save may have arrived without an answer. */
  const isUnsure = useRef(false);

  /**
   * What became of it, and of the deal on another device: a registration that was opened must not be
   * opened again.
   */
  const findOut = async (written: RegistrationForm): Promise<RegistrationForm | undefined> => {
    const { isSuccess, matching: held } = await loadRegistration(written);
    if (!isSuccess) return undefined;
    if (!held || (isUnderTrial(written) && !held.demoClassKey)) return written;
    if (held.completedAt) return void finish(held);
    return overStored(written, held);
  };

  const { mutate } = useSyncMutation<{
    form: RegistrationForm;
    onStored: (form: RegistrationForm) => void;
  }>(['SaveMatching', offer?.id], async ({ form: written, onStored }) => {
    const known = isUnsure.current || written.stored ? await findOut(written) : written;
    if (!known) return;
    if (userId === undefined) return;
    const sent = dropOutdatedAccount(known);
    const reply = await LessonOfferApiService.AddMatching({
      userId,
      offerId: sent.offer.id,
      history: writtenMatching(sent),
    });
    const { isSuccess, matching } = reply;
    isUnsure.current = !!reply.isUnanswered || (isSuccess && !matching);
    if (!isSuccess || !matching) return sayRefusal(reply);
    if (matching.completedAt) return finish(matching);
    registrationChanged(sent.offer.id, 'savedByTutor', matching);
    onComplete?.(matching);
    // Whoever left meanwhile may have another deal before them.
    if (!isOpen.current) return;
    const stored = storedForm(sent, matching);
    setForm(stored);
    onStored(stored);
  });

  /** Gives the form as the server has taken it, and nothing where there is no next step. */
  const save = async (written: RegistrationForm) => {
    let stored: RegistrationForm | undefined;
    await mutate({ form: written, onStored: (taken) => (stored = taken) });
    return stored;
  };

  const reload = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  return { form, initialStep, missing: form ? undefined : { hasFailed, reload }, save, finish };
}
