import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { rooms } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';
import type { Id } from '@/utils/ids';

interface Props {
  isShown: boolean;
  onClose: () => void;
  /** The button to which it points. */
  children: ReactNode;
}

/** The tutor has found the way to ask for money: the room reminds of it no more. */
export function useReminderLog(roomId: Id | undefined) {
  const { user } = useLoginUser({ required: false });
  return () => {
    if (!user || roomId === undefined) return;
    rooms.change(roomId, { isShowEscrowToolTip: false });
    void EscrowLessonClassApiService.sendEscrowTooltipLogInChatRoom({
      userId: user.id,
      chatRoomId: roomId,
    });
  };
}

/** Reminds the tutor to ask for the money before the first lesson. */
export function PaymentReminder({ isShown, onClose, children }: Props) {
  const tip = useTooltip(1);
  const { setDisplayArea } = tip;
  useEffect(() => setDisplayArea(0), [setDisplayArea]);
  return (
    <View
      ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
      style={{ zIndex: 999 }}
    >
      <View
        ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
        onLayout={() => setDisplayArea(0)}
      >
        {children}
        {isShown &&
          tip.renderTooltip(
            0,
            '첫 수업일 전 위 버튼을 꼭 눌러 결제를 요청해주셔야\n정상적으로 수업료가 정산됩니다.',
            'bottom',
            0.05,
            1,
            1,
            '이 학부모님과 수업(시범수업 포함) 을 진행하시나요?',
            true,
            undefined,
            onClose,
          )}
      </View>
    </View>
  );
}
