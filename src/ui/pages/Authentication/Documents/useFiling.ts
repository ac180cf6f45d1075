/*
 * Keeps the photo chosen for one document and sends it to the server. Both submit and substitute
 * end in file, which decides by the document's state whether to ask first, and then in send. After
 * a successful answer the caller gets the photos the server kept and the page closes.
 */
import { useAppNavigation, useWritten } from '@/platform/navigation';
import type { Picture } from '@/records/user';
import { TutoringAuthApiService } from '@/services/TutoringAuthApiService';
import { dropCall } from '@/state/changes/calls';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { loadShownAnew } from '@/state/queries/useTruth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { askToReplace } from '../askToReplace';
import type { BusinessDocumentParams } from '../params';

/** The one picture of a paper, and sending it. */
export function useFiling(
  { documentItem, onSubmitDocumentDone = loadShownAnew }: BusinessDocumentParams,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { docType, state, authPhotos = [] } = documentItem;
  const [photos, setPhotos] = useWritten('photos', (): readonly Picture[] => authPhotos);
  // Compared by identity: attach and remove make new arrays, while the untouched list is the
  // record's own. From [a], removing gives [] and false, then attaching b gives [b] and true.
  const isChanged = photos.length > 0 && photos !== authPhotos;

  const { mutate: send } = useSyncMutation<boolean>(
    'send_business_document',
    async (isSubstitutionDoc) => {
      if (!user) return;
      const answer = await TutoringAuthApiService.SendTutoringAuthBusinessDoc(user.id, {
        docType,
        photo: isSubstitutionDoc ? { fileData: '', fileUrl: '' } : photos[0],
        ...(isSubstitutionDoc && { isSubstitutionDoc }),
      });
      const { isSuccess, authPhotos: kept } = answer;
      // Success without kept photos is handled as a refusal too, so the page stays open and the
      // caller is not told.
      if (!isSuccess || !kept?.length) return sayRefusal(answer);
      if (docType === 'BUSINESS_LICENSE') dropCall({ name: 'lesson_tutor_auth_business_license' });
      // The caller hears of the photos before the page goes.
      onSubmitDocumentDone(kept);
      navigation.goBack();
    },
  );

  const file = (isSubstitutionDoc: boolean) => {
    // With nothing filed yet, or after a rejection, there is nothing to replace and it is sent at
    // once.
    if (!state || state === 'rejected') return void send(isSubstitutionDoc);
    const isUnderReview = state === 'waiting' || state === 'holding';
    // The second argument is false for 'waiting' and 'holding', and true for 'approved'.
    askToReplace(navigation, !isUnderReview, () => void send(isSubstitutionDoc));
  };

  return {
    photos,
    isChanged,
    // Replaces the whole list, so a new photo never joins an old one.
    attach: (photo: Picture) => setPhotos([photo]),
    remove: (photo: Picture) => setPhotos(photos.filter((one) => one !== photo)),
    submit() {
      if (photos.length !== 1) showToast('1장의 사진을 등록해주세요');
      else if (isChanged) file(false);
    },
    substitute: () =>
      ShowAlertDialog(navigation, {
        title: '완전인증 서류로 인증하시겠어요?',
        description:
          '완전인증을 위해 제출한 학력인증 서류로 심사를 진행할 수 있어요.\n최근 6개월 이내에 발급된 재학증명서가 아니면 심사가 반려될 수 있어요.',
        buttonTitle: '완전인증 서류로 인증',
        buttonColor: Color.ZuzodiRizuz,
        // Leaves the attached photo out of the request and sets the substitution flag instead.
        onButtonPress: () => file(true),
      }),
  };
}
