/*
 * Asks for the member counts when the component mounts and returns them as display texts. The
 * texts live in shared atoms, so they outlast the component.
 */
import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { StartApiService } from '@/services/StartApiService';
import { TuteeCount, TutorCount } from '@/state/atoms/session';

import type { Counts } from './layout';
import { memberCountText } from './memberCount';

/** How many members the tiles boast of; small numbers leave the earlier texts. */
export function useMemberCounts(): Counts {
  const [tutees, setTutees] = useAtom(TuteeCount);
  const [tutors, setTutors] = useAtom(TutorCount);
  useEffect(() => {
    void StartApiService.getMemberCount().then((answer) => {
      if (!answer.isSuccess) return;
      const { tuteeCount = 0, parentCount = 0, tutorCount = 0 } = answer;
      // Students and parents count together: 6,000 and 5,000 make 11,000 and read "1만", though
      // neither would show alone.
      const learners = memberCountText(tuteeCount + parentCount);
      const teachers = memberCountText(tutorCount);
      if (learners) setTutees(learners);
      if (teachers) setTutors(teachers);
    });
  }, [setTutees, setTutors]);
  return { tutees, tutors };
}
