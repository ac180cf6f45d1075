/*
 * Lets a student or parent enter the first lesson date, the fee and an account for an offer, and
 * sends them as one record. The form is built in layers: what the opener passed, then what useDeal
 * loads, and on top what was typed. Saving runs through writtenDecision and AddMatching. On
 * success the page closes first and then hands the stored deal and its new state to the opener.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { dealKeyOf } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { dealDecisionSaved } from '@/state/changes/offers';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { FeeInput } from '@/ui/components/forms/FeeInput';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

import { LessonDatePicker } from '../shared/LessonDatePicker';
import { useDeal } from '../shared/useDeal';
import { AccountFields } from './AccountFields';
import { ConversionNote } from './ConversionNote';
import {
  checkDecision,
  type DecisionForm,
  headingOf,
  prefill,
  writtenDecision,
} from './decisionForm';

/** What a student or parent tells of the lessons that were agreed with a tutor. */
export default function AddLessonMatchingByTuteeParentPage() {
  const navigation = useAppNavigation();
  const { offer, onComplete, ...params } = useScreenParams<'AddLessonMatchingByTuteeParentPage'>();
  const userId = useAtomValue(LoginUserIDState);
  // What the opener knew of the deal. It helps to choose the record to load, gives the bank name
  // shown until then, and decides the heading. An empty object stands for nothing known.
  const known = params.matching ?? offer?.matching ?? {};
  const isConversion = params.isChangeToNormal === true;
  const { toast, showToast } = usePageToast();
  const { deal, isLoaded } = useDeal({
    matchingKey: dealKeyOf({ offer, matching: known }, isConversion && 'afterTrial'),
    offerId: offer?.id,
    leavesOnMessage: true,
  });

  // Holds only the fields that the user has touched, so a late answer can still fill the others
  // without overwriting any input.
  const [typed, setTyped] = useState<Partial<DecisionForm>>({});
  const loaded = deal ?? offer?.matching ?? {};
  // Until a deal is there, holder and account number stay undefined instead of empty.
  // writtenDecision passes that on and JSON drops it, so saving early does not send blanks for an
  // account that nobody has seen.
  const told: DecisionForm =
    isLoaded || deal
      ? prefill(loaded, isConversion, offer?.matching)
      : { date: {}, fee: '', bankName: known.rewardBankName };
  const form = { ...told, ...typed };
  const change = (changes: Partial<DecisionForm>) => setTyped((held) => ({ ...held, ...changes }));
  // Gets the typed fields alone, so values that merely load are not taken for edits.
  useUnsavedQuestion([typed]);

  const save = useSaveOnce('SaveMatching', async () => {
    if (!userId || !offer?.id) return false;
    // Loaded fields win over known ones, but only within the same deal. If both have key 1 and the
    // fees are 400000 loaded and 300000 known, 400000 is used. With different keys the known
    // record goes out alone, so two deals never mix.
    const record = sameId(loaded.key, known.key) ? { ...known, ...loaded } : known;
    const answer = await LessonOfferApiService.AddMatching({
      userId,
      offerId: offer.id,
      history: writtenDecision(record, form, isConversion),
    });
    const { isSuccess, matching } = answer;
    // A success without a matching is handled as a refusal too, because the opener has to be given
    // the stored deal.
    if (!isSuccess || !matching) return sayRefusal(answer, showToast);
    navigation.goBack();
    onComplete?.(matching, dealDecisionSaved(offer.id, matching));
    return true;
  });

  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!offer) return <NoRecord />;

  const check = checkDecision(form);
  const heading = headingOf(known, isConversion);
  return (
    <PageView withKeyboard toast={toast} toastPosition={{ b: 60 }} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {heading.title}
        </Text>
        {heading.text && <Text style={styles.text}>{heading.text}</Text>}
        <Text style={styles.label}>첫 수업일</Text>
        <LessonDatePicker
          // Its lists take a first choice only when they appear.
          key={Object.values(told.date).join()}
          date={form.date}
          onChange={(date) => change({ date })}
        />
        <Text style={styles.label}>
          {isConversion ? '1개월 기준 수업료' : '1개월 기준의 첫 달 수업료'}
        </Text>
        <FeeInput label="수업료" value={form.fee} onChangeText={(fee) => change({ fee })} />
        {isConversion && <ConversionNote />}
        <AccountFields form={form} isConversion={isConversion} onChange={change} />
        <TextButton
          title="입력 완료"
          disabled={!check.isSuccess}
          disabledButtonPressable
          style={styles.button}
          onPress={() => {
            // The button stays pressable while it looks disabled, so a press on an incomplete form
            // names the first gap, such as the fee when the date is complete and the fee is '0'.
            if (check.systemMessage) showToast(check.systemMessage);
            else void save();
          }}
        />
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, pt: 16, pb: 32 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', mt: 8, tColor: Color.Grayscale_6 }),
  label: Style({ t: 'b1-m', mt: 32, mb: 8, tColor: Color.Grayscale_8 }),
  button: Style({ mt: 32 }),
};
