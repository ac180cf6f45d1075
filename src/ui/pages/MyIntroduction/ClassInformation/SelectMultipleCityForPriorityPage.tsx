/*
 * Lets the tutor tick up to seven cities across the regions handed in as parameters. The left
 * column picks the state, the right one lists its cities, and the footer shows each chosen city as
 * a bubble that removes it. The selection lives in this page's state and is changed through the
 * pure functions of priorityRegions. It leaves the page only with the button at the bottom, sorted
 * by the code table, so going back another way reports nothing.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { TutorRegion } from '@/records/tutor';
import { useSystemCode } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { LabelBubble } from '@/ui/components/checkboxes/LabelBubble';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { CityItem } from '@/ui/components/regions/CityItem';
import { TickList } from '@/ui/components/regions/TickList';
import { TownItem } from '@/ui/components/regions/TownItem';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import {
  citiesToOffer,
  cityCountOf,
  inTableOrder,
  isChosen,
  MOST_CITIES,
  withCity,
  withoutCity,
} from './priorityRegions';

/**
 * One shared list, so that missing parameters give the same reference on each render and the
 * memoized rows stay as they are.
 */
const none: TutorRegion[] = [];
/**
 * An empty short name falls back to the full name too, not just a missing one.
 */
const labelOf = ({ shortName, name }: TutorRegion) => shortName || name;

export default function SelectMultipleCityForPriorityPage() {
  const {
    targetAddresses = none,
    initialValue = none,
    onComplete,
  } = useCheckedParams<'SelectMultipleCityForPriorityPage'>();
  const { answerAndClose } = useAnswer();
  const { states } = useSystemCode();
  const { toast, showToast } = usePageToast();
  // The parameter is read for the first render only; from then on the selection is the page's own.
  // The helpers return new arrays, so the caller's list is not changed.
  const [selection, setSelection] = useState<readonly TutorRegion[]>(initialValue);
  const [shownId, show] = useState<string>();

  // The ticked set below holds the row objects themselves, so they must keep their identity
  // between renders.
  const rows = useMemo(
    () => targetAddresses.map((state) => ({ name: labelOf(state), state })),
    [targetAddresses],
  );
  // Before the first press no id is set and the first row counts as shown. With no target regions
  // there is no row at all, and region is undefined.
  const shown = rows.find(({ state }) => state.id === shownId) ?? rows[0];
  const region = shown?.state;
  // A region with cities of its own offers just those; one without offers all the cities the code
  // table has for that state.
  const cities = useMemo(() => citiesToOffer(region, states), [region, states]);
  // The number of cities, not of states: two cities in one state and one in another give 3. A
  // state whose last city was removed stays in the selection and adds 0.
  const count = cityCountOf(selection);

  // The order of the checks matters. A chosen city is removed before the limit is looked at, so
  // with seven chosen a tick can still be taken away, while an eighth city gets the toast and
  // changes nothing. The limit runs over all states together, not per state.
  const press = useCallback(
    (city: (typeof cities)[number]) => {
      if (!region) return;
      if (isChosen(selection, region.id, city.id))
        return setSelection(withoutCity(selection, region.id, city.id));
      if (cityCountOf(selection) >= MOST_CITIES)
        return showToast(`${MOST_CITIES}개 이하로 선택해주세요.`);
      setSelection(withCity(selection, region, city));
    },
    [region, selection, showToast],
  );

  return (
    <PageView
      title="우선 홍보지역 선택"
      toast={toast}
      toastPosition={{ b: 72 }}
      style={styles.page}
    >
      <HeaderAction name="초기화" onPress={() => setSelection(none)} />
      <Text style={styles.notice}>
        원하시는 지역을 <Text style={styles.strong}>최대 {MOST_CITIES}곳</Text>까지 선택할 수
        있어요.
      </Text>
      <View style={styles.columns}>
        <View role="tablist" style={styles.states}>
          <TickList
            topOf={targetAddresses}
            rows={rows}
            ticked={new Set(shown && [shown])}
            item={CityItem}
            onPress={({ state }) => show(state.id)}
          />
        </View>
        <View style={Layout.fit}>
          <TickList
            topOf={region?.id}
            rows={cities}
            ticked={new Set(cities.filter(({ id }) => isChosen(selection, region!.id, id)))}
            item={TownItem}
            onPress={press}
          />
        </View>
      </View>
      {selection.length > 0 && (
        <View style={styles.footer}>
          <Row style={styles.caption}>
            <Text style={styles.captionText}>선택항목</Text>
            <Text style={styles.count}>{count}</Text>
          </Row>
          <ScrollView style={styles.chips} contentContainerStyle={styles.wrapping}>
            {selection.flatMap((state) =>
              (state.cities ?? []).map(({ id, name }) => (
                <LabelBubble
                  key={`${state.id}/${id}`}
                  name={`${labelOf(state)} ${name}`}
                  onPress={() => setSelection(withoutCity(selection, state.id, id))}
                />
              )),
            )}
          </ScrollView>
        </View>
      )}
      <TextButton
        title="선택 완료"
        style={styles.button}
        onPress={() => answerAndClose(() => onComplete?.(inTableOrder(selection, states)))}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  notice: Style({
    t: 'b2-r',
    tx: 'center',
    px: 16,
    py: 12,
    bgColor: Color.Grayscale_1,
    tColor: Color.Grayscale_7,
  }),
  strong: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  columns: { flex: 1, flexDirection: 'row' },
  states: Style({ w: 100, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, pt: 12, bt: 1, bgColor: Color.White }),
  caption: Style({ g: 4 }),
  captionText: Style({ t: 'c1-r' }),
  count: Style({ t: 'c1-r', tColor: Color.ZuzodiRizuz_D1 }),
  chips: { flexGrow: 0, maxHeight: 80 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  button: Style({ px: 16, py: 12 }),
} as const;
