/*
 * Shows either a member's pages or, when loading the member's record has failed, a message in
 * their place. The failure is shared state: loadUser is called again by a timer or the button, and
 * the pages return once the atom holds no failure.
 */
import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useEffect } from 'react';

import { useAppState } from '@/platform/appState';
import { AppLoading } from '@/platform/busy';
import { logout } from '@/state/session/logout';
import { loadUser, UserFailureState } from '@/state/session/session';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { PageMessage } from '@/ui/components/layout/PageMessage';

const TIME_TO_NEXT_TRY = 5000;

const OFFLINE = '인터넷 연결을 확인해 주세요.\n연결되면 바로 이어서 보여드릴게요.';
const UNDER_REPAIR =
  '서비스를 점검 중이거나 일시적인 문제가 생겼어요.\n다시 열리면 바로 이어서 보여드릴게요.';

function UserUnavailable({ text }: { text: string }) {
  const isInFront = useAppState() === 'active';
  useEffect(() => {
    // In the background no tries are made. Coming back starts a fresh interval, so the next try
    // follows five seconds later.
    if (!isInFront) return;
    const timer = setInterval(() => void loadUser(), TIME_TO_NEXT_TRY);
    return () => clearInterval(timer);
  }, [isInFront]);

  const retry = () => {
    const release = AppLoading.hold();
    // The loading sign is released after a failed try, too.
    void loadUser().finally(release);
  };
  return (
    <PageMessage title="회원 정보를 불러오지 못했어요" text={text}>
      <TextButton title="다시 시도" onPress={retry} />
      <TextButton title="로그아웃" {...quiet} onPress={() => void logout()} />
    </PageMessage>
  );
}

/** Stands round the pages of a member, which are empty until the member's record has come. */
export function MemberGate({ children }: PropsWithChildren) {
  const failure = useAtomValue(UserFailureState);
  if (!failure) return children;
  const { isOffline, refusal } = failure;
  // An empty refusal counts as none.
  return <UserUnavailable text={refusal || (isOffline ? OFFLINE : UNDER_REPAIR)} />;
}
