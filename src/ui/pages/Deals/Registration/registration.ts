import type { LessonMatching, LessonType } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import type { NamedSubject } from '@/records/request';
import { parseDate } from '@/utils/date';
import { sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import type { InicisPaymentResult } from '../Payment/paymentForm';
import { getMatchingStep } from '../shared/dealState';

/** A tutor's registration of a deal, as far as it has been written. */
export interface RegistrationForm {
  offer: LessonOffer;
  matching: LessonMatching;
  /** The subjects that can be ticked. */
  subjects: NamedSubject[];
  /** A trial goes on as regular lessons. */
  isChangeToNormal: boolean;
  /** What the server holds: its account is for this fee. */
  stored?: LessonMatching;
}

const noAccount = {
  vbankName: undefined,
  vbankAccountNumber: undefined,
  vbankAccountHolder: undefined,
  vbankExpireTime: undefined,
};

/** Short lessons and trials cost less, once the tutor has agreed to the terms. */
export const agreedType = (lessonType: LessonType) => ({
  lessonType,
  shortAgree: lessonType === 'short_term' || undefined,
  demoAgree: lessonType === 'demo_class' || undefined,
});

/** A trial as the lessons after it begin: what was told and paid for the trial is not theirs. */
export const continueTrial = (trial: LessonMatching): LessonMatching => ({
  ...trial,
  ...noAccount,
  firstLessonDate: undefined,
  lessonType: 'normal',
  images: undefined,
  lessonFee: undefined,
  needPayFee: undefined,
  completedAt: undefined,
  demoAgree: false,
  shortAgree: false,
});

const withoutOffer = ({ offer, request, ...matching }: LessonMatching): LessonMatching => matching;

export function subjectsToChoose(
  { subjects = [] }: Pick<LessonOffer, 'subjects'>,
  matching: LessonMatching,
): NamedSubject[] {
  const more = [...(matching.subjects ?? []), ...(matching.demoMatching?.subjects ?? [])];
  return more.reduce(
    (chips, subject) =>
      chips.some(({ id }) => sameId(id, subject.id)) ? chips : [...chips, subject],
    subjects,
  );
}

interface Opened {
  offer: LessonOffer;
  /** As the page that opens the registration knows it. */
  matching?: LessonMatching;
  isChangeToNormal?: boolean;
  initialStep?: number;
  /** What is registered here is the trial itself: once it is paid, nothing is left to tell. */
  isForTrial?: boolean;
}

/** What a registration opens with: the form at one of its steps, or the deal that is complete. */
export function openRegistration(
  { offer: named, matching: known, isChangeToNormal = false, initialStep, isForTrial }: Opened,
  loaded: LessonMatching | undefined,
): { form: RegistrationForm; initialStep: number } | { completed: LessonMatching } {
  // After a reload the page knows no more of its offer than the id.
  const offer = { ...loaded?.offer, ...named };
  // The lessons after a trial begin with what the page before has made of the trial.
  const beginsWithTrial = isChangeToNormal && !loaded?.demoClassKey && known?.key !== undefined;
  const found = (beginsWithTrial ? known : (loaded ?? known)) ?? {};
  const isTrialDone = !!found.completedAt && found.lessonType === 'demo_class';
  if (found.completedAt && (!isTrialDone || isForTrial)) return { completed: found };

  const record = isTrialDone ? continueTrial(found) : found;
  const matching = withoutOffer({ ...record, ...agreedType(record.lessonType ?? 'normal') });
  return {
    form: {
      offer,
      matching,
      subjects: subjectsToChoose(offer, matching),
      isChangeToNormal: isChangeToNormal || isTrialDone || !!matching.demoClassKey,
      stored: beginsWithTrial || isTrialDone ? undefined : loaded,
    },
    initialStep: isTrialDone ? 0 : (initialStep ?? getMatchingStep(found)),
  };
}

/** The first save of the lessons after a trial goes out under the key of the trial. */
export const isUnderTrial = ({ isChangeToNormal, matching }: RegistrationForm) =>
  isChangeToNormal && !matching.demoClassKey;

const feeOf = ({ lessonFee, rewardLessonFee }: LessonMatching) => lessonFee || rewardLessonFee || 0;

/** An account takes the one amount for which it was issued. */
export function dropOutdatedAccount(form: RegistrationForm): RegistrationForm {
  const { matching, stored } = form;
  if (!stored?.vbankAccountNumber) return form;
  const isNew = matching.vbankAccountNumber !== stored.vbankAccountNumber;
  const isSamePrice =
    matching.lessonType === stored.lessonType && feeOf(matching) === feeOf(stored);
  return isNew || isSamePrice ? form : { ...form, matching: { ...matching, ...noAccount } };
}

/**
 * What was told here since the last save, over what the server has by now. An account that was issued
 * since goes with the fee for which it is.
 */
export function overStored(form: RegistrationForm, now: LessonMatching): RegistrationForm {
  const { matching, stored } = form;
  const { key, demoClassKey, demoMatching } = now;
  const isIssued = matching.vbankAccountNumber !== stored?.vbankAccountNumber;
  const told =
    stored && !isIssued
      ? { ...withoutOffer(now), ...withOwnChanges(matching, stored, now) }
      : matching;
  return {
    ...form,
    matching: { ...told, key, demoClassKey, demoMatching },
    stored: stored && now,
  };
}

/** What is sent: the whole record. Null takes back what the server may hold. */
export function writtenMatching(form: RegistrationForm) {
  const { matching, isChangeToNormal } = form;
  const { subjects, subjectIds, lessonFee, images, ...trial } = matching;
  if (isUnderTrial(form)) return { ...trial, isChangeToNormal };
  const account = Object.keys(noAccount) as (keyof typeof noAccount)[];
  return {
    ...matching,
    ...Object.fromEntries(account.map((fact) => [fact, matching[fact] ?? null])),
    subjectIds: subjects?.map(({ id }) => id),
    isChangeToNormal,
  };
}

/** The form once the server has answered a save. */
export function storedForm(form: RegistrationForm, saved: LessonMatching): RegistrationForm {
  const { firstLessonDate, lessonType, shortAgree, demoAgree } = form.matching;
  const told = isUnderTrial(form)
    ? { firstLessonDate, lessonType, shortAgree, demoAgree }
    : form.matching;
  const matching = withoutOffer({ ...told, ...saved });
  return {
    ...form,
    matching,
    subjects: subjectsToChoose({ subjects: form.subjects }, matching),
    stored: matching,
  };
}

/** The account as the server has it by now, unless a newer one has yet to be saved. */
export function withStoredAccount(form: RegistrationForm, now: LessonMatching): RegistrationForm {
  const { matching, stored } = form;
  if (matching.vbankAccountNumber !== stored?.vbankAccountNumber) return form;
  const { vbankName, vbankAccountNumber, vbankAccountHolder, vbankExpireTime } = now;
  const account = { vbankName, vbankAccountNumber, vbankAccountHolder, vbankExpireTime };
  return { ...form, matching: { ...matching, ...account }, stored: { ...stored, ...account } };
}

const DEADLINE = /^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)$/;

/** The gateway writes its deadlines in Korean time. */
export function accountOf(result: InicisPaymentResult) {
  const deadline = `${result.vactDate ?? ''}${result.vactTime ?? ''}`;
  const time = parseDate(
    DEADLINE.test(deadline) ? deadline.replace(DEADLINE, '$1-$2-$3T$4:$5:$6+09:00') : undefined,
  );
  return {
    vbankName: result.vactBankName,
    vbankAccountNumber: result.vactNum,
    vbankAccountHolder: result.vactInputName,
    vbankExpireTime: time?.toISOString(),
  };
}
