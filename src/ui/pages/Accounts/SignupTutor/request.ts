import type { SignupData } from '@/records/account';
import type { Id } from '@/utils/ids';

/** What the last step adds: neither is kept while the wizard goes on. */
export interface TutorProfile {
  nickname: string;
  fileData: string;
}

const named = (record?: { id: Id; name: string }) => ({
  id: record?.id ?? 0,
  name: record?.name ?? '',
});

/** Without in-person lessons the regions have no step. */
export const isOnlineOnly = ({ methods = [] }: SignupData): boolean =>
  methods.includes('online') && !methods.includes('offline');

export const signupUser = (data: SignupData, { nickname, fileData }: TutorProfile) => ({
  beforeUserId: data.beforeUserId,
  phoneNumber: data.phoneNumber,
  nickname,
  userRole: data.userRole,
  primaryProfileImage: { fileData },
});

/** The introduction that is created with the account. */
export const signupTutor = (data: SignupData) => ({
  univInfo: {
    ...named(data.university),
    campus: {
      ...named(data.universityCampus),
      department: named(data.universityDepartment),
    },
  },
  attendingState: data.attendingState,
  univGradeId: data.universityGrade?.id,
  highschool: data.highschool,
  classInfo: {
    minPayPrice: data.payPrice,
    payDescription: data.payPriceGuide,
    canOfflineClass: data.methods?.includes('offline') ?? false,
    canOnlineClass: data.methods?.includes('online') ?? false,
    addresses: data.addresses,
    subjects: data.subjectsForTutor,
    subjectDescription: data.subjectDescriptions,
  },
});
