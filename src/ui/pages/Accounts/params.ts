import type { LoginAccount, SignupData } from '@/records/account';
import type { LessonGradeDepartment } from '@/records/codes';
import type { SelectorItem } from '@/records/selection';
import type { Gender } from '@/records/user';
import type { Id } from '@/utils/ids';

export interface LoginByPhoneParams {
  /** Why the member who was signed out is suspended. */
  blackReason?: string;
  /** The member who was signed out is under 14. */
  showUnderAgePopup?: boolean;
}

export interface SelectLoginAccountParams {
  users: LoginAccount[];
}

export interface BlackAccountNoticeParams {
  blackReason?: string;
}

export interface ConsentForSignupParams {
  /** Digits only. */
  phoneNumber: string;
  /** A signed-in member opens an account of the other role. */
  addOtherAccount?: boolean;
}

export interface SelectSignupAccountTypeParams extends ConsentForSignupParams {
  marketingConsented: boolean;
}

export interface SelectParentsGenderParams {
  /** Gets nothing when the question was skipped. */
  onComplete: (gender?: Gender) => void;
}

export interface SignupTutorParams extends SelectSignupAccountTypeParams {
  /** What was answered before the browser loaded the page anew. */
  answers?: SignupData;
}

export interface SignupTuteeParentsParams extends SignupTutorParams {
  userRole: 'tutee' | 'parent';
  parentsGender?: Gender;
}

export interface LessonGradeDepartmentParams {
  title?: string;
  lessonGradeDepartments: LessonGradeDepartment[];
  initialValue?: SelectorItem<number>;
  onComplete: (item: SelectorItem<number>) => void;
}

export interface SignupCompleteTuteeParentsParams {
  requestId?: Id;
}

export interface ChangeAccountParams {
  /** The member may open an account of the other role, and has none yet. */
  canSignUpOtherAccount: boolean;
}

export interface ConfirmActiveTutorParams {
  /** Gets the id of the new introduction, or an empty text when the role stayed as it was. */
  onComplete: (tutorId: Id) => void;
}

export interface ExitUserNoticeParams {
  /** The reason in words, as the server keeps it. */
  type: string;
  ment: string;
}

export interface ExitStdRuleAgreeParams {
  onCancel?: () => void;
  /** The page that it is about. */
  page?: string;
}
