/*
 * Draws the top of a journal: the other member, the date and place of the lesson, and a notice on
 * its outcome. Until the journal has come, the member is shown alone. The role then picks the
 * notice: a parent reads of a payment made without their answer, a tutor reads that the parent
 * denied the lesson and finds the way to the customer centre.
 */
import type { SessionReport } from '@/records/escrow';
import type { Member } from '@/records/member';
import { isMakeUpJournal, isTrialJournal, journalPeriod } from '@/rules/journal';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { Counterpart } from '../Counterpart';
import { isSettledAlone } from './journalAnswer';

interface Props {
  /** Missing until it has come. */
  journal?: SessionReport;
  targetUser: Partial<Member>;
  isTutor: boolean;
}

/** With whom and when the lesson was, and what has become of its journal. */
export function JournalHead({ journal, targetUser, isTutor }: Props) {
  if (!journal) {
    return (
      <Column style={styles.block}>
        <Counterpart user={targetUser} />
      </Column>
    );
  }
  // A trial or make-up lesson shows its date alone, under the shorter label.
  const isSingle = isTrialJournal(journal) || isMakeUpJournal(journal);
  // With month 2, number 3 and total 8 the line holds the date, '2개월' and '3/8회차'. A missing or
  // zero value puts false in place of its part, so a total of 0 leaves out the whole count.
  const { month, number, total } = journalPeriod(journal);
  return (
    <Column style={styles.block}>
      <Counterpart user={targetUser} />
      <Fact label={isSingle ? '수업일' : '수업일/회차'}>
        <Facts>
          {[
            Parser.dottedDate(journal.lessonDate),
            !isSingle && !!month && `${month}개월`,
            !isSingle && !!number && !!total && `${number}/${total}회차`,
          ]}
        </Facts>
      </Fact>
      {!isTutor && isSettledAlone(journal) && (
        <Text style={styles.settled}>
          이 수업일지를 받고난 후 24시간이 지나 해당 회차의 수업료가 선생님께 자동 정산되었어요.
        </Text>
      )}
      {isTutor && journal.state === 'canceled' && (
        <Column style={styles.canceled}>
          <Text style={styles.canceledText}>
            학부모 회원님이 선생님과 수업이 진행되지 않았다고 답변해주셨어요. 진행된 수업이 맞다면
            고객센터에 연락해주세요.
          </Text>
          <TextButton
            {...outline}
            isSmall
            title="고객센터 바로가기"
            style={styles.start}
            onPress={() => Utility.OpenURL(settings.customerCentre)}
          />
        </Column>
      )}
    </Column>
  );
}

const styles = {
  block: Style({ p: 16, g: 12, bgColor: Color.Grayscale_1 }),
  settled: Style({ t: 'b2-r', tColor: Color.ZuzodiRizuz_D1 }),
  canceled: Style({ g: 10 }),
  canceledText: Style({ t: 'b2-r', tColor: Color.ZidudiVov }),
  start: Style({ self: 'start' }),
};
