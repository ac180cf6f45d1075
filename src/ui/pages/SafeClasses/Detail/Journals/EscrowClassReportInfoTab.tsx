/*
 * Lists the journals of a class and leads to reading or writing one. Rows come from the reports
 * list for the class id and go to ClassTabList, which draws each through SessionReportItem. A
 * parent gets a reminder above them while some journal is still 'created'; a tutor gets a write
 * button below while canWriteJournal accepts what journalsOf makes of the class and the rows.
 */
import { useCallback } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass, SessionReport } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { journalsOf } from '@/rules/journal';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { useTutorEscrowAccount } from '@/state/hooks/useTutorEscrowAccount';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import type { HeaderTabBodyProps } from '@/ui/layouts/TabView';
import { tellAfterJournal } from '@/ui/pages/Journals';

import { ClassTabList } from '../ClassTabList';
import { SessionReportItem } from './SessionReportItem';
import { canWriteJournal } from './journalRow';

interface Props extends HeaderTabBodyProps {
  classInfo?: EscrowClass;
}

/** The journals of a class, the latest first. */
export function EscrowClassReportInfoTab({ classInfo = {}, showToast }: Props) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  // Stays undefined for a parent, so the account hook gets no ids on that side.
  const tutorId = isTutor ? user?.id : undefined;
  const { showApprovalRequired } = useTutorEscrowAccount({ userId: tutorId, tutorId });
  const { rows, missing } = useClassList(classLists.reports, classInfo.id);
  const targetUser = counterpartOf(classInfo, { isTutor });

  // SessionReportItem is memoised, and a new function on each render would redraw every row. The
  // counterpart is a dependency, so the callback stays the same only while counterpartOf returns
  // the same object.
  const open = useCallback(
    ({ classId, sessionId }: SessionReport) => {
      // A record may lack either id, and a press on such a row does nothing. An id of 0 would
      // still pass.
      if (classId === undefined || sessionId === undefined) return;
      navigation.navigate('SessionReportDetailPage', {
        classId,
        sessionId,
        targetUser,
        onDeleted: () => showToast?.('일지가 삭제되었습니다.'),
      });
    },
    [navigation, targetUser, showToast],
  );
  const write = () =>
    navigation.navigate('WriteSessionReportPage', {
      targetUser,
      classItem: classInfo,
      onWriteComplete: tellAfterJournal(showToast),
    });

  return (
    <ClassTabList
      rows={rows}
      missing={missing}
      header={!isTutor && rows?.some(({ state }) => state === 'created') ? <Reminder /> : null}
      emptyTitle="아직 작성된 수업일지가 없어요."
      renderItem={(item) => (
        <SessionReportItem
          item={item}
          isTutor={isTutor}
          showApprovalRequired={showApprovalRequired}
          onPress={open}
        />
      )}
      footer={
        isTutor &&
        canWriteJournal(classInfo, journalsOf(classInfo, rows)) && (
          <TextButton title="수업일지 작성하기" onPress={write} />
        )
      }
    />
  );
}

const Reminder = () => (
  <Box style={styles.reminder}>
    <Text style={styles.title}>선생님의 수업일지를 확인해주세요!</Text>
    <Text style={styles.text}>
      수업일지를 받은 후 24시간 이내 확인하지 않으시면 선생님께 수업료가 자동으로 정산됩니다.
    </Text>
  </Box>
);

const styles = {
  reminder: Style({ m: 16, mb: 4 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
