/*
 * Pins down the bodies built from the signup answers and the limit on specialised subjects. The
 * bodies pass through JSON before they are compared, so the expectations describe what would be
 * sent, not the objects in memory. The marking cases call the plain function directly, without
 * drawing a step.
 */
import { isOnlineOnly, signupTutor, signupUser } from './request';
import { markSpecialized } from './steps/specialized';

/**
 * JSON drops keys whose value is undefined, just as sending would.
 */
const sent = (value: object) => JSON.parse(JSON.stringify(value)) as object;

// No department is given, yet the campus in the body still carries a department object.
test('the introduction names every part of the school, typed in or not given', () => {
  const data = {
    marketingConsented: true,
    methods: ['online' as const],
    university: { id: 7, name: '벨모대학교' },
    universityCampus: { id: 0, name: '서울' },
    universityGrade: { id: 24, name: '24학번' },
    attendingState: 'rest' as const,
    payPrice: 40,
    subjectsForTutor: [{ id: '3', name: '수학', isSpecialized: true }],
    subjectDescriptions: '기초부터',
  };
  expect(sent(signupTutor(data))).toEqual({
    univInfo: {
      id: 7,
      name: '벨모대학교',
      campus: { id: 0, name: '서울', department: { id: 0, name: '' } },
    },
    attendingState: 'rest',
    univGradeId: 24,
    classInfo: {
      minPayPrice: 40,
      canOfflineClass: false,
      canOnlineClass: true,
      subjects: [{ id: '3', name: '수학', isSpecialized: true }],
      subjectDescription: '기초부터',
    },
  });
  expect(isOnlineOnly(data)).toBe(true);
  // A second method beside online is enough to turn the answer round.
  expect(isOnlineOnly({ ...data, methods: ['online', 'offline'] })).toBe(false);
});

test('the account carries its photo and no push token', () => {
  const data = {
    marketingConsented: false,
    phoneNumber: '01011112222',
    userRole: 'tutor' as const,
  };
  expect(sent(signupUser(data, { nickname: '민지', fileData: 'AAAA' }))).toEqual({
    phoneNumber: '01011112222',
    nickname: '민지',
    userRole: 'tutor',
    primaryProfileImage: { fileData: 'AAAA' },
  });
});

test('a fourth specialised subject is refused', () => {
  // Subjects 1 to 3 start marked, so marking 4 would make four and gives undefined. Unmarking 1
  // leaves two, and 4 then fits as the third.
  const subjects = ['1', '2', '3', '4'].map((id) => ({ id, name: id, isSpecialized: id !== '4' }));
  expect(markSpecialized(subjects, '4')).toBeUndefined();
  const two = markSpecialized(subjects, '1')!;
  expect(markSpecialized(two, '4')?.map(({ isSpecialized }) => isSpecialized)).toEqual([
    false,
    true,
    true,
    true,
  ]);
});
