/*
 * Leads a tutor through two steps, preparing and uploading, and guards what has been added on the
 * way. The papers are held here, above the steps, so they outlive a change of step. Leaving with
 * unsent changes asks first; finishing closes the page, tells the opener and then shows a sheet of
 * thanks.
 */
import {
  useAppNavigation,
  useLastChoice,
  useScreenParams,
  useWritten,
} from '@/platform/navigation';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { loadShownAnew } from '@/state/queries/useTruth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { Layout } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { StepView } from '@/ui/components/steps/StepView';

import { PrepareTab } from './PrepareTab';
import { UploadImageTab } from './UploadImageTab';
import { noPapers } from './usePapers';

/** The page beneath shows again by then. */
const CLOSING = 200;

/** Proves what a tutor has told of the studies. */
export default function UniversityAuthenticationPage() {
  const navigation = useAppNavigation();
  // An opener that passes no onComplete gets loadShownAnew in its place, so finish can call it
  // without a test.
  const { prevState, onComplete = loadShownAnew } =
    useScreenParams<'UniversityAuthenticationPage'>();
  const { user } = useLoginUser({ required: false });
  const { missing } = useTutorAuth(user);
  // StepView reports the current step through noteStep, and the noted one is where it starts
  // again.
  const [initialStep, noteStep] = useLastChoice<number>('step', 0);
  // Who looks up in the first step which papers are taken comes back to them.
  const [papers, setPapers] = useWritten('papers', () => noPapers);
  // Removing a picture counts as much as adding one. A memo of nothing but spaces does not count,
  // so it raises no question.
  const isChanged = papers.added.length + papers.removed.length > 0 || !!papers.userMemo.trim();
  // Without changes the way out is taken at once; otherwise only the second button of the dialog
  // takes it. The way defaults to going back.
  const leave = (goOn = navigation.goBack) =>
    isChanged
      ? ShowAlertDialog(navigation, {
          title: '첨부한 서류를 제출하지 않고\n화면을 나가시겠어요?',
          description: '첨부하신 사진과 전달사항이 저장되지 않아요.',
          cancelTitle: '계속 등록',
          buttonTitle: '나가기',
          onButtonPress: goOn,
        })
      : goOn();
  // Goes back directly and not through leave, which would still see the papers as changed and ask
  // about them. The sheet waits until the page has closed, so that it opens over the page beneath.
  const finish = () => {
    navigation.goBack();
    onComplete();
    setTimeout(
      () =>
        OpenConfirmBottomSheet(navigation, {
          icon: AppAssets.images.illustration._100.applause,
          title: '서류 제출을 완료했어요!',
          description: '승인이 완료되면 알림을 보내드릴게요.',
          isSingleButton: true,
          buttonProps: { ...quiet, title: '확인' },
        }),
      CLOSING,
    );
  };
  return (
    <PageView title="학력인증" withKeyboard style={Layout.noPadding}>
      {missing ? (
        <NotLoaded {...missing} title="인증 정보를 불러오지 못했어요" />
      ) : (
        <StepView
          canNavigationBack
          processosBarEnabled={false}
          initialStep={initialStep}
          onCurrentStep={noteStep}
          items={[
            { name: 'PrepareTab', component: PrepareTab },
            {
              name: 'UploadImageTab',
              component: UploadImageTab,
              props: { prevState, papers, setPapers },
            },
          ]}
          onNavigationBack={leave}
          onComplete={finish}
        />
      )}
    </PageView>
  );
}
