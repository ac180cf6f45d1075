import { useLayoutEffect } from 'react';

import { toast } from '@/platform/toast';
import type { Missing } from '@/state/queries/useSyncQuery';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { TextButton } from '../buttons/TextButton';
import { EmptyView } from '../lists/EmptyView';
import { LoadingRows, type RowShape } from './LoadingRows';

interface Props extends Missing {
  title?: string;
  /** That of what is awaited. */
  shape?: RowShape;
}

/**
 * The client has just said in general that something failed: to try later would help nothing here.
 */
function Refused({ reason }: { reason: string }) {
  useLayoutEffect(() => toast.takeBack(API_CALL_NOT_SUCCESS_MESSAGE));
  return <EmptyView title={reason} />;
}

/**
 * Stands in the place of what has not come: a list, a tab or a page. Empty, it would say "none".
 */
export function NotLoaded({
  title = '목록을 불러오지 못했어요',
  shape = 'text',
  hasFailed,
  refusal,
  reload,
}: Props) {
  if (refusal) return <Refused reason={refusal} />;
  return hasFailed ? (
    <EmptyView title={title} text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}>
      <TextButton title="다시 시도" onPress={() => void reload()} />
    </EmptyView>
  ) : (
    <LoadingRows shape={shape} />
  );
}
