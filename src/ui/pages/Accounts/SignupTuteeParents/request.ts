import type { SignupData } from '@/records/account';
import type { LessonPaymentMethod } from '@/records/request';
import type { WeekSchedule } from '@/records/schedule';
import type { UserRole } from '@/records/user';
import { offersSafePayment } from '@/rules/payment';
import { WeekSchedules } from '@/utils/format/lessons';

/** Whether the wizard, opened for that role, asks how lessons are to be paid. */
export const offersPaymentMethod = (openedFor: UserRole | undefined, data: SignupData): boolean =>
  offersSafePayment(openedFor, data.addressCity?.id);

const addressOf = ({ addressState, addressCity, addressTown }: SignupData) => ({
  state: addressState,
  city: addressCity,
  town: addressTown,
});

/** The account as the server takes it. What is unset stays away. */
export const signupUser = (data: SignupData, fcmToken?: string) => ({
  beforeUserId: data.beforeUserId,
  fcmToken,
  phoneNumber: data.phoneNumber,
  address: addressOf(data),
  gender: data.userRole === 'parent' ? data.parentsGender : data.gender,
  userRole: data.userRole,
});

/** The lesson request that is created with the account. */
export const signupRequest = (data: SignupData, paymentMethod?: LessonPaymentMethod) => ({
  userRole: data.userRole,
  lessonGradeId: data.lessonGrade,
  lessonGradeDepartmentId: data.lessonGradeDepartment,
  address: addressOf(data),
  gender: data.gender,
  requirementState: data.requirementState,
  canOnlineClass: data.methods?.includes('online') ?? false,
  canOfflineClass: data.methods?.includes('offline') ?? false,
  subjects: data.subjects,
  budgetPrice: data.budget,
  ...(Object.fromEntries(
    WeekSchedules.map(({ code }) => [
      `${code}Schedule`,
      data.weekSchedules?.includes(code) ?? false,
    ]),
  ) as WeekSchedule),
  extraSchedule: data.extraSchedule,
  requestComment: data.wish,
  paymentMethod,
});
