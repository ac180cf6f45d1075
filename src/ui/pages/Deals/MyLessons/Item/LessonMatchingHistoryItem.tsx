/*
 * Draws one deal as a card: the other side's profile with a menu, a title line with labels and
 * fee, the buttons, and the way to the other side's review. The counterpart is taken out of the
 * offer once and handed to the menu and to the child components, so they all judge by the same
 * member. Being memoised, a card in a long list is not drawn again when its parent renders with
 * the same deal, role and toast function.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useOpenChatRoom } from '@/ui/hooks/useOpenChatRoom';
import { Parser } from '@/utils/Parser';

import { ItemButtons } from './ItemButtons';
import { tuteeParentMenuItems, tutorMenuItems } from './menuItems';
import { OtherReview } from './OtherReview';
import { ProfileLine } from './ProfileLine';
import { isDenied } from '../../shared/dealState';

interface Props {
  matchingItem: LessonMatching;
  isTutor: boolean;
  showToast?: ShowToast;
}

/** A deal of the member: with whom, for how much, and what is to be done next. */
export const LessonMatchingHistoryItem = memo(function LessonMatchingHistoryItem({
  matchingItem: deal,
  isTutor,
  showToast,
}: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { handleOpenChatRoom } = useOpenChatRoom({ userId: user?.id, showToast, navigation });

  // A deal can lack its offer, and an offer its request or tutor. Each gap ends in an empty
  // object, so the parts below read undefined fields instead of throwing. For a tutor the
  // counterpart is the user of the request, for a learner the user behind the tutor.
  const { request, tutor } = deal.offer ?? {};
  const counterpart: Partial<Member> = (isTutor ? request?.user : tutor?.user) ?? {};
  // `||` rather than `??` lets a fee of 0 give way as well: lessonFee 0 with rewardLessonFee
  // 400000 shows 400000. With neither, the fee text stays empty.
  const fee = deal.lessonFee || deal.rewardLessonFee;
  const menuItems = isTutor ? tutorMenuItems : tuteeParentMenuItems;
  const menus = menuItems({
    navigation,
    deal,
    counterpart,
    showToast,
    // The menu expects a function without a result, so `void` drops what the hook's function
    // returns.
    handleOpenChatRoom: (roomId) => void handleOpenChatRoom(roomId),
  });
  // A learner's title comes from `deal.request`, not from the request of the offer read above. The
  // `!!` before `completedAt` matters in React Native, where an empty string left over from `&&`
  // would count as text outside a Text and raise an error.
  return (
    <View style={styles.card}>
      <Row style={styles.top}>
        <ProfileLine deal={deal} counterpart={counterpart} isTutor={isTutor} />
        <ContextMenu menus={menus} wrapperStyle={styles.menu} />
      </Row>
      <Row style={styles.title}>
        <Text style={styles.name} numberOfLines={1}>
          {isTutor
            ? Parser.convertSubjectToString(deal.subjects, { size: 1 })
            : deal.request?.title}
        </Text>
        {!!deal.completedAt && (
          <EscrowLessonTypeLabel lessonType={deal.lessonType} labelStyle={styles.tag} />
        )}
        {isDenied(deal, deal.offer) && <Label title="미성사" style={styles.tag} />}
        <Text style={styles.fee}>{fee ? Parser.won(fee) : ''}</Text>
      </Row>
      <ItemButtons deal={deal} counterpart={counterpart} isTutor={isTutor} />
      <OtherReview deal={deal} counterpart={counterpart} isTutor={isTutor} />
    </View>
  );
});

/**
 * The name may shrink and is cut to one line while the fee grows and sits at the right, so a long
 * title gives up room to the labels and the fee.
 */
const styles = {
  card: Style({ mx: 16, mb: 12, p: 16, r: Radius.lg, bgColor: Color.White }),
  top: Style({ item: 'start', g: 8 }),
  menu: { width: 140 },
  title: Style({ mt: 12 }),
  name: Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 }),
  tag: { marginLeft: 6 },
  fee: { ...Style({ t: 'h3-m', tx: 'right', pl: 8, tColor: Color.Grayscale_9 }), flexGrow: 1 },
};
