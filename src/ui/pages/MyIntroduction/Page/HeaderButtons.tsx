/*
 * Fills the right side of the header with a menu of the tutor's pages and, where the web profile
 * is open, a share button. Without a record nothing is drawn there.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { ShareButton } from '@/ui/components/header/ShareButton';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { getSHARING_WEB_URL_MY_TUTOR } from '@/utils/webAddresses';

export function HeaderButtons({ lessonTutor }: { lessonTutor?: LessonTutor }) {
  const navigation = useAppNavigation();
  const userId = lessonTutor?.user?.id;
  const menus = [
    { name: '인증서류 관리', onPress: () => navigation.navigate('AuthenticationPage') },
    {
      name: '소개서 미리보기',
      // A record begun by `useStartIntroduction` may hold only a user. The entry then still shows,
      // but a press does nothing, as there is no `id` to open.
      onPress: () =>
        lessonTutor?.id && navigation.navigate('LessonTutorDetailPage', { lessonTutor }),
    },
    { name: '내 정보 수정', onPress: () => navigation.navigate('ModifyMyProfilePage') },
  ];
  // Both the share button and the preview read `lessonTutor`, hence its place in `dependency`.
  return (
    <HeaderRight dependency={[lessonTutor]}>
      {lessonTutor && (
        <Row style={styles.buttons}>
          {lessonTutor.openWebProfile && userId && (
            <ShareButton address={getSHARING_WEB_URL_MY_TUTOR(userId)} />
          )}
          <ContextMenu menus={menus} />
        </Row>
      )}
    </HeaderRight>
  );
}

const styles = { buttons: Style({ g: 8 }) };
