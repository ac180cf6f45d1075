import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useEffect } from 'react';

import { useAppState } from '@/platform/appState';
import { AppLoading } from '@/platform/busy';
import { logout } from '@/state/session/logout';
import { IsUserUnavailableState, loadUser } from '@/state/session/session';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { PageMessage } from '@/ui/components/layout/PageMessage';

const TIME_TO_NEXT_TRY = 5000;

function UserUnavailable() {
  const isInFront = useAppState() === 'active';
  useEffect(() => {
    if (!isInFront) return;
    const timer = setInterval(() => void loadUser(), TIME_TO_NEXT_TRY);
    return () => clearInterval(timer);
  }, [isInFront]);

  const retry = () => {
    const release = AppLoading.hold();
    void loadUser().finally(release);
  };
  return (
    <PageMessage
      title="회원 정보를 불러오지 못했어요"
      text={'인터넷 연결을 확인해 주세요.\n연결되면 바로 이어서 보여드릴게요.'}
    >
      <TextButton title="다시 시도" onPress={retry} />
      <TextButton title="로그아웃" {...quiet} onPress={() => void logout()} />
    </PageMessage>
  );
}

/** Stands round the pages of a member, which are empty until the member's record has come. */
export const MemberGate = ({ children }: PropsWithChildren) =>
  useAtomValue(IsUserUnavailableState) ? <UserUnavailable /> : children;
