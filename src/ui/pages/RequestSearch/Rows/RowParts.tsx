/*
 * Holds the parts that the wide row and the narrow card of a request share: the column of tags,
 * and lines of an icon with one line of text. Icon and text both ask `colorOf`, which pales once
 * `isDone` holds, so each line matches the rest of its request.
 */
import type { LessonRequest } from '@/records/request';
import { Color, Layout, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { isDone, regionNames, subjectNames, type Tag } from './rowTexts';

interface Props {
  request: LessonRequest;
}

/**
 * Titles serve as keys and so must differ within one request. They do: `tagsOf` gives at most one
 * tag for the state and one for the mark, with no title in common.
 */
export const Tags = ({ children }: { children: Tag[] }) => (
  <Column style={styles.tags}>
    {children.map((tag) => (
      <Label key={tag.title} {...tag} />
    ))}
  </Column>
);

export const colorOf = (request: LessonRequest) =>
  isDone(request) ? Color.Grayscale_5 : Color.Grayscale_7;

interface LineProps extends Props {
  icon: GlyphName;
  children: React.ReactNode;
}

/**
 * Text inside `children` that sets no color of its own takes this one.
 */
export const Line = ({ request, icon, children }: LineProps) => (
  <Row style={styles.line}>
    <VectorIcon name={icon} size={14} color={colorOf(request)} />
    <Text numberOfLines={1} style={[styles.text, { color: colorOf(request) }]}>
      {children}
    </Text>
  </Row>
);

/**
 * A line is left out together with its icon when the request has no subjects, or its address has
 * no state.
 */
export const LessonLines = ({ request }: Props) => (
  <>
    {request.subjects && (
      <Line request={request} icon="book">
        {subjectNames(request)}
      </Line>
    )}
    {request.address?.state && (
      <Line request={request} icon="location">
        {regionNames(request)}
      </Line>
    )}
  </>
);

const styles = {
  tags: Style({ item: 'end', g: 4 }),
  line: Style({ g: 6 }),
  text: [Layout.fit, Style({ t: 'c1-r' })],
};
