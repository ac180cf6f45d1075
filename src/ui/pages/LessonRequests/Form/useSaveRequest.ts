import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest, LessonRequestBody } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { requestAdded, requestModified } from '@/state/changes/requests';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { requests } from '@/state/records';
import { saveSafePaymentRequest } from '@/state/session/consents';
import { useLoginUser } from '@/state/session/useLoginUser';
import { pause } from '@/platform/pause';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { Utility } from '@/utils/Utility';

import { changedRequest, type OpenedRequest, type RequestForm, writtenForm } from './requestForm';

/** The changed request is on the page beneath by then. */
const DELAY_BEFORE_RETURNING = 1000;

/** Creates or changes the request, and goes on to its page. */
export function useSaveRequest(opened: OpenedRequest) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });

  const userId = user?.id ?? '';
  const post = useSentOnce<LessonRequestBody, LessonRequest>({
    async send(body) {
      const { request: stored, ...answer } = await LessonRequestApiService.Add(userId, body);
      return { ...answer, stored };
    },
    async find({ title, requestComment }) {
      const answer = await LessonRequestApiService.GetMyRequests(userId);
      const isPosted = (one: LessonRequest) =>
        !requests.get(one.id) && one.title === title && one.requestComment === requestComment;
      return answer.isSuccess ? (answer.requests?.find(isPosted) ?? null) : undefined;
    },
    findsNewOnly: true,
    onFailed: sayRefusal,
  });
  const add = async (form: RequestForm) => {
    const request = await post(writtenForm(form, opened));
    if (!request) return false;
    requestAdded(request, user?.isAuth);
    if (request.paymentMethod === 'escrow') void saveSafePaymentRequest();
    // In the middle: a sheet with its buttons at the bottom follows while the toast still stands.
    Utility.NormalToast('등록되었습니다.', 0);
    navigation.replace('LessonRequestDetailPage', { lessonRequest: request, isCreated: true });
    return true;
  };

  const modify = async (form: RequestForm) => {
    // Since it was opened it may have been changed, or closed, on another device.
    const known = await LessonRequestApiService.GetDetail({ requestId: opened.id!, userId });
    if (!known.isSuccess || !known.item) return sayRefusal(known);
    const answer = await LessonRequestApiService.Modify(changedRequest(form, opened, known.item));
    const { isSuccess, request } = answer;
    if (!isSuccess || !request) return sayRefusal(answer);
    requestModified(request);
    await pause(DELAY_BEFORE_RETURNING);
    const isLeaving = !navigation.isFocused();
    navigation.goBack();
    // Who is leaving, or has left, is told where they are.
    if (isLeaving) Utility.NormalToast('공고가 수정되었습니다.');
    else
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: request, isModified: true });
    return true;
  };

  return useSaveOnce('saveLessonRequest', opened.id ? modify : add);
}
