/*
 * Lists a tutor's make-up lessons, either before settlement or refused by the parent, and starts
 * new payment requests. useMakeUpCategory chooses which of the two lists shows. Once a request is
 * entered, the callback turns to the first list and opens a sheet that counts the lessons asked
 * for.
 */
import { useAppNavigation } from '@/platform/navigation';
import { counterpartOf } from '@/rules/class';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { TextButton } from '@/ui/components/buttons/TextButton';

import { ClassTabList } from '../ClassTabList';
import type { MakeUpTabProps } from './EscrowMakeUpSessionInfoTab';
import { TutorMakeUpSessionItem } from './TutorMakeUpSessionItem';
import { useMakeUpCategory } from './useMakeUpCategory';

const side = { isTutor: true };

/** A tutor asks for the fee of make-up lessons, and writes their journals once they are paid. */
export function TutorMakeUpSessions({
  classId,
  classInfo = {},
  landingSub,
  showToast,
}: MakeUpTabProps) {
  const navigation = useAppNavigation();
  // Hooks run inside this literal, so its entries must stay unconditional and in order.
  const lists = {
    before_settlement: useClassList(classLists.before_settlement, classId),
    payment_rejected: useClassList(classLists.payment_rejected, classId),
  };
  const { category, chips, show } = useMakeUpCategory(true, lists, landingSub);
  // The cast holds because the tutor's categories have just these two codes; a third would need
  // its list above, or nothing could be spread below.
  const shown = lists[category.code as keyof typeof lists];

  const targetUser = counterpartOf(classInfo, side);
  const request = () =>
    navigation.navigate('EscrowPaymentInfoPage', {
      class_: classInfo,
      isMakeupSession: true,
      // Missing sessions count as none, so the title reads 0 and doesn't throw.
      onCompleteInput({ sessions = [] }) {
        show('before_settlement');
        navigation.navigate('EscrowSimpleBottomSheetModal', {
          title: `${sessions.length}개의 보충수업료 결제를 요청했어요!`,
          description:
            '학부모님이 수업료를 결제하면 [보충수업] 탭에서\n수업일지를 작성할 수 있어요.',
        });
      },
    });

  return (
    <ClassTabList
      {...shown}
      header={chips}
      emptyTitle={category.emptyTitle}
      renderItem={(item) => (
        <TutorMakeUpSessionItem
          item={item}
          classInfo={classInfo}
          targetUser={targetUser}
          isRejected={category.code === 'payment_rejected'}
          showToast={showToast}
        />
      )}
      // Nobody would pay for who has left.
      footer={
        !targetUser?.deletedAt && <TextButton title="보충수업 결제 요청하기" onPress={request} />
      }
    />
  );
}
