/*
 * Looks up the text for a notice by the viewer's side and draws it in a box. A notice without a
 * text for that side draws nothing, so callers may pass on any notice.
 */
import { Color, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

import type { WaitingNotice } from './waitingPayment';

/**
 * Each entry is a title and an optional text. The parent has none for 'rejected', and Partial lets
 * such gaps compile.
 */
const texts: Record<'tutor' | 'parent', Partial<Record<WaitingNotice, [string, string?]>>> = {
  tutor: {
    rejected: [
      '학부모님이 수업료 결제 요청을 거절했어요',
      '학부모님과 협의된 수업 내용이 맞는지 확인 후, 수업정보를 수정하고 다시 수업료 결제를 요청하거나 결제 요청을 취소해주세요.',
    ],
    decided: [
      '학부모님이 선생님과\n정규수업을 진행하기로 했다고 알려주셨어요',
      '학부모님에게 수업료 결제를 요청하고 수업을 시작해주세요.',
    ],
    unpaid: [
      '아직 수업료가 결제되지 않았어요!',
      '수업료가 결제된 후 수업을 시작하는 것을 권장드려요.',
    ],
  },
  parent: {
    decided: [
      '입력하신 수업 정보를 선생님이 확인중이에요. 곧 선생님이 수업료 결제를 요청해주실 예정이니 조금만 기다려주세요!',
    ],
    unpaid: ['아직 수업료가 결제되지 않았어요!', '결제가 확인되면 선생님과의 수업이 시작됩니다.'],
  },
};

/** What the viewer should know about a request for money: red where it is urgent. */
export function WaitingNoticeBox({ notice, isTutor }: { notice: WaitingNotice; isTutor: boolean }) {
  // The empty array stands in for a gap, so that title is undefined and the box is left out.
  const [title, text] = texts[isTutor ? 'tutor' : 'parent'][notice] ?? [];
  if (!title) return null;
  // Everything but 'decided' is urgent. A title without a text, as in the parent's 'decided', is
  // set as plain text.
  const isUrgent = notice !== 'decided';
  return (
    <Box style={isUrgent && styles.urgent}>
      <Text style={text ? [styles.title, isUrgent && styles.red] : styles.text}>{title}</Text>
      {!!text && <Text style={styles.text}>{text}</Text>}
    </Box>
  );
}

const styles = {
  urgent: { backgroundColor: Color.ZidudiVov_L3 },
  title: Style({ t: 'b2-b', tColor: Color.Grayscale_8 }),
  red: { color: Color.ZidudiVov },
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
