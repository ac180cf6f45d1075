import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { Layout } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { PageView } from '@/ui/components/layout/PageView';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/OpenConfirmBottomSheet';
import { StepView } from '@/ui/components/steps/StepView';

import { PrepareTab } from './PrepareTab';
import { UploadImageTab } from './UploadImageTab';

/** The page beneath shows again by then. */
const CLOSING = 200;

/** Proves what a tutor has told of the studies. */
export default function UniversityAuthenticationPage() {
  const navigation = useAppNavigation();
  const { prevState, onComplete } = useScreenParams<'UniversityAuthenticationPage'>();
  const finish = () => {
    navigation.goBack();
    onComplete?.();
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
      <StepView
        canNavigationBack
        processosBarEnabled={false}
        items={[
          { name: 'PrepareTab', component: PrepareTab },
          { name: 'UploadImageTab', component: UploadImageTab, props: { prevState } },
        ]}
        onComplete={finish}
      />
    </PageView>
  );
}
