/*
 * Puts the share button and the menu for blocking and reporting into the header of a tutor's page.
 * Whether the viewer is that tutor decides both: the owner may share and gets no menu, while
 * others get the menu and can share only if the tutor's settings and their own role allow it.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { ShareButton } from '@/ui/components/header/ShareButton';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { REPORTED, useMemberActions } from '@/ui/hooks/useMemberActions';
import { sameId } from '@/utils/ids';
import { getSHARING_WEB_URL_MY_TUTOR, getSHARING_WEB_URL_TUTOR } from '@/utils/webAddresses';

interface Props {
  tutor: LessonTutor;
  showToast: ShowToast;
}

/** Sharing the introduction, and what can be done about its tutor. */
export function HeaderButtons({ tutor: { user, openWebProfile }, showToast }: Props) {
  const { removeUser } = useScreenParams<'LessonTutorDetailPage'>();
  const navigation = useAppNavigation();
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  // Without `isBlock`: who is blocked already stays so.
  const { askToBlock, report } = useMemberActions(user && { id: user.id, userRole: 'tutor' }, {
    // removeUser comes with the screen's params and is optional, so a page opened without it just
    // goes back.
    onBlocked() {
      removeUser?.(user);
      navigation.goBack();
    },
    onReported: () => showToast(REPORTED),
    showToast,
  });
  const userId = user?.id;
  const isOwn = sameId(viewer?.id, userId);
  // A tutor's own introduction can be shared even when openWebProfile is off. Somebody else's
  // needs it on and a viewer who is not a tutor.
  const canShare = isOwn || (openWebProfile && !isTutor);
  return (
    <HeaderRight dependency={[userId, isOwn, canShare]}>
      <Row style={buttons}>
        {canShare && userId !== undefined && (
          <ShareButton
            address={(isOwn ? getSHARING_WEB_URL_MY_TUTOR : getSHARING_WEB_URL_TUTOR)(userId)}
          />
        )}
        {!isOwn && (
          <ContextMenu
            menus={[
              { name: '차단', onPress: askToBlock },
              { name: '신고', onPress: report },
            ]}
          />
        )}
      </Row>
    </HeaderRight>
  );
}

const buttons = Style({ g: 8 });
