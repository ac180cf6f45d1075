/*
 * Lets a new member choose between parent, student and tutor and opens the signup form that fits.
 * What the consent page collected is passed on unchanged, with the role added for parents and
 * students, who share one form. Parents are asked for their gender in a sheet first. On arrival
 * the page also confirms the marketing consent once, if it was given.
 */
import { useEffect } from 'react';

import { useAppNavigation, useLastChoice, useScreenParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Parser } from '@/utils/Parser';

import { AccountTypeButton } from './AccountTypeButton';

const { illustration } = AppAssets.images;

/**
 * Shared by the parent and student cards, which differ in title, picture, colour and action.
 */
const seekingTutor = {
  subTitle: '과외 선생님을 찾고 있어요.',
  description: '* 1분만에 간편하게 가입하기',
};

export default function SelectSignupAccountTypePage() {
  const navigation = useAppNavigation();
  const {
    phoneNumber = '',
    marketingConsented = false,
    addOtherAccount,
  } = useScreenParams<'SelectSignupAccountTypePage'>();
  const { toast, showToast } = usePageToast();
  // Each path below spreads or passes this object, so a value added here reaches both signup
  // forms.
  const params = { phoneNumber, marketingConsented, addOtherAccount };

  // A reload of the browser brings no news.
  const [toldOn, noteTold] = useLastChoice<string>('toldOn', '');
  // showToast and noteTold are dependencies, so the effect can run more than once. It is the
  // stored toldOn that keeps the toast from coming back.
  useEffect(() => {
    if (!marketingConsented || toldOn) return;
    const today = Parser.convertDateTimeToDateFormat(new Date(), 'YYYY년 M월 D일');
    showToast(`${today} 마케팅 정보수신에 동의했어요.`);
    // The day is stored as a mark that the toast was shown. It is not compared with the current
    // day, so a later day does not bring the toast again.
    noteTold(today);
  }, [marketingConsented, toldOn, noteTold, showToast]);

  const startParents = () =>
    navigation.navigate('SelectParentsGenderModal', {
      // Runs when the sheet has its answer. The gender is undefined if the question was skipped,
      // and the signup goes on all the same.
      onComplete: (parentsGender) =>
        navigation.navigate('SignupTuteeParentsPage', {
          ...params,
          parentsGender,
          userRole: 'parent',
        }),
    });
  // Students go to the form directly, without the question about gender.
  const startTutee = () =>
    navigation.navigate('SignupTuteeParentsPage', { ...params, userRole: 'tutee' });
  // Passes no userRole, unlike the other two, because this form is not shared between roles. Its
  // card is hidden when an account is being added, as the consent page sends just tutors here in
  // that case.
  const startTutor = () => navigation.navigate('SignupTutorPage', params);

  return (
    <PageView toast={toast}>
      <ScrollView>
        <Text role="heading" aria-level={2} style={styles.title}>
          {`어떤 유형으로 ${addOtherAccount ? '활동' : '가입'}하시겠어요?`}
        </Text>
        {addOtherAccount && (
          <Text style={styles.explanation}>학생/학부모 계정 중 1개만 사용할 수 있어요.</Text>
        )}
        <Column style={styles.cards}>
          <AccountTypeButton
            {...seekingTutor}
            title="학부모"
            imageSource={illustration.mom}
            backgroundColor={Color.VelmosPink_L3}
            onPress={startParents}
          />
          <AccountTypeButton
            {...seekingTutor}
            title="학생"
            imageSource={illustration.boy}
            backgroundColor={Color.ZuzodiRizuz_L3}
            onPress={startTutee}
          />
          {!addOtherAccount && (
            <AccountTypeButton
              title="과외 선생님"
              subTitle="과외 학생을 찾고있어요."
              description="* 3분안에 간편하게 가입하기"
              imageSource={illustration.teacher}
              backgroundColor={Color.VelmosBlue_L3}
              onPress={startTutor}
            />
          )}
        </Column>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  title: Style({ t: 'h1-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  explanation: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  cards: Style({ g: 12, mt: 28 }),
};
