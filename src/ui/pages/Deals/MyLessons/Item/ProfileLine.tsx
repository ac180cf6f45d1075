/*
 * Describes the counterpart in a small line. MemberLine gets no name of its own; the nickname goes
 * in as the first fact instead, because the helpers count its length when they decide how much of
 * the other texts fits. A tutor reads separate facts with the date of the first lesson below, a
 * learner a single line.
 */
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { Color, Layout, Style } from '@/theme';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { Parser } from '@/utils/Parser';
import { getProfileInfoTextFromRequestTutor } from '@/utils/profileInfo';

import { factsForTutor, textForLearner } from './profileLine';

interface Props {
  deal: LessonMatching;
  counterpart: Partial<Member>;
  isTutor: boolean;
}

/** With whom the lessons are. */
export function ProfileLine({ deal, counterpart, isTutor }: Props) {
  const { request, tutor } = deal.offer ?? {};
  const { nickname = '' } = counterpart;
  // For a tutor the tutor's side is left out, so the texts rest on the request alone.
  const info = getProfileInfoTextFromRequestTutor(true, request, isTutor ? undefined : tutor);
  // textForLearner joins its two texts with a space even when both are empty; trimming turns that
  // lone space into an empty string.
  return (
    <MemberLine
      user={counterpart}
      size={24}
      name={null}
      facts={
        isTutor ? (
          <>
            <Facts isSmall>{factsForTutor(nickname, info)}</Facts>
            {!!deal.firstLessonDate && (
              <Text style={styles.date}>{Parser.formatDate(deal.firstLessonDate)}</Text>
            )}
          </>
        ) : (
          <Facts isSmall numberOfLines={1}>
            {[nickname, textForLearner(nickname, info).trim()]}
          </Facts>
        )
      }
      style={Layout.fit}
    />
  );
}

const styles = {
  date: Style({ t: 'c2-r', mt: 2, tColor: Color.Grayscale_5 }),
};
