/*
 * Draws one subject as a row with its name and a checkbox, marking the searched part of the name.
 * The search ignores case, so the keyword is first turned into the spelling found in the name.
 */
import { Color, Font, Space, Style } from '@/theme';
import { CheckBox } from '@/ui/components/checkboxes/CheckBox';
import { Row } from '@/ui/components/layout/Row';
import { HighlightText } from '@/ui/components/text/HighlightText';

import type { SubjectChoice } from './subjectGroups';

interface Props extends SubjectChoice {
  /** Marked in the name. */
  keyword?: string;
  selectColor?: string;
  unselectColor?: string;
}

const row = Style({ px: Space.lg, py: Space.xl, by: 1 });
const lines = { borderTopColor: Color.White, borderBottomColor: Color.Grayscale_2 };
const marked = { color: Color.ZuzodiRizuz_D1 };

/** The keyword as the name writes it. */
function writtenIn(name: string, keyword = '') {
  // For 'TOEIC' and 'toe' the place is 0 and the slice gives 'TOE'. An empty or missing keyword is
  // found at 0 with length 0, so nothing is marked.
  const at = name.toLowerCase().indexOf(keyword.toLowerCase());
  return at < 0 ? '' : name.slice(at, at + keyword.length);
}

export function SubjectItem({
  name,
  selected,
  disabled,
  keyword,
  selectColor = Color.Grayscale_8,
  unselectColor = Color.Grayscale_6,
}: Props) {
  // Being disabled outranks this colour for the name; the checkbox still takes `selectColor`.
  const color = selected ? selectColor : unselectColor;
  return (
    <Row style={[row, lines]}>
      <HighlightText
        text={name}
        highlight={writtenIn(name, keyword)}
        numberOfLines={1}
        style={[Font.defaultStyle.Body1, { flex: 1, color: disabled ? Color.Grayscale_3 : color }]}
        hightlihgtStyle={marked}
      />
      <CheckBox selected={selected} selectColor={selectColor} />
    </Row>
  );
}
