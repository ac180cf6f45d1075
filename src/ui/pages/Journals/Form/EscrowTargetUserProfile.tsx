/*
 * Shows for whom a journal is written and which lesson it tells of, with a button to change the
 * date. It keeps no state: the form passes the date in, the calendar opens on it, and the day
 * picked goes back through `onSelectDate`.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { Member } from '@/records/member';
import { Color, Layout, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { Parser } from '@/utils/Parser';

import { Counterpart } from '../Counterpart';

interface Props {
  targetUser?: Partial<Member>;
  classItem: EscrowClass;
  /**
   * The lesson's number within the plan, shown before the total: with plan 2, number 3 and 8
   * lessons it reads '2개월' and '3/8회차'. Without a plan the month is left out and the total is 0.
   */
  sessionReportSeq: number;
  /**
   * Takes the count away, as a trial class does; the date stays.
   */
  isMakeupClass: boolean;
  /** YYYY-MM-DD */
  lessonDate: string;
  onSelectDate: (date: string) => void;
}

/** To whom a journal goes, and about which lesson. */
export function EscrowTargetUserProfile({
  targetUser,
  classItem: { lessonType, plan },
  sessionReportSeq,
  isMakeupClass,
  lessonDate,
  onSelectDate,
}: Props) {
  const navigation = useAppNavigation();
  // The calendar bars future days, since a journal tells of a lesson that has been held.
  const chooseDate = () =>
    navigation.navigate('CalendarBottomSheetModal', {
      prevSelected: lessonDate,
      disableFutureSelect: true,
      onSelected: onSelectDate,
    });
  return (
    <Column style={styles.block}>
      <Counterpart user={targetUser} />
      <Column style={styles.facts}>
        {lessonType !== 'demo_class' && !isMakeupClass && (
          <Fact label="수업 회차">
            <Facts>
              {[
                !!plan?.seq && `${plan.seq}개월`,
                `${sessionReportSeq}/${plan?.totalSessionCount ?? 0}회차`,
              ]}
            </Facts>
          </Fact>
        )}
        <Row style={styles.row}>
          {/* By itself it takes the whole line on phones, and the button lies beyond the edge. */}
          <View style={Layout.fit}>
            <Fact label="수업일">{Parser.dottedDate(lessonDate)}</Fact>
          </View>
          <TextButton {...outline} isSmall title="수업일 변경" onPress={chooseDate} />
        </Row>
      </Column>
    </Column>
  );
}

const styles = {
  block: Style({ p: 16, g: 16, bgColor: Color.Grayscale_1 }),
  facts: Style({ px: 16, py: 12, g: 8, r: Radius.md, bgColor: Color.White }),
  row: Style({ flex: 'between' }),
};
