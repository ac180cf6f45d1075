/*
 * Sums up a received deal in one card: the member, links to the request and the chat, then the
 * start date and fee. All of it comes in as props and nothing is loaded here, so the card can be
 * drawn before the deal is there and fills in its last two lines later.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Box } from '@/ui/components/layout/Box';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Facts } from '@/ui/components/text/Facts';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import type { ReceivedDealParams } from '../params';

interface Props extends Pick<ReceivedDealParams, 'user' | 'request' | 'offer'> {
  /**
   * Absent until the parent has it. The fee line then skips Parser.won and stays without a value,
   * while the date line passes undefined to Parser.formatDate.
   */
  deal?: LessonMatching;
}

/** Who has registered the deal, and what they told of it. */
export function ReceivedDealCard({ user, request, offer, deal }: Props) {
  const navigation = useAppNavigation();

  // The title doubles as the React key, so no two buttons may share one. Each entry is spread last
  // onto TextButton and would override the common look if it named the same property.
  const buttons = [
    {
      title: '과외 모집공고 보기',
      // Without a request the button is still drawn, but a press does nothing.
      onPress: () =>
        request && navigation.navigate('LessonRequestDetailModal', { lessonRequest: request }),
    },
    {
      title: '채팅내역 보기',
      // The same holds for an offer without a chat room: the modal needs its id, so the press ends
      // here.
      onPress: () =>
        offer.chatRoomId && navigation.navigate('LastChatRoomModal', { roomId: offer.chatRoomId }),
    },
  ];
  return (
    <Box style={styles.card}>
      <MemberLine
        user={user}
        name={user?.nickname}
        facts={
          <Facts isSmall>
            {[
              request?.lessonGrade?.name,
              Parser.combineUserRoleAndGender(user?.userRole, user?.gender),
              request?.address?.state?.shortName,
            ]}
          </Facts>
        }
      />
      <ButtonRow>
        {buttons.map((button) => (
          <TextButton {...outline} isSmall style={Layout.fit} key={button.title} {...button} />
        ))}
      </ButtonRow>
      <Divider width="100%" height={1} color={Color.Grayscale_3} />
      <LabeledValueText label="수업 시작일">
        {Parser.formatDate(deal?.firstLessonDate)}
      </LabeledValueText>
      <LabeledValueText label="첫 달 수업료">
        {deal && Parser.won(deal.rewardLessonFee)}
      </LabeledValueText>
    </Box>
  );
}

const styles = {
  card: Style({ mt: 24 }),
};
