/*
 * Asks one question about all of the member's requests and saves the answer. The choice lives in
 * component state until confirm, which sends it, passes it to allRequestStatesChanged and only
 * then leaves, so a refused answer keeps the member here. Leaving leads on to the request list
 * with a toast, except for 'not_needed', which just goes back. Showing the page already stores a
 * date for this user, whatever the answer.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

import {
  layMainPageBeneath,
  rootNavigation,
  useAppNavigation,
  useScreenParams,
} from '@/platform/navigation';
import type { RequestRequirementState } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { allRequestStatesChanged } from '@/state/changes/requests';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { DateService } from '@/storage/DateService';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { StateChoice } from './StateChoice';

const choices: { code: RequestRequirementState; name: string }[] = [
  { code: 'needed', name: '네, 과외를 급하게 찾고있어요' },
  { code: 'thinking', name: '네, 과외를 생각중이에요' },
  { code: 'not_needed', name: '과외를 구하지 않아요' },
];
/**
 * Marks the first choice as selected. It has to agree with the 'needed' that the component state
 * starts with, or an untouched page would send something other than what it shows.
 */
const items = choices.map((choice, index) => ({ ...choice, selected: index === 0 }));

/**
 * There is no entry for 'not_needed', because leave returns before it reads this table.
 */
const changed = {
  needed: '보유하신 공고를 과외급함 상태로 변경했어요.',
  thinking: '보유하신 공고를 생각중 상태로 변경했어요.',
};

/** Asks whether the member still looks for a tutor; the answer is for all their requests. */
export default function SelectLessonRequirementStateModal() {
  const navigation = useAppNavigation();
  const { fromWhere } = useScreenParams<'SelectLessonRequirementStateModal'>();
  const { user } = useLoginUser();
  const [state, setState] = useState<RequestRequirementState>('needed');
  const { toast, showToast } = usePageToast();
  const userId = user?.id;

  useEffect(layMainPageBeneath, []);
  useEffect(() => {
    Keyboard.dismiss();
    if (fromWhere === 'loginByPhone') {
      showToast('기존 이용자시군요!\n이 번호로 가입된 계정이 있습니다.');
    }
    // Only when the page first shows.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  useEffect(() => {
    // Without a user there is no id to store the date under; the effect runs again once userId is
    // there.
    if (!userId) return;
    // The next question waits from this showing on, answered or not.
    const id = `SelectLessonRequirementState${userId}`;
    // The user's id is part of the key, so two accounts on one device don't share a date.
    void DateService.saveDate({ id, date: new Date().toISOString() });
  }, [userId]);

  // Runs after a successful save. For example, 'thinking' from a member without requests goes back
  // and then opens the list with isOpenRequestForm true and requirementState 'thinking', from
  // which that page opens a form already holding the state.
  function leave() {
    navigation.goBack();
    // The early return also narrows state to the two keys that changed has.
    if (state === 'not_needed') return;
    // This page is gone by now.
    rootNavigation.navigate('MyLessonRequestListPage', {
      isOpenRequestForm: !user?.requests?.length,
      toastMessage: changed[state],
      requirementState: state,
    });
  }

  const confirm = useSaveOnce('requirementStateUpdate', async () => {
    // The button is disabled without a userId too; this check narrows the type for the call below.
    if (!userId) return false;
    const answer = await LessonRequestApiService.UpdateState(userId, state);
    // A refusal ends here, so the page stays open with its choice and the local request states are
    // left as they were.
    if (!answer.isSuccess) return sayRefusal(answer);
    allRequestStatesChanged(state);
    leave();
    return true;
  });

  return (
    <PageView toast={toast} toastPosition={{ b: 60 }}>
      <Column style={styles.body}>
        <Text role="heading" aria-level={1} style={styles.title}>
          과외를 구하는 중이신가요?
        </Text>
        <Text style={styles.description}>
          {'과외급함, 과외 생각중을 선택하시면 \n선생님에게 먼저 과외 제안을 받으실 수 있어요'}
        </Text>
        <RadioButtonContainer
          items={items}
          itemProvider={StateChoice}
          itemContainerStyle={styles.choices}
          onItemSelected={({ code }) => setState(code)}
        />
      </Column>
      <ButtonRow>
        {/* Without a key for it, nobody could leave while the servers refuse an answer. */}
        {Platform.OS === 'ios' && (
          <TextButton {...quiet} title="다음에" style={styles.later} onPress={navigation.goBack} />
        )}
        <TextButton
          title="확인"
          style={Layout.fit}
          disabled={!userId}
          onPress={() => void confirm()}
        />
      </ButtonRow>
    </PageView>
  );
}

const styles = {
  body: Style({ layout: ['fit'], flex: 'center' }),
  title: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  choices: Style({ g: 12, mt: 32 }),
  later: Style({ w: 100 }),
};
