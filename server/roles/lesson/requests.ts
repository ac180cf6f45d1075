import type { LessonRequestBody } from '@/records/request';
import { namedAddress, namedGrade, namedSubjects } from '../../codes';
import type { Account } from '../../records/account';
import type { StoredRequest } from '../../records/request';
import type { Town } from '../../town';

/** The written form names grade, subjects and region by id; the stored one knows their names. */
export function fromWritten(written: LessonRequestBody): Partial<StoredRequest> {
  const { title, requirementState, gender, canOfflineClass, canOnlineClass } = written;
  const { extraSchedule, budgetPrice, requestComment } = written;
  const days = Object.entries(written).filter(([key]) => /^\w{3}Schedule$/.test(key));
  const told = {
    ...(Object.fromEntries(days) as Partial<StoredRequest>),
    title,
    requirementState,
    gender,
    canOfflineClass,
    canOnlineClass,
    extraSchedule,
    budgetPrice,
    requestComment,
    subjects: written.subjectIds ? namedSubjects(written.subjectIds) : written.subjects,
    address: written.address && namedAddress(written.address),
    ...(written.lessonGradeId !== undefined &&
      namedGrade(written.lessonGradeId, written.lessonGradeDepartmentId)),
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value !== undefined));
}

export function addRequest(town: Town, owner: Account, written: LessonRequestBody): StoredRequest {
  const now = new Date().toISOString();
  return town.requests.add({
    title: '공고 제목없음',
    requirementState: 'thinking',
    canOfflineClass: false,
    canOnlineClass: false,
    subjects: [],
    ...fromWritten(written),
    paymentMethod: written.paymentMethod,
    id: String(town.nextId()),
    userId: owner.id,
    viewCount: 0,
    seenBy: [],
    createdAt: now,
    updatedAt: now,
  });
}
