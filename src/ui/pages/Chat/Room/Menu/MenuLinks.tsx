/*
 * Builds at most one link from the room's kind and the other member's role, and draws nothing when
 * no case applies. A press closes the menu and, after a short delay, navigates to the page with
 * the ids taken from the room.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { ChatMember } from '@/records/chat';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { ChatRoomSettingProps } from './ChatRoomSettingModal';

/** Lets the menu close before the next page opens. */
const CLOSING = 200;

interface Props extends ChatRoomSettingProps {
  other: ChatMember;
}

/** What the two talk about. */
export function MenuLinks({ moduleType, chatRoom, other, close, onReviewChanged }: Props) {
  const navigation = useAppNavigation();
  // Without an offer the empty object leaves both ids undefined, so neither of the two lesson
  // cases below can add a link.
  const { tutorId, requestId } = chatRoom.lessonOffer ?? {};
  const role = other.user?.userRole;

  const links: [title: string, open: () => void][] = [];
  // Tested before the role, so in an academy room the other member's role plays no part.
  if (moduleType === 'academy') {
    const jobOffer = chatRoom.jobApply?.job_offer ?? {};
    links.push(['학원 소개서', () => navigation.navigate('JobOfferDetailPage', { jobOffer })]);
  } else if (role === 'tutor' && tutorId !== undefined && !other.user?.isBlockedMe) {
    // A tutor whose isBlockedMe is set never gets here, and cannot match the next case either, so
    // the list stays empty.
    const lessonTutor = { id: tutorId };
    links.push([
      '선생님 소개서',
      () => navigation.navigate('LessonTutorDetailPage', { lessonTutor }),
    ]);
  } else if ((role === 'tutee' || role === 'parent') && requestId !== undefined) {
    // The callback travels with the id as a parameter of the page, because that page is opened by
    // navigation and gets no props from here.
    const params = { lessonRequest: { id: requestId }, onReviewChanged };
    links.push(['과외 모집공고', () => navigation.navigate('LessonRequestDetailPage', params)]);
  }
  if (!links.length) return null;
  return (
    <Column>
      {links.map(([title, open]) => (
        <ThrottledPressable
          key={title}
          role="link"
          onPress={() => {
            close();
            setTimeout(open, CLOSING);
          }}
        >
          <Row style={styles.link}>
            <Text style={styles.title}>{title}</Text>
            <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_5} />
          </Row>
        </ThrottledPressable>
      ))}
    </Column>
  );
}

const styles = {
  link: Style({ flex: 'between', py: 4 }),
  title: Style({ t: 'b1-r' }),
};
