/*
 * Renders a radio group of two icon buttons that write the view straight into the filter, with no
 * picker in between. It takes the same filter and change as the other criteria, but draws its
 * whole row itself. For members who are not tutors it renders nothing.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { FilterChoice } from '@/ui/components/search/criteria';

/**
 * isGrid is the very value that is stored as gridView and compared with it.
 */
const modes = [
  { icon: 'grid', label: '격자로 보기', isGrid: true },
  { icon: 'list', label: '목록으로 보기', isGrid: false },
] as const;

/** Whether the results stand as cards side by side or as rows: a choice that tutors have. */
export function ViewModeRow({ filter, change }: FilterChoice<LessonRequestSearchFilter>) {
  const { isTutor } = useLoginUser();
  // An unset view counts as the grid, the same default that the search bar and the list use, so
  // the grid button shows as chosen before anyone has picked.
  const { gridView = true } = filter;
  return (
    isTutor && (
      <Row role="radiogroup" aria-label="보기 방식" style={styles.row}>
        <Text style={styles.title}>보기 방식</Text>
        {modes.map(({ icon, label, isGrid }) => {
          const isChosen = isGrid === gridView;
          return (
            <ThrottledPressable
              key={icon}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
              style={[styles.mode, isChosen && styles.chosen]}
              onPress={() => change({ gridView: isGrid })}
            >
              <VectorIcon
                name={icon}
                size={24}
                color={isChosen ? Color.ZuzodiRizuz_D1 : Color.Grayscale_5}
              />
            </ThrottledPressable>
          );
        })}
      </Row>
    )
  );
}

/**
 * In a button's style array chosen follows mode, so its background replaces the grey one.
 */
const styles = {
  row: Style({ px: 15, py: 12, g: 8, bb: 1, bColor: Color.Grayscale_2 }),
  title: [Layout.fit, Style({ t: 'b1-r' })],
  mode: Style({ layout: ['center'], w: 40, h: 40, r: 8, bgColor: Color.Grayscale_1 }),
  chosen: { backgroundColor: Color.ZuzodiRizuz_L2 },
};
