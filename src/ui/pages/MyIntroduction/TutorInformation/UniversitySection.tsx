/*
 * Shows the tutor's university facts with their verification flag, and leads through changing
 * them. An edit passes through up to four steps: a warning if the facts are verified, the form,
 * the save, and a sheet that asks for new proof. Each step starts the next from its own callback,
 * so leaving at any of them ends the chain. The card reads the introduction, while the form starts
 * from what `useWritten` gives.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useSaveTutorChanges } from '@/state/hooks/useSaveTutorChanges';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { AskedFact } from '@/ui/components/text/Fact';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { KeptDocument } from '@/ui/pages/TutorDetail';
import { GetAttendingState } from '@/utils/labels';
import { authenticationTab } from '@/utils/tabs';
import { getUniversityAndCampus } from '@/utils/universityText';

import { useIntroduction, useWritten } from '../shared/introduction';

export function UniversitySection() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const tutor = useIntroduction();
  const written = useWritten(tutor);
  const save = useSaveTutorChanges(tutor.id, user?.id);
  const { univInfo, univGrade, attendingState, univAuth } = tutor;
  // Only 'accept' counts. Any other status, or none, shows the tutor as unverified and also skips
  // the warning before the form.
  const isVerified = tutor.univAuthStatus === 'accept';

  // Only an offer: the change has been saved by the time this opens, and declining undoes nothing.
  // Confirming opens the authentication page at its checks tab.
  const askForProof = () =>
    OpenConfirmBottomSheet(navigation, {
      icon: AppAssets.images.illustration._100.identity,
      title: '완전인증을 진행해주세요',
      description:
        '수정한 학력 정보로 인증 서류를 다시 제출해\n주셔야 내 소개서가 검색결과에 노출됩니다.',
      cancelButtonTitle: '다음에',
      buttonProps: {
        title: '완전인증 바로가기',
        ...green,
      },
      onConfirm: () =>
        goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.checks }),
    });

  // Reached either directly or from the warning's button, so the form itself need not know whether
  // the facts were verified.
  const openForm = () =>
    navigation.navigate('LessonTutorUniversityFormPage', {
      university: written.univInfo,
      universityGrade: written.univGrade,
      attendingState: written.attendingState,
      // The form page has gone when this runs, so this page can have the focus again and show the
      // sheet.
      onComplete: async (university, grade, state) => {
        // The form's three answers go out as one change, so university, grade and attending state
        // are not saved apart from each other.
        const studies = { univInfo: university, univGrade: grade, attendingState: state };
        // `opened` is the introduction as it was when the form was opened. A save without success
        // ends here, without asking for proof of facts that were not stored.
        const { isSuccess } = await save(studies, { opened: tutor });
        // Whoever does something else by then finds the way on the home and on this page.
        if (isSuccess && navigation.isFocused()) askForProof();
      },
    });
  // Serves both the header and the column. Verified facts lose that standing when changed, so the
  // dialog says so first; for others there is nothing to lose and the form opens at once.
  const edit = () =>
    isVerified
      ? ShowAlertDialog(navigation, {
          title: '대학정보를 수정하시겠어요?',
          description:
            '대학정보를 수정하시면 학력인증 서류를 다시 제출해 주셔야 합니다. 승인이 완료되기 전까지는 미인증 상태로 표시됩니다.',
          buttonTitle: '대학정보 수정하기',
          onButtonPress: openForm,
        })
      : openForm();

  return (
    <Section>
      <FormHeader label="대학정보" isRequired onEditPress={edit}>
        <AuthFlag isAuth={isVerified} style={styles.flag} />
      </FormHeader>
      <Column style={styles.facts} onPress={edit}>
        <AskedFact label="대학명">{getUniversityAndCampus(univInfo)}</AskedFact>
        <AskedFact label="학과">{univInfo?.campus?.department?.name}</AskedFact>
        <AskedFact label="학번">{univGrade?.name}</AskedFact>
        <AskedFact label="학적상태">{GetAttendingState(attendingState)}</AskedFact>
        <KeptDocument name={univAuth?.authenticationDocument} />
      </Column>
    </Section>
  );
}

const styles = {
  flag: Style({ layout: ['fit'], flex: 'end' }),
  facts: Style({ g: 8 }),
};
