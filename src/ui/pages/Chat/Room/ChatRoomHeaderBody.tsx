/*
 * Draws the card of the other member: picture, name, a mark or label, the state of the deal and a
 * line of description. The page header and the room menu share it. Most of it comes from props,
 * but payment method and classes are read from the shared room state, so the card follows that
 * state wherever it is drawn.
 */
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import type { ChatMember } from '@/records/chat';
import type { LessonType } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { ChatRoomState } from '@/state/atoms/chat';
import { Color, Font, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { CertificationIcon } from '@/ui/components/icons/CertificationIcon';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { dealStatus, type DealStatus } from './chatRoom';

export interface ChatRoomHeaderProps {
  /** The other member. */
  target: ChatMember;
  /** The line below the name. */
  description?: string;
  /**
   * Grey unless given; the page passes another color when the other member is deleted or blocked.
   */
  descriptionTextColor?: string;
  /** Set once the tutor has applied to the academy's job. */
  apply_type?: string;
  /**
   * Shown only while the deal has no status, as both use the same place.
   */
  lessonType?: LessonType;
  offer?: LessonOffer;
  onPressProfile?: () => void;
}

const GREY = { color: Color.Grayscale_7_80, fontColor: Color.Grayscale_7 };
const BLUE = { color: Color.VelmosBlue_L02, fontColor: Color.VelmosBlue };
const GREEN = { color: Color.ZuzodiRizuz_L2, fontColor: Color.ZuzodiRizuz_D2 };

/**
 * The Record type demands an entry for each `DealStatus`, so a new status does not compile until
 * it has a label here.
 */
const statusLabels: Record<DealStatus, React.ComponentProps<typeof Label>> = {
  failed: { ...GREY, title: '미성사' },
  safePaymentOngoing: { ...BLUE, title: '안심결제 진행중', fontStyle: Style({ t: 'badge-m' }) },
  safePaymentEnded: { ...GREY, title: '안심결제 종료', fontStyle: Style({ t: 'badge-m' }) },
};

/** Who the member talks to, and how far the two have come. */
export function ChatRoomHeaderBody({
  target: { userRole, user = {} as NonNullable<ChatMember['user']> },
  description,
  descriptionTextColor = Color.Grayscale_6,
  apply_type,
  lessonType,
  offer,
  onPressProfile,
}: ChatRoomHeaderProps) {
  // An empty room state, or one without an offer, leaves both undefined.
  const { paymentMethod, classes } = useAtomValue(ChatRoomState)?.lessonOffer ?? {};
  // Two sources meet here: `matchingState` comes from the `offer` prop, the rest from the room
  // state. The menu passes no offer, so there the status rests on payment method and classes
  // alone.
  const status = dealStatus({ matchingState: offer?.matchingState, paymentMethod, classes });
  // The admin's mark goes before the "applied" label, so an admin never shows both.
  return (
    <ThrottledPressable style={styles.card} onPress={onPressProfile}>
      <CircleProfileImage user={user} size={40} />
      <Column style={styles.texts}>
        <Row style={styles.name}>
          <Text style={styles.nickname} numberOfLines={1}>
            {user.nickname}
          </Text>
          {userRole === 'admin' ? (
            <CertificationIcon width={18} height={18} />
          ) : (
            !!apply_type && <Label {...GREEN} title="지원완료" />
          )}
          <View style={styles.status}>
            {status ? (
              <Label {...statusLabels[status]} style={styles.label} />
            ) : (
              <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={styles.label} />
            )}
          </View>
        </Row>
        {!!description && (
          <Text style={[styles.description, { color: descriptionTextColor }]} numberOfLines={1}>
            {description}
          </Text>
        )}
      </Column>
    </ThrottledPressable>
  );
}

/**
 * The name row is one line high, wraps and hides what overflows. The nickname does not shrink, and
 * the status asks for at least 44 beside it plus the gap of 4. With 60 left over it stays and
 * grows into the space; with 30 it wraps to a second line and is cut off.
 */
const styles = StyleSheet.create({
  card: Style({ layout: ['row', 'fit'], g: 12 }),
  texts: Style({ layout: ['fit'] }),
  // A label without room for a few letters beside the name breaks into a line that is not seen.
  name: { ...Style({ g: 4, wrap: true, h: Font.body1_line_height }), overflow: 'hidden' },
  nickname: Style({ t: 'b1-b', maxW: '100%', shrink: 0 }),
  status: { ...Style({ shrink: 1, grow: 1, item: 'start' }), flexBasis: 44 },
  label: Style({ maxW: '100%' }),
  description: Style({ t: 'c1-r' }),
});
