/*
 * Draws one admission story: a line about its writer, the kind of admission and the grades, then
 * the text, folded when it is long. The state of the writer's account decides how much is shown
 * and whether the line can be pressed. A blocked writer's story gives way to a notice, while that
 * of a deleted account stays readable without the nickname.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { PassNote } from '@/records/passCase';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Font, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { Facts } from '@/ui/components/text/Facts';
import { FoldButton } from '@/ui/components/text/FoldButton';
import { useFolded } from '@/ui/components/text/useFolded';
import { Parser } from '@/utils/Parser';

const SHOWN_LINES = 6;

/** How a tutor tells the way to the university. */
export function PassNoteItem({ item }: { item: PassNote }) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  // The line count and the line height must fit the text style below. fold is empty when there is
  // nothing to unfold, and then no button is drawn.
  const { folded, fold } = useFolded(SHOWN_LINES, Font.body1_line_height);
  const { user, univGrade, passCategory, passType, score, ment, createdAt } = item;
  // A note may come without a user, and the empty object lets the flags read as undefined.
  const { isBlock, deletedAt } = user ?? {};
  const lessonTutor = user?.tutors?.[0];
  // Any one of these keeps the tutor's page from opening, and tutors themselves can't open it from
  // here either. The value may be a date or a flag, so use it only as a truth test.
  const isClosed = isTutor || isBlock || user?.isBlockedMe || deletedAt || user?.isBlack;
  // With only a category '수시' this gives '수시' without a trailing space; with neither name it is
  // empty and '미입력' shows instead.
  const admission = [passCategory?.name, passType?.name].filter(Boolean).join(' ');

  return (
    <View style={styles.story}>
      <MemberLine
        user={user}
        size={24}
        name={null}
        onPress={
          lessonTutor && !isClosed
            ? () => navigation.navigate('LessonTutorDetailPage', { lessonTutor })
            : undefined
        }
        facts={
          <Facts isSmall>
            {[
              deletedAt ? undefined : isBlock ? '차단한 계정' : user?.nickname,
              !isBlock && univGrade?.name,
              !isBlock && Parser.convertDateTimeToDateFormat(createdAt, 'YY.MM.DD'),
            ]}
          </Facts>
        }
      />
      {isBlock ? (
        <BlockedText>글이에요.</BlockedText>
      ) : (
        <>
          <Box>
            <Fact label="전형">{admission || '미입력'}</Fact>
            <Fact label="성적">{score || '미입력'}</Fact>
          </Box>
          <Text {...folded} style={styles.text}>
            {ment}
          </Text>
          {fold && <FoldButton {...fold} />}
        </>
      )}
    </View>
  );
}

const styles = {
  story: Style({ px: 16, py: 20, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
};
