/*
 * Draws a request across the full width: picture, name with facts, and tags in the head, then the
 * lines on subjects and region. Both the sheet with one member's requests and the tab of offers
 * use it. Unlike the narrow card it takes its tags from `tagsOf`, so it also shows that a request
 * was closed or an offer read.
 */
import { View } from 'react-native';

import type { LessonRequest } from '@/records/request';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';

import { LessonLines, Tags } from './RowParts';
import { isDone, namelessFacts, studentFacts, tagsOf } from './rowTexts';

/** A request at a glance, as wide as the list. */
export function LessonRequestListItem(request: LessonRequest) {
  // The picture stands for the student, so its role is fixed to 'tutee' and its gender comes from
  // the request, even when `user` is a parent.
  const { user, gender } = request;
  // With a nickname, the facts on grade, gender and parent go below it; without one, only the
  // shorter `namelessFacts` show.
  const isGrey = isDone(request);
  return (
    <Column style={[styles.card, isGrey && styles.grey]}>
      <Row style={styles.head}>
        <CircleProfileImage user={{ userRole: 'tutee', gender }} size={40} />
        <View style={Layout.fit}>
          {user?.nickname ? (
            <>
              <Text numberOfLines={1} style={[styles.name, isGrey && styles.greyText]}>
                {user.nickname}
              </Text>
              <Facts style={[styles.facts, isGrey && styles.greyText]}>
                {studentFacts(request)}
              </Facts>
            </>
          ) : (
            <Facts style={styles.nameless}>{namelessFacts(request)}</Facts>
          )}
        </View>
        <Tags>{tagsOf(request)}</Tags>
      </Row>
      <LessonLines request={request} />
    </Column>
  );
}

/**
 * SelectUserLessonRequestModal reckons with a fixed height for this row, so margins, padding and
 * gaps can't change here alone. When grey, the border takes the color of the ground and so can't
 * be seen.
 */
const styles = {
  card: Style({ mx: 12, my: 4, p: 14, g: 6, b: 1, r: 8, bColor: Color.Grayscale_2 }),
  grey: { borderColor: Color.Grayscale_1, backgroundColor: Color.Grayscale_1 },
  head: Style({ item: 'start', g: 10, mb: 2 }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  facts: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  nameless: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
  greyText: { color: Color.Grayscale_5 },
};
