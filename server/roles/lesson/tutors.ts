import type { LessonTutor } from '@/records/tutor';
import type { Account } from '../../records/account';
import { patchTutor, type StoredTutor } from '../../records/tutor';
import type { Town } from '../../town';

export function addTutor(town: Town, owner: Account, written: Partial<LessonTutor>): StoredTutor {
  return town.tutors.add({
    ...patchTutor(
      {
        id: owner.id,
        lessonRequirementState: 'needed',
        classInfo: {},
        matchingCareers: [],
        etcCareers: [],
      },
      written,
    ),
  });
}
