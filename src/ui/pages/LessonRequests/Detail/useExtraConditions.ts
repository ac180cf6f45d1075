/*
 * Opens the form for the extra conditions, either from a button or through an invitation shown
 * shortly after a request was created. Both ways share `openForm` and differ in what follows
 * saving: the button leads to a toast, the invitation to the closing notice.
 */
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import type { ShowToast } from '@/ui/components/toast/useToast';

const DELAY_BEFORE_INVITING = 1000;

/** The way to the extra conditions; the owner of a new request is invited to it once. */
export function useExtraConditions(
  request: LessonRequest | undefined,
  isCreated: boolean,
  reload: () => unknown,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();

  // The form needs a grade id, taken from the plain field or else from the nested grade. Without
  // it, or without a request, nothing opens.
  function openForm(onSaved: () => void) {
    const lessonGradeId = request?.lessonGradeId || request?.lessonGrade?.id;
    if (!request?.id || !lessonGradeId) return;
    navigation.navigate('LessonRequestDetailFormPage', {
      requestId: request.id,
      lessonGradeId,
      extraProfile: request.extraProfile ?? {},
      onComplete(isDone) {
        // Leaving the form unsaved brings neither the follow-up nor a reload.
        if (!isDone) return;
        onSaved();
        void reload();
      },
    });
  }

  const openNotice = () => navigation.navigate('LessonRequestRegisterDonePage');
  const invite = () =>
    OpenConfirmBottomSheet(navigation, {
      icon: AppAssets.images.illustration._100.request_write,
      title: '더 좋은 선생님을 만나고 싶다면?\n상세 조건을 입력해보세요!',
      description:
        '상세 조건을 입력하고 공고의 완성도가 높아질수록,\n좋은 선생님들이 과외를 제안할 확률이 높아요.',
      cancelButtonTitle: '다음에',
      buttonProps: {
        title: '상세조건 입력하기',
        ...green,
      },
      onCancel: openNotice,
      // Declining the invitation and saving the form both end at the notice.
      onConfirm: () => openForm(openNotice),
    });

  // The timer fires a second after its effect ran, and that effect does not run again when the
  // request changes. Through the ref it calls the invitation of the latest render, so the form
  // gets the current request and not the one from when the timer started.
  const latestInvite = useRef(invite);
  useEffect(() => {
    latestInvite.current = invite;
  });
  // Reduced to a boolean so that a reload, which brings a new record, does not start the timer
  // again.
  const hasRequest = !!request;
  useEffect(() => {
    if (!isCreated || !hasRequest) return;
    const timer = setTimeout(() => {
      // Who has gone on to the form by then needs no invitation.
      if (navigation.isFocused()) latestInvite.current();
    }, DELAY_BEFORE_INVITING);
    // Stops the invitation from appearing after the page is gone.
    return () => clearTimeout(timer);
    // Once for each page, whatever its params become.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasRequest]);

  return () => openForm(() => showToast('상세 조건이 등록되었습니다.'));
}
