/*
 * Lists the points a member has gained, under a head with the level, the number of deals and the
 * sum of points. One membership record feeds both: its `pointList` becomes the rows, and the whole
 * record goes to `Head`. As the head belongs to the list, it scrolls along and also stays above
 * the picture that fills an empty list.
 */
import type { MembershipStatus } from '@/records/membership';
import { useMembership } from '@/state/hooks/useMembership';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { HistoryRow } from '@/ui/components/lists/HistoryRow';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { LevelCard } from '../shared/LevelCard';

/**
 * Takes its value as one string, so callers join number and unit in a template; written side by
 * side in JSX they would arrive as several children and not fit the type.
 */
const Fact = ({ label, children }: { label: string; children: string }) => (
  <LabeledValueText label={label} labelStyle={styles.label} childrenStyle={styles.value}>
    {children}
  </LabeledValueText>
);

function Head({ membership }: { membership: MembershipStatus }) {
  // Missing numbers show as 0, so a new member reads `0건` and `0점` rather than "undefined". A sum
  // of 12500 becomes `12,500점`.
  const { matchingCount = 0, point = 0 } = membership;
  return (
    <>
      <Column style={styles.top}>
        <LevelCard membership={membership}>
          <Column style={styles.facts}>
            <Fact label="성사 건수">{`${matchingCount}건`}</Fact>
            <Fact label="적립 점수">{`${Parser.numberWithCommas(point)}점`}</Fact>
          </Column>
        </LevelCard>
      </Column>
      <Text role="heading" aria-level={2} style={styles.heading}>
        점수 적립내역
      </Text>
      <Column style={styles.notes}>
        <DotText>최근 6개월간 적립내역입니다.</DotText>
        <DotText>
          {Parser.unbroken(
            '성사된 정규과외마다 첫 달 과외비의 25%가 멤버십 레벨 점수로 적립되며, 시범과외와 단기과외는 15%가 적립됩니다.',
          )}
        </DotText>
      </Column>
    </>
  );
}

/**
 * Derived from the record, where the list may be missing; `NonNullable` has to take that away
 * before an element can be picked.
 */
type Points = NonNullable<MembershipStatus['pointList']>[number];

/**
 * Stands outside the component, so the list gets the same function at each render and has no
 * reason from it to draw its rows again.
 */
const renderPoints = ({ item: { completedAt, nickname, point = 0 } }: { item: Points }) => (
  <HistoryRow createdAt={completedAt} amount={`+ ${Parser.numberWithCommas(point)}`}>
    {nickname}
  </HistoryRow>
);

/** The member's level, and the deals of late that led to it. */
export function MembershipPointListTab() {
  // Called for its effect alone: the result is not used here.
  useLoginUser({ needFetch: true });
  const { data: membership, missing } = useMembership({ isFresh: true });
  // This return has to stay below both hooks, as hooks must run in the same order at each render.
  // It also narrows the type: past it `membership` is there.
  if (missing) return <NotLoaded {...missing} title="멤버십 정보를 불러오지 못했어요" />;
  return (
    <List
      data={membership.pointList}
      renderItem={renderPoints}
      ListHeaderComponent={<Head membership={membership} />}
      ListEmptyComponent={
        <EmptyView
          picture={AppAssets.images.illustration._80.no_pass}
          title="멤버십 점수 적립내역이 없어요"
          text={'과외 성사등록을 진행하면 멤버십 점수가\n자동으로 적립돼요.'}
        />
      }
    />
  );
}

/**
 * The values are white and the labels pale, so both rely on the dark ground of `facts` to be
 * readable.
 */
const styles = {
  top: Style({ pt: 16 }),
  facts: Style({ mt: 12, p: 16, g: 8, r: Radius.md, bgColor: Color.Grayscale_8 }),
  label: { color: Color.Grayscale_4 },
  value: { color: Color.White },
  heading: Style({ t: 'h2-b', tx: 'center', mt: 32, tColor: Color.Grayscale_9 }),
  notes: Style({ m: 16, p: 16, g: 4, r: Radius.md, bgColor: Color.Grayscale_1 }),
};
