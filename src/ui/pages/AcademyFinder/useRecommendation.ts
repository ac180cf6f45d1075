/*
 * Gives a handler that opens a form asking for the name of an academy, and sends that name
 * together with the chosen state and city. A name that could not be sent is kept in a ref and
 * fills the form when it is opened again.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SelectedState } from '@/records/selection';
import { LessonApiService } from '@/services/LessonApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** Asks for an academy of the region with which the service should work. */
export function useRecommendation(region: SelectedState | undefined, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const say = sayOn(navigation, showToast);
  const city = region?.cities?.[0];
  /** What could not be sent stands there again. */
  const unsent = useRef('');

  const { mutate: send } = useSyncMutation(
    ['recommend_academy', userId, city?.id],
    async (name: string) => {
      if (!name.trim()) return showToast('학원명을 입력해주세요.');
      if (userId === undefined || !region || !city) return;
      // Kept before the request, so both a refusal and a thrown error leave the name in place;
      // only a success clears it. A blank input has returned above and leaves an earlier unsent
      // name as it was.
      unsent.current = name;
      const ids = { userId, stateId: region.id, cityId: city.id };
      const answer = await LessonApiService.RecommendAcademy({ ...ids, name });
      if (!answer.isSuccess) return sayRefusal(answer, say);
      unsent.current = '';
      say('감사합니다! 추천해주신 학원과 제휴를 검토해보겠습니다.');
    },
  );
  // The ref is read at the press, not at render, so the form starts with the latest unsent name.
  return () =>
    navigation.navigate('FormDialogModal', {
      title: `${region?.name} ${city?.name} 지역에서 추천하고 싶은 학원명을 알려주세요`,
      titleOption: 'start',
      placeholder: '학원명 입력',
      initialValue: unsent.current,
      buttonTitle: '입력 완료',
      buttonColor: Color.ZuzodiRizuz,
      onComplete: (name) => void send(name),
    });
}
