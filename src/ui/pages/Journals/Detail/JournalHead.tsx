import type { SessionReport } from '@/records/escrow';
import type { Member } from '@/records/member';
import { isMakeUpJournal, isTrialJournal, journalPeriod } from '@/rules/journal';
import { settings } from '@/settings';
import { Color, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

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
        <MemberLine user={targetUser} />
      </Column>
    );
  }
  const isSingle = isTrialJournal(journal) || isMakeUpJournal(journal);
  const { month, number, total } = journalPeriod(journal);
  const facts = [
    Parser.dottedDate(journal.lessonDate),
    !isSingle && month ? `${month}개월` : '',
    !isSingle && number && total ? `${number}/${total}회차` : '',
  ].filter(Boolean);
  return (
    <Column style={styles.block}>
      <MemberLine user={targetUser} />
      <Row style={styles.facts}>
        <Text style={styles.label}>{isSingle ? '수업일' : '수업일/회차'}</Text>
        {facts.map((fact, index) => (
          <Row key={fact} style={styles.fact}>
            {index > 0 && <Divider height={12} />}
            <Text style={styles.value}>{fact}</Text>
          </Row>
        ))}
      </Row>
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
            title="고객센터 바로가기"
            isOutline
            buttonColor={Color.Grayscale_3}
            textColor={Color.Grayscale_7}
            style={styles.start}
            buttonStyle={styles.button}
            textStyle={styles.buttonText}
            onPress={() => Utility.OpenURL(settings.customerCentre)}
          />
        </Column>
      )}
    </Column>
  );
}

const styles = {
  block: Style({ p: 16, g: 12, bgColor: Color.Grayscale_1 }),
  facts: Style({ g: 8, wrap: true }),
  fact: Style({ g: 8 }),
  label: Style({ t: 'b1-r', mr: 4, tColor: Color.Grayscale_5 }),
  value: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  settled: Style({ t: 'b2-r', tColor: Color.ZuzodiRizuz_D1 }),
  canceled: Style({ g: 10 }),
  canceledText: Style({ t: 'b2-r', tColor: Color.ZidudiVov }),
  start: Style({ self: 'start' }),
  button: Style({ px: 12, py: 6, r: Radius.md }),
  buttonText: Style({ t: 'b2-r' }),
};
