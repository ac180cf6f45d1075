/*
 * Lists a class's payments and settlements, a slice at a time. Rows come from useClassList, are
 * cut to the current limit, then filtered by type, and each one left becomes a history item. A
 * tutor sees the total received above the list and has no filter; a parent gets chips to narrow
 * it. Loading trouble, an empty result and further rows each have their own element below the
 * list, with separate conditions.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import type { EscrowClass } from '@/records/escrow';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CustomIcon } from '@/ui/components/icons/CustomIcon';
import { InfoIcon } from '@/ui/components/icons/pictures';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import {
  type LabelSelectorItemProps,
  LabelSelectorItemWithBadge,
} from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { receivedOf } from '../classDetail';
import { LessonClassTransactionHistoryItem } from './LessonClassTransactionHistoryItem';
import type { ClassPart } from './types';

/**
 * Both the first limit and the step by which each press on the button for more raises it.
 */
const AT_ONCE = 30;

/**
 * Apart from 'all', the codes must equal the type of a transaction, since the filter compares them
 * directly.
 */
type Filter = 'all' | 'settlement' | 'payment';
/**
 * The entry marked as selected has to agree with the initial filter state, 'all'; otherwise the
 * highlighted chip and the list could differ at the start.
 */
const filters: { code: Filter; name: string; selected: boolean }[] = [
  { code: 'all', name: '전체', selected: true },
  { code: 'settlement', name: '정산내역', selected: false },
  { code: 'payment', name: '결제내역', selected: false },
];

/**
 * Fixes the colours once, so that the radio container can take it as its itemProvider. Defined at
 * module level, it remains the same component type across renders and is not remounted.
 */
const Chip = (props: LabelSelectorItemProps) => (
  <LabelSelectorItemWithBadge
    {...props}
    selectLabelColor={Color.White}
    unselectLabelColor={Color.Grayscale_7}
    unselectBorderColor={Color.Grayscale_7}
    unselectColor={Color.Grayscale_2}
  />
);

/**
 * Shown to a tutor once there is at least one row. The total comes from the class through
 * receivedOf, so neither the limit nor the filter affects it.
 */
const Received = ({ class_ }: { class_: EscrowClass }) => (
  <Box>
    <LabeledValueText label="정산받은 총 수업료">{Parser.won(receivedOf(class_))}</LabeledValueText>
    <Row style={styles.note}>
      <CustomIcon icon={InfoIcon} size={14} color={Color.Grayscale_5} />
      <Text style={styles.noteText}>
        첫 달 수업료는 매 회차별 수업료에서 벨모과외 이용요금이 제외된 후 정산됩니다.
      </Text>
    </Row>
  </Box>
);

/** All payments and settlements of the class. */
export function TransactionHistory({ class_, isTutor, counterpart }: ClassPart) {
  // rows is undefined until there is a list, which is different from an empty one: the empty view
  // needs a length of exactly 0. missing carries the props for NotLoaded when there is something
  // to report.
  const { rows, missing } = useClassList(classLists.transactions, class_.id);
  const [limit, setLimit] = useState(AT_ONCE);
  // Changes through the chips alone, which a tutor does not get, so for a tutor it stays 'all'.
  // Choosing a filter leaves the limit as it is.
  const [filter, setFilter] = useState<Filter>('all');
  // The limit counts rows before filtering. With 40 rows of which 5 among the first 30 are
  // payments, the payment filter shows those 5; the button for more remains, as 40 exceeds 30, and
  // a press raises the limit to 60 and takes in the rest.
  const shown = useMemo(
    () => rows?.slice(0, limit).filter(({ type }) => filter === 'all' || type === filter),
    [rows, limit, filter],
  );
  // Item keys join type and id, so a payment and a settlement with the same id do not clash; a row
  // without an id falls back to its index.
  return (
    <Section title={isTutor ? '정산완료 내역' : '정산/결제완료 내역'}>
      {!!rows?.length && isTutor && <Received class_={class_} />}
      {!!rows?.length && !isTutor && (
        <ChipLine style={styles.chips}>
          <RadioButtonContainer
            items={filters}
            itemProvider={Chip}
            itemContainerStyle={styles.chipRow}
            onItemSelected={({ code }) => setFilter(code)}
          />
        </ChipLine>
      )}
      <View>
        {shown?.map((transaction, index) => (
          <LessonClassTransactionHistoryItem
            key={`${transaction.type} ${transaction.id ?? index}`}
            isTutor={isTutor}
            transaction={transaction}
            classId={class_.id ?? 0}
            targetUser={counterpart}
          />
        ))}
      </View>
      {missing && <NotLoaded {...missing} />}
      {shown?.length === 0 && (
        <EmptyView
          picture={AppAssets.images.illustration.noWrite}
          title={`정산된 ${isTutor ? '내역' : '수업'}이 없어요`}
        />
      )}
      {!!rows && rows.length > limit && (
        <TextButton
          {...outline}
          isSmall
          title="내역 더 보기"
          onPress={() => setLimit(limit + AT_ONCE)}
        />
      )}
    </Section>
  );
}

const styles = {
  note: Style({ item: 'start', g: 4, pt: 12, bt: 1 }),
  noteText: Style({ t: 'c1-r', shrink: 1, tColor: Color.Grayscale_6 }),
  chips: Style({ mx: -16 }),
  chipRow: Style({ layout: ['row'], px: 11 }),
};
