import { useEffect, useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { Color, Style } from '@/theme';
import { PartialColoredToast } from '@/ui/components/toggles/PartialColoredToast';

const STAY = 4000;

/** Follows the completed details of a lesson request, and leads to that request. */
export function DetailProfileToast({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  const { isDetailProfileWritten } = useScreenParams<'MainPage'>();
  const [isVisible, setVisible] = useState(false);

  useEffect(() => {
    if (!isDetailProfileWritten) return;
    setVisible(true);
    const timer = setTimeout(() => setVisible(false), STAY);
    return () => clearTimeout(timer);
  }, [isDetailProfileWritten]);

  async function openRequest() {
    setVisible(false);
    const { requests } = await LessonRequestApiService.GetMyRequests(user.id);
    const [lessonRequest] = requests ?? [];
    if (lessonRequest) navigation.navigate('LessonRequestDetailPage', { lessonRequest });
  }

  if (!isDetailProfileWritten) return null;
  return (
    <PartialColoredToast
      isVisible={isVisible}
      text1="과외 모집공고에 상세조건을 추가했어요"
      text2="내 공고 보기"
      text2Style={Style({ t: 'b2-b', tColor: Color.ZuzodiRizuz })}
      onText2Press={() => void openRequest()}
    />
  );
}
