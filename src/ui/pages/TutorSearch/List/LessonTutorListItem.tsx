/*
 * Draws one tutor as a list row: the picture on one side, and beside it the nickname, a mark for
 * verified tutors, a line on studies, the subjects and the labels. The tutor's fields are the
 * props themselves, so callers spread the record into the element. It keeps no state and handles
 * no press; the lists that use it do that through onRowPress.
 */
import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { isVerifiedTutor } from '@/rules/tutor';
import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { RectProfileImage } from '@/ui/components/images/RectProfileImage';
import { AuthIcon } from '@/ui/components/labels/AuthFlag';
import { TutorLabels } from '@/ui/components/labels/TutorLabels';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { studiesLine } from './tutorTexts';

/** A tutor at a glance: who it is, what is taught, and what speaks for this one. */
export function LessonTutorListItem(tutor: LessonTutor) {
  const { user, classInfo } = tutor;
  // classInfo may be missing, in which case the parser is handed undefined. An empty result hides
  // the whole line of subjects, its book icon included.
  const subjects = Parser.convertSubjectToString(classInfo?.subjects, {
    checkSpecialized: true,
    size: 3,
  });
  return (
    <Row style={styles.row}>
      <RectProfileImage user={user} size={92} />
      <View style={styles.texts}>
        <Row style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {user?.nickname}
          </Text>
          {isVerifiedTutor(tutor) && <AuthIcon isAuth />}
        </Row>
        <Text numberOfLines={1} style={styles.line}>
          {studiesLine(tutor)}
        </Text>
        {!!subjects && (
          <Row style={styles.subjects}>
            <VectorIcon name="book" size={14} color={Color.Grayscale_6} />
            <Text numberOfLines={1} style={[styles.line, Layout.fit]}>
              {subjects}
            </Text>
          </Row>
        )}
        <Row style={styles.labels}>
          <TutorLabels {...tutor} />
        </Row>
      </View>
    </Row>
  );
}

/**
 * The name may shrink, so a long nickname is cut on its single line and leaves room for the
 * verified mark beside it.
 */
const styles = {
  row: Style({ item: 'start', px: 15, py: 12, g: 12 }),
  texts: [Layout.fit, Style({ g: 3 })],
  head: Style({ g: 4 }),
  name: [Style({ t: 'h3-b', tColor: Color.Grayscale_9 }), { flexShrink: 1 }],
  line: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  subjects: Style({ g: 4 }),
  labels: Style({ wrap: true, g: 4, mt: 2 }),
};
