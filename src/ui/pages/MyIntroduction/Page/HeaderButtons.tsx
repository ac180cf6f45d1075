import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { doShare } from '@/utils/share';
import { getSHARING_WEB_URL_MY_TUTOR } from '@/utils/webAddresses';

const SHARE_REST = 400;

export function HeaderButtons({ lessonTutor }: { lessonTutor?: LessonTutor }) {
  const navigation = useAppNavigation();
  const userId = lessonTutor?.user?.id;
  const menus = [
    { name: '인증서류 관리', onPress: () => navigation.navigate('AuthenticationPage') },
    {
      name: '소개서 미리보기',
      onPress: () =>
        lessonTutor?.id && navigation.navigate('LessonTutorDetailPage', { lessonTutor }),
    },
    { name: '내 정보 수정', onPress: () => navigation.navigate('ModifyMyProfilePage') },
  ];
  return (
    <HeaderRight dependency={[lessonTutor]}>
      {lessonTutor && (
        <Row style={styles.buttons}>
          {lessonTutor.openWebProfile && userId && (
            <ThrottledPressable
              aria-label="공유"
              hitSlop={8}
              needThrottle
              throttleTime={SHARE_REST}
              onPress={() => doShare(getSHARING_WEB_URL_MY_TUTOR(userId))}
            >
              <VectorIcon name="share" size={24} />
            </ThrottledPressable>
          )}
          <ContextMenu menus={menus} />
        </Row>
      )}
    </HeaderRight>
  );
}

const styles = { buttons: Style({ g: 8 }) };
