/*
 * Leads a new member through six steps and saves the extra profile of one request. The steps share
 * that request through SignupRequestWithExtraProfileState: the page fills the atom when it opens,
 * hands each change to keep, and empties the atom when it goes. Saving, from the last step or the
 * close dialog, reads the atom and then opens the main page.
 */
import { useAtom } from 'jotai';
import { useEffect } from 'react';

import {
  useAppNavigation,
  useLastChoice,
  useScreenParams,
  useWritten,
} from '@/platform/navigation';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { SignupRequestWithExtraProfileState } from '@/state/atoms/session';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { store } from '@/state/store';
import { Style } from '@/theme';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { StepView } from '@/ui/components/steps/StepView';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenMainPage } from '@/ui/pages/Main';
import { sameId } from '@/utils/ids';

import { goesToSchool } from '../ExtraProfile/rules';
import { Step1PlaceView } from './Step1PlaceView';
import { Step2SchoolView } from './Step2SchoolView';
import { Step3GradeOrLevelView } from './Step3GradeOrLevelView';
import { Step4PersonalityView } from './Step4PersonalityView';
import { Step5GoalView } from './Step5GoalView';
import { Step6PhotoView } from './Step6PhotoView';

/**
 * What the atom goes back to on leaving. It has no id, and a missing id tells the page below that
 * the atom isn't filled yet, so no step is drawn.
 */
const nothing = { lessonGradeId: 0, extraProfile: {} };

/** A new member adds the extra conditions to the request that came with the signup. */
export default function DetailProfilePage() {
  const navigation = useAppNavigation();
  const { requestId, lessonGradeId = 0 } = useScreenParams<'DetailProfilePage'>();
  const [request, setRequest] = useAtom(SignupRequestWithExtraProfileState);
  const opened = { id: requestId, lessonGradeId: Number(lessonGradeId), extraProfile: {} };
  const [written, keep] = useWritten('request', (): typeof request => opened);
  const [initialStep, noteStep] = useLastChoice<number>('step', 0);
  const { toast, showToast } = usePageToast();

  useEffect(() => {
    // Earlier answers count only if they belong to the same request; for another requestId the
    // page starts from opened.
    setRequest(sameId(written.id, requestId) ? written : opened);
    // Runs on a change of requestId too, before the next fill, so answers to one request don't
    // leak into another.
    return () => setRequest(nothing);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [requestId]);
  useEffect(() => {
    // In the first pass request is still the value from before the fill. Without the check, an
    // empty request would replace the answers that were kept.
    if (request.id !== undefined) keep(request);
  }, [request, keep]);

  const save = useSaveOnce('saveExtraProfile', async () => {
    // Read from the store and not from the render, so a change made just before the call is
    // included.
    const { id, extraProfile } = store.get(SignupRequestWithExtraProfileState);
    if (!id) return false;
    const answer = await LessonRequestExtraProfileApiService.SaveProfile(id, extraProfile);
    if (!answer.isSuccess) return sayRefusal(answer);
    // A member who has moved on during the save isn't pulled to the main page.
    if (navigation.isFocused()) OpenMainPage(navigation, { isDetailProfileWritten: true });
    return true;
  });

  const askToClose = () =>
    ShowDialog(navigation, {
      title: '지금까지 입력하신 내용이 저장돼요',
      description: '과외모집 공고 관리에서 입력하신 내용을 수정하거나 추가 할 수 있어요.',
      buttons: [
        closeButton('계속 입력하기'),
        {
          title: '저장하고 닫기',
          onPress(close) {
            // The dialog goes first, so it doesn't stand over the page while the answer is
            // awaited.
            close();
            void save();
          },
        },
      ],
    });

  // Step2 and Step4 get showToast because they can turn input down with a message.
  const steps = [
    { name: 'Step1', component: Step1PlaceView },
    { name: 'Step2', component: Step2SchoolView, props: { showToast } },
    { name: 'Step3', component: Step3GradeOrLevelView },
    { name: 'Step4', component: Step4PersonalityView, props: { showToast } },
    { name: 'Step5', component: Step5GoalView },
    { name: 'Step6', component: Step6PhotoView },
  ];
  // Stays below the hooks, which React needs in the same order on each render.
  if (!requestId) return <MissingPage />;
  return (
    <PageView withKeyboard toast={toast} toastPosition={{ b: 60 }} style={page}>
      <HeaderAction icon="close" name="닫기" onPress={askToClose} />
      {request.id !== undefined && (
        <StepView
          items={steps}
          initialStep={initialStep}
          onCurrentStep={noteStep}
          goAfterNext={!goesToSchool(request.lessonGradeId)}
          onComplete={() => save()}
        />
      )}
    </PageView>
  );
}

const page = Style({ p: 0 });
