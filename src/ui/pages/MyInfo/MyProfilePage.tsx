/*
 * Shows the member their profile card and two menus, one for their records and one for the
 * membership. The outer component waits for the user, and the inner one runs the hooks that need
 * it. The role decides which records are listed and whether the card holds the safety number
 * block, while the verification step supplies the label and the tab for the verification entry.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { useMembership } from '@/state/hooks/useMembership';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { PageView } from '@/ui/components/layout/PageView';
import { SettingMenuBox } from '@/ui/components/lists/SettingMenuBox';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { goMyMembershipPage } from '@/ui/pages/Benefits';

import { AccountBox } from './AccountBox';
import { ProfileCard } from './ProfileCard';
import { SafetyNumberBlock } from './SafetyNumberBlock';
import { useVerification } from './useVerification';

/**
 * Label colours for a verification step that is still open, and below for one that is done.
 */
const TODO = { color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov };
const DONE = { color: Color.VelmosBlue_L4, fontColor: Color.VelmosBlue };

export default function MyProfilePage() {
  const { user } = useLoginUser({ needFetch: true, required: true });
  // Until there is a user, an empty page with the same title stands in, so MyProfile can rely on
  // user being set.
  return user ? <MyProfile user={user} /> : <PageView title="내 정보" />;
}

function MyProfile({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const step = useVerification(user);
  const { data: membership } = useMembership();
  const isTutor = user.userRole === 'tutor';

  // Shared by the strip on the card and the first membership menu, so both lead to the same list.
  const openPoints = () => goMyMembershipPage(navigation, 'point_list');
  // Spread into the verification entry of either role. There is no tag while the step is unknown,
  // nor for a tutor who is done; a student or parent who is done gets the text in the DONE
  // colours.
  const verification = {
    tag: step && !(isTutor && step.isDone) && (
      <Label title={step.text} {...(step.isDone ? DONE : TODO)} />
    ),
    // Opens the tab where the open step is done; while the step is still unknown, initialTabIndex
    // is undefined.
    onPress: () => navigation.navigate('AuthenticationPage', { initialTabIndex: step?.tab }),
  };
  // A tutor manages an introduction and papers, anyone else their requests for lessons; a missing
  // role falls in the second group.
  const records = isTutor
    ? [
        {
          name: '선생님 소개서 관리',
          description: '과외 설정 및 채용공고 설정',
          onPress: () => navigation.navigate('MyLessonTutorDetailPage', {}),
        },
        { name: '인증서류 관리', description: '완전인증 및 과외 영업인증', ...verification },
      ]
    : [
        {
          name: '과외 모집공고 관리',
          onPress: () => navigation.navigate('MyLessonRequestListPage'),
        },
        { name: '인증 관리', ...verification },
      ];

  return (
    <PageView title="내 정보" style={styles.page} toast={toast}>
      <ScrollView>
        <ProfileCard user={user} level={membership?.level} onOpenPoints={openPoints}>
          {isTutor && <SafetyNumberBlock showToast={showToast} />}
        </ProfileCard>
        <SettingMenuBox boxTitle="내 정보" menus={records} style={styles.box} />
        <SettingMenuBox
          boxTitle="벨모과외 멤버십 레벨"
          menus={[
            { name: '점수 적립내역', onPress: openPoints },
            { name: '혜택안내', onPress: () => goMyMembershipPage(navigation, 'reward_guide') },
          ]}
          style={[styles.box, styles.line]}
          body={<AccountBox user={user} />}
        />
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: [Layout.noPadding, { backgroundColor: Color.Grayscale_1 }],
  box: Style({ mt: 8, bgColor: Color.White }),
  line: Style({ mt: 0, bt: 1, bColor: Color.Grayscale_2 }),
};
