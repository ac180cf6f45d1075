import type { LessonGradeDepartment } from '@/records/codes';
import type { LessonRequest, LessonRequestBody } from '@/records/request';
import type { LoginUser, UserRole } from '@/records/user';
import { offersSafePayment } from '@/rules/payment';
import { withOwnChanges } from '@/utils/ownChanges';
import { Parser } from '@/utils/Parser';
import { firstFailure } from '@/utils/validation';

/** What the form was opened with; a request without an id is still to be created. */
export type OpenedRequest = Partial<LessonRequest>;

const editedFields = [
  'id',
  'title',
  'requirementState',
  'gender',
  'canOfflineClass',
  'canOnlineClass',
  'subjects',
  'address',
  'monSchedule',
  'tueSchedule',
  'wedSchedule',
  'thuSchedule',
  'friSchedule',
  'satSchedule',
  'sunSchedule',
  'extraSchedule',
  'budgetPrice',
  'requestComment',
  'paymentMethod',
] as const satisfies (keyof LessonRequest)[];

/** The request being written. Regions and subjects have their names, which the form shows. */
export type RequestForm = Pick<
  OpenedRequest,
  (typeof editedFields)[number] | 'lessonGradeId' | 'lessonGradeDepartmentId'
>;

const isNew = ({ id }: RequestForm) => !id;

const defaultTitle = () => `공고 ${Parser.getTodayDate()}`;

export const openRequest = (request: OpenedRequest | undefined): OpenedRequest =>
  request ?? { title: defaultTitle() };

/** Members start with the region where they live. */
export function startForm(
  opened: OpenedRequest,
  user: Pick<LoginUser, 'address'> | undefined,
): RequestForm {
  const form: RequestForm = {
    ...Object.fromEntries(editedFields.map((field) => [field, opened[field]])),
    title: opened.title ?? defaultTitle(),
    lessonGradeId: opened.lessonGrade?.id ?? opened.lessonGradeId,
    lessonGradeDepartmentId: opened.lessonGradeDepartment?.id ?? opened.lessonGradeDepartmentId,
  };
  if (form.address || !user?.address?.state) return form;
  return {
    ...form,
    address: user.address,
    requirementState: form.requirementState ?? 'thinking',
  };
}

/** How lessons are paid is settled when a request is created, and never changes. */
export const asksForPayment = (form: RequestForm, userRole: UserRole | undefined) =>
  isNew(form) && offersSafePayment(userRole, form.address?.city?.id);

/** A way to pay that is no longer offered is no longer chosen. */
export function changeForm(
  form: RequestForm,
  fields: Partial<RequestForm>,
  userRole: UserRole | undefined,
): RequestForm {
  const next = { ...form, ...fields };
  return isNew(next) && !asksForPayment(next, userRole)
    ? { ...next, paymentMethod: undefined }
    : next;
}

/** The first thing that is missing, from the top of the form down. */
export const checkForm = (form: RequestForm, userRole: UserRole | undefined) =>
  firstFailure(
    [form.requirementState, '과외 상태를 선택해주세요.'],
    [form.gender, '학생의 성별을 선택해주세요.'],
    [form.lessonGradeId, '학생의 학년을 선택해주세요.'],
    [form.canOfflineClass || form.canOnlineClass, '과외 방식을 선택해주세요.'],
    [form.subjects?.length, '과목을 선택해주세요.'],
    [form.address, '수업 지역을 선택해주세요.'],
    [
      Parser.convertWeekToLessonSchedule(form).length || form.extraSchedule,
      '수업 가능 일정을 선택해주세요.',
    ],
    [form.budgetPrice, '수업료 예산을 선택해주세요.'],
    [!asksForPayment(form, userRole) || form.paymentMethod, '결제 방식을 선택해주세요.'],
    [form.requestComment?.trim(), '요청사항을 입력해주세요.'],
  );

/** Asked only once all else is there: the button does not wait for it. */
export const checkTrack = (form: RequestForm, tracks: readonly LessonGradeDepartment[]) =>
  firstFailure([!tracks.length || form.lessonGradeDepartmentId, '학생의 계열을 입력해주세요']);

/** Regions and subjects go back as they were read, unless they were chosen anew. */
export function writtenForm(form: RequestForm, opened: OpenedRequest): LessonRequestBody {
  const { state, city, town } = form.address ?? {};
  const isNewAddress = form.address !== opened.address && state && city && town;
  return {
    ...form,
    title: form.title || '공고 제목없음',
    ...(form.subjects !== opened.subjects && { subjectIds: form.subjects?.map(({ id }) => id) }),
    ...(isNewAddress && { address: { stateId: state.id, cityId: city.id, townId: town.id } }),
  };
}

/** What was changed in the form, over what the request says by now. */
export const changedRequest = (form: RequestForm, opened: OpenedRequest, now: OpenedRequest) =>
  writtenForm(withOwnChanges(form, startForm(opened, undefined), startForm(now, undefined)), now);

const comparedFields = editedFields.filter(
  (field) => field !== 'extraSchedule' && field !== 'paymentMethod',
);

/** Whether leaving would lose more than a title. */
export function isWorthKeeping(form: RequestForm, opened: OpenedRequest): boolean {
  const { title, ...others } = form;
  if (Object.values(others).every((value) => value == null)) return false;
  return (
    form.lessonGradeId !== opened.lessonGrade?.id ||
    comparedFields.some((field) => form[field] !== opened[field])
  );
}

/** Up to 80 the amount is a limit; the rows above it speak for themselves. */
const HIGHEST_LIMIT = 80;

export const budgetLabel = ({ id, name }: { id: number; name: string }) =>
  id > HIGHEST_LIMIT ? name : `${name} 이하`;
