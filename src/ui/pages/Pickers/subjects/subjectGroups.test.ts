/*
 * Covers the three rules behind the subject picker: which band a grade falls in, which groups an
 * audience sees, and how a search gathers subjects.
 */
import type { SubjectGroup } from '@/records/codes';

import { gradeGroupOf, groupsFor, searchSubjects } from './subjectGroups';

test('puts each grade into its school years', () => {
  // Grades from both sides of each border: 1|2, 5|6, 8|9, 14|15 and 15|16. `undefined` counts as
  // 0.
  const grades = [undefined, 0, 1, 2, 5, 6, 8, 9, 14, 15, 16, 17, 99];
  expect(grades.map((id) => gradeGroupOf(id))).toEqual([1, 1, 1, 2, 2, 3, 3, 4, 4, 5, 1, 1, 1]);
});

/**
 * A group without marks is open to everyone; its name is the one excluded in the third row.
 */
const group = (marks: Partial<SubjectGroup>) => ({ name: '국어', subjects: [], ...marks });

// Role with exact grade, or the band alone, is enough. Grade 5 lies in band 2, so a group marked
// grade 3, band 2 shows by its band, and one marked grade 5, band 4 by its grade. In the last row
// neither fits.
test.each<[boolean, Partial<SubjectGroup>, Parameters<typeof groupsFor>[1]]>([
  [true, {}, { userRole: 'tutor' }],
  [true, {}, { userRole: 'tutee', lessonGradeId: 5 }],
  [false, {}, { userRole: 'tutee', excludeSubjectGroupNames: ['국어'] }],
  [true, { userRole: 'tutee', lessonGradeGroupId: 1 }, { userRole: 'tutor' }],
  [true, { userRole: 'tutee', lessonGradeGroupId: 1 }, { userRole: 'tutor', lessonGradeId: 16 }],
  [true, { userRole: 'tutor' }, { userRole: 'tutee' }],
  [
    true,
    { userRole: 'tutee', lessonGradeId: 3, lessonGradeGroupId: 2 },
    { userRole: 'tutee', lessonGradeId: 5 },
  ],
  [
    true,
    { userRole: 'tutee', lessonGradeId: 5, lessonGradeGroupId: 4 },
    { userRole: 'tutee', lessonGradeId: 5 },
  ],
  [false, { userRole: 'tutor', lessonGradeGroupId: 4 }, { userRole: 'tutee', lessonGradeId: 5 }],
  [false, { userRole: 'tutee', lessonGradeGroupId: 4 }, { userRole: 'tutee', lessonGradeId: 5 }],
])('shows it: %s, a group %j to %j', (isShown, marks, audience) => {
  expect(groupsFor([group(marks)], audience)).toHaveLength(isShown ? 1 : 0);
});

test('finds each subject once, whatever the case of its letters', () => {
  const toeic = { id: '1', name: 'TOEIC' };
  const groups = [
    group({ subjects: [toeic, { id: '2', name: '수학' }] }),
    group({ subjects: [{ id: '3', name: 'Toeic 회화' }, toeic] }),
  ];
  // The second `toeic` has a known id and is dropped; the rest keep the order in which they were
  // met.
  expect(searchSubjects(groups, 'toe')).toEqual([
    { code: '1', name: 'TOEIC', data: toeic },
    { code: '3', name: 'Toeic 회화', data: groups[1].subjects[0] },
  ]);
});
