/*
 * Loads all cases of one department and shows them in groups, one for each year of entry, below a
 * header given by the caller. A refused answer or failed load shows a notice in place of the
 * groups. Each case takes two rows of two facts, and the head of each group is built from the same
 * pairs so that the labels match the facts beneath.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PassCase } from '@/records/passCase';
import { PassCaseApiService } from '@/services/PassCaseApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color, Layout, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';

interface Props {
  deptId: number;
  /**
   * Placed inside the scroll view, so it scrolls away with the cases, and it shows while they load
   * or when loading fails.
   */
  tabHeader: ReactNode;
}

/** The cases of a department by the years of entry. */
export function PassCaseDetailTab({ deptId, tabHeader }: Props) {
  // The key carries the department, so that each one has its own result.
  const { data: groups, missing } = useSyncQuery(`deptId-${deptId}`, async ({ signal }) => {
    const answer = await PassCaseApiService.GetPassCaseByDept({ departmentId: deptId }, signal);
    // A successful answer without a list means no cases; an unsuccessful one goes to `refused`, so
    // it is not mistaken for an empty department.
    return answer.isSuccess ? (answer.list ?? []) : refused(answer);
  });
  // Until the groups arrive only the header shows. Stripes start anew in each group: index 0 is
  // plain, 1 grey, 2 plain again.
  return (
    <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
      {tabHeader}
      {missing && <NotLoaded {...missing} />}
      {groups?.map(({ univGrade, list = [] }) => (
        <View key={univGrade?.id} style={styles.group}>
          <Row style={styles.heading}>
            <Text role="heading" aria-level={3} style={styles.year}>
              {univGrade?.name}
            </Text>
            <Text style={styles.source}>출처: 벨모과외</Text>
          </Row>
          <View style={styles.head}>
            <Pair isHead left="학교" right="전형" />
            <Pair isHead left="성적" right="합격여부" />
          </View>
          {list.map((one, index) => (
            <Case key={one.id} {...one} isGrey={index % 2 === 1} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Both halves share one style, so the middle line falls at the same place in the head and in each
 * case.
 */
const Pair = ({ left, right, isHead }: { left?: string; right?: string; isHead?: boolean }) => (
  <Row style={styles.pair}>
    <Text style={[styles.fact, isHead && styles.headText]}>{left}</Text>
    <Text style={[styles.fact, isHead && styles.headText]}>{right}</Text>
  </Row>
);

/**
 * The order of the facts must follow the head: school and admission type first, then score and
 * result. `!!` turns an empty spec into false, because a bare text may not stand directly in a
 * View.
 */
const Case = ({
  highschoolType,
  passTypeInCase,
  score,
  passResult,
  spec,
  isGrey,
}: PassCase & { isGrey: boolean }) => (
  <View style={[styles.case, isGrey && styles.grey]}>
    <Pair left={highschoolType} right={passTypeInCase} />
    <Pair left={score} right={passResult} />
    {!!spec && <Text style={styles.spec}>{`ㄴ스펙 : ${spec}`}</Text>}
  </View>
);

const styles = {
  // The last case must not end under the button.
  content: Style({ pb: 96 }),
  group: Style({ pb: 16, mb: 8, bb: 1, bColor: Color.Grayscale_2 }),
  heading: Style({ flex: 'between', px: 16, py: 12 }),
  year: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  source: Style({ t: 'c2-r', tColor: Color.Grayscale_5 }),
  head: Style({ px: 16, py: 8, g: 4, bgColor: Color.Grayscale_2 }),
  headText: { color: Color.Grayscale_7 },
  pair: Style({ item: 'start', g: 12 }),
  fact: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_9 })],
  case: Style({ px: 16, py: 12, g: 4 }),
  grey: Style({ by: 1, bColor: Color.Grayscale_2, bgColor: Color.Grayscale_1 }),
  spec: Style({ t: 'c1-r', mt: 2, tColor: Color.Grayscale_6 }),
};
