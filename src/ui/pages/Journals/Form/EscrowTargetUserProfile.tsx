import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { Member } from '@/records/member';
import { Color, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  targetUser?: Partial<Member>;
  classItem: EscrowClass;
  sessionReportSeq: number;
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
  const chooseDate = () =>
    navigation.navigate('CalendarBottomSheetModal', {
      prevSelected: lessonDate,
      disableFutureSelect: true,
      onSelected: onSelectDate,
    });
  return (
    <Column style={styles.block}>
      <MemberLine user={targetUser} />
      <Column style={styles.facts}>
        {lessonType !== 'demo_class' && !isMakeupClass && (
          <Row style={styles.row}>
            <Text style={styles.label}>수업 회차</Text>
            {!!plan?.seq && (
              <>
                <Text style={styles.value}>{`${plan.seq}개월`}</Text>
                <Divider height={12} />
              </>
            )}
            <Text style={styles.value}>
              {`${sessionReportSeq}/${plan?.totalSessionCount ?? 0}회차`}
            </Text>
          </Row>
        )}
        <Row style={styles.row}>
          <Text style={styles.label}>수업일</Text>
          <Text style={[styles.value, styles.date]}>{Parser.dottedDate(lessonDate)}</Text>
          <TextButton
            title="수업일 변경"
            isOutline
            buttonColor={Color.Grayscale_3}
            textColor={Color.Grayscale_7}
            buttonStyle={styles.button}
            textStyle={styles.buttonText}
            onPress={chooseDate}
          />
        </Row>
      </Column>
    </Column>
  );
}

const styles = {
  block: Style({ p: 16, g: 16, bgColor: Color.Grayscale_1 }),
  facts: Style({ px: 16, py: 12, g: 8, r: Radius.md, bgColor: Color.White }),
  row: Style({ g: 8, minH: 32 }),
  label: Style({ t: 'b1-r', w: 72, tColor: Color.Grayscale_5 }),
  value: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  date: Style({ grow: 1 }),
  button: Style({ px: 10, py: 5 }),
  buttonText: Style({ t: 'c1-r' }),
};
