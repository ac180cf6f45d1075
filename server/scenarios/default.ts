import type { Town } from '../town';
import type { Person } from '.';
import { addMember } from './build';

export const people: Person[] = [
  { role: '선생님', name: '민지쌤', phoneNumber: '01000000101' },
  { role: '학생', name: '고래밥', phoneNumber: '01000000201' },
  { role: '학부모', name: '서준맘', phoneNumber: '01000000301' },
];

export function fill(town: Town) {
  addMember(town, 'tutor', { id: '101', nickname: '민지쌤', phoneNumber: '01000000101' });
  town.tutors.add({
    id: '101',
    classInfo: {},
    matchingCareers: [],
    etcCareers: [],
    lessonRequirementState: 'needed',
  });
  addMember(town, 'tutee', { id: '201', nickname: '고래밥', phoneNumber: '01000000201' });
  addMember(town, 'parent', { id: '301', nickname: '서준맘', phoneNumber: '01000000301' });
}
