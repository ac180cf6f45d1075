import {
  classNameOf,
  getEscrowPlanRoundCount,
  getEscrowSubjects,
  isEndingRequested,
} from './class';

test('a class that is not there yet', () => {
  expect(getEscrowPlanRoundCount({})).toBe(0);
  expect(getEscrowSubjects(undefined)).toBe('');
});

test('a class is named after the other side', () => {
  const offer = {
    id: 1,
    tutor: { id: 2, user: { id: 2, nickname: '민지쌤' } },
    request: { id: 3, user: { id: 3, nickname: '서준맘' } },
  };
  expect(classNameOf({ offer }, { isTutor: true })).toBe('서준맘');
  expect(classNameOf({ offer }, { isTutor: false })).toBe('민지쌤');
  expect(classNameOf({ title: '수학', offer }, { isTutor: false })).toBe('수학');
});

test('who has asked for an end', () => {
  const canceled = { escrowCanceledAt: '2027-01-01' };
  expect(isEndingRequested(canceled, { isTutor: false })).toBe(true);
  expect(isEndingRequested(canceled, { isTutor: true })).toBe(false);
  expect(isEndingRequested({ ...canceled, finishedAt: '2027-01-02' }, { isTutor: false })).toBe(
    false,
  );
});
