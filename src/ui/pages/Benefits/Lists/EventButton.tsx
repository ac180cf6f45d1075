/*
 * Draws the event button from what useEvent reports: nothing after a refusal, a button to load
 * again after a failure, and otherwise the button for the event itself. Title and colour follow
 * from the status, while the press is handled by the hook.
 */
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { eventStep, eventTitle } from './eventState';
import { useEvent } from './useEvent';

/** Enters a tutor into the event, or counts a wish for the next. */
export function EventButton({ showToast }: { showToast: ShowToast }) {
  const { status, missing, press } = useEvent(showToast);
  // Stands before the check for a failure, so a refusal offers no reload.
  if (missing?.refusal) return null;
  if (missing?.hasFailed) {
    return (
      <TextButton
        title="응모 상태 다시 불러오기"
        {...outline}
        style={style}
        onPress={() => void missing.reload()}
      />
    );
  }
  // Until there is a status, the button keeps a general title and cannot be pressed.
  return (
    <TextButton
      title={status ? eventTitle(status) : '이벤트 응모하기'}
      disabled={!status}
      buttonColor={
        status && eventStep(status) === 'tellEntered' ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz
      }
      buttonStyle={{ height: 48 }}
      style={style}
      onPress={press}
    />
  );
}

const style = Style({ mx: 15, my: 10 });
