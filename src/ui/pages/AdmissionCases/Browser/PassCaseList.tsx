/*
 * Shows one department as a card: its university and name, a bookmark heart, and a table with one
 * line for each case. Touching the card opens the page of the department with the ids and names
 * taken from the item, while the heart toggles the bookmark instead. Head and cases go through the
 * same line component, which keeps their columns aligned.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { PassCaseDepartment } from '@/records/passCase';
import { Color, Layout, Radius, Style } from '@/theme';
import { PressArea } from '@/ui/components/buttons/PressArea';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { getUniversityAndCampus } from '@/utils/universityText';
import { Utility } from '@/utils/Utility';

import { BookmarkHeart } from '../BookmarkHeart';
import { useBookmark } from '../useBookmark';

/**
 * The order is shared by three places: these titles, the `cells` built for each case, and
 * `widths`. Move a column in all of them together.
 */
const titles = ['학번', '학교', '전형', '성적', '합격여부'];

/**
 * Columns have no identity but their position, so the index serves as key. `widths` comes after
 * the cell style and so wins over it; for columns 1, 3 and 4 it yields undefined and the plain
 * style remains.
 */
const Line = ({ cells, isHead }: { cells: (string | undefined)[]; isHead?: boolean }) => (
  <Row style={[styles.line, isHead && styles.head]}>
    {cells.map((cell, column) => (
      <Text
        key={column}
        numberOfLines={1}
        style={[styles.cell, widths[column], isHead && styles.headText]}
      >
        {cell}
      </Text>
    ))}
  </Row>
);

/** A department with a small table of its cases. */
export function PassCaseList({ item }: { item: PassCaseDepartment }) {
  // Without a list the table shows its head alone.
  const { univInfo, isBookmark, list = [] } = item;
  const navigation = useAppNavigation();
  const toggle = useBookmark(Utility.Toast);
  // The empty object is needed, since taking `campus` out of an undefined `univInfo` would throw.
  const { campus } = univInfo ?? {};
  // Used by the card and by the column with the names. Parts that the item lacks are passed as
  // undefined, and the page gets the bookmark as it stands at the moment of the touch.
  const open = () =>
    navigation.navigate('PassCaseExamplePage', {
      univName: univInfo?.name,
      univId: univInfo?.id,
      campusId: campus?.id,
      univDept: campus?.department?.name,
      deptId: campus?.department?.id,
      isBookMark: isBookmark,
    });
  return (
    <PressArea style={styles.card} onPress={open}>
      <Row style={styles.top}>
        <Column style={Layout.fit} onPress={open}>
          <Text style={styles.university}>{getUniversityAndCampus(univInfo)}</Text>
          <Text style={styles.department}>{campus?.department?.name}</Text>
        </Column>
        <BookmarkHeart isOn={isBookmark} onPress={() => toggle(item)} />
      </Row>
      <Line isHead cells={titles} />
      {list.map(({ id, univGrade, highschoolType, passTypeInCase, score, passResult }) => (
        <Line
          key={id}
          cells={[String(univGrade?.id ?? ''), highschoolType, passTypeInCase, score, passResult]}
        />
      ))}
    </PressArea>
  );
}

/**
 * These styles and `widths` stand below the components that use them, which works because they are
 * read only at render time.
 */
const styles = {
  card: Style({ mx: 16, my: 6, pb: 8, b: 1, r: Radius.md, bColor: Color.Grayscale_2 }),
  top: Style({ item: 'start', p: 16, g: 12 }),
  university: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  department: Style({ t: 'h3-b', mt: 2, tColor: Color.Grayscale_9 }),
  line: Style({ px: 8, py: 8, g: 8 }),
  head: { backgroundColor: Color.Grayscale_1 },
  cell: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.Grayscale_8 }),
  headText: { color: Color.Grayscale_6 },
};

/** Of the first columns; the others share the rest evenly. */
const widths = [
  { flexGrow: 0, flexBasis: 28, textAlign: 'center' },
  undefined,
  // Names such as "학생부교과" and "학생부종합" differ in their last letters alone.
  { flexGrow: 1.25 },
] as const;
