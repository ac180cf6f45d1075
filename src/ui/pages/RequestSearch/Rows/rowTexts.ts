import type { LessonRequest } from '@/records/request';
import { Color } from '@/theme';
import { GetGender } from '@/utils/labels';

export interface Tag {
  title: string;
  color: string;
  fontColor: string;
}

const plain = { color: Color.Grayscale_2, fontColor: Color.Grayscale_7 };

const states: Record<string, Tag | undefined> = {
  needed: { title: '과외 급함', color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov },
  thinking: { title: '과외 고민중', color: Color.VelmosBlue_L3, fontColor: Color.VelmosBlue },
};

/** What there is between the request and the viewer: the first that holds. */
function markOf({ offer, isConfirmed, isChat }: LessonRequest): Tag | undefined {
  if (offer?.haveChatWithMe)
    return { title: '나와 상담중', color: Color.ZuzodiRizuz_L1, fontColor: Color.ZuzodiRizuz_D3 };
  if (offer?.canResendOffer) return { title: '다시제안가능', ...plain };
  if (isConfirmed) return { title: '읽음', ...plain };
  if (offer?.isOffering) return { title: '제안함', ...plain };
  if (isChat)
    return { title: '상담중', color: Color.ZuzodiRizuz_L2, fontColor: Color.ZuzodiRizuz_D2 };
}

/** How urgent the request is, and what there is between it and the viewer. */
export const tagsOf = (request: LessonRequest): Tag[] =>
  [
    states[request.requirementState ?? ''] ?? { title: '생각없음', ...plain },
    markOf(request),
  ].flatMap((tag) => tag ?? []);

/** Cards side by side have no word for a request that was closed, or an offer that was read. */
export const cardTagsOf = ({ requirementState, isConfirmed: _, ...request }: LessonRequest) =>
  tagsOf({ ...request, requirementState: requirementState === 'needed' ? 'needed' : 'thinking' });

/** The viewer has dealt with the request before. */
export const isDone = ({ alreadySeen, offer }: LessonRequest) => !!(alreadySeen || offer);

const gradeOf = ({ lessonGrade, user }: LessonRequest) => lessonGrade?.name ?? user?.grade?.name;

/** In the place of a nickname. */
export const namelessFacts = (request: LessonRequest) => [
  gradeOf(request),
  GetGender(request.gender, 'tutee'),
];

/** The student, and the parent who asks. */
export function studentFacts(request: LessonRequest) {
  const { lessonGradeDepartment, user } = request;
  return [
    gradeOf(request),
    lessonGradeDepartment?.name,
    GetGender(request.gender),
    user?.userRole === 'parent' && GetGender(user.gender === 'M' ? 'M' : 'F', 'parent'),
  ];
}

export const subjectNames = ({ subjects = [] }: LessonRequest) =>
  subjects
    .map(({ name }) => name)
    .filter(Boolean)
    .join(', ');

export const regionNames = ({ address }: LessonRequest) =>
  [address?.state?.shortName, address?.city?.name, address?.town?.name].join(' ');
