/*
 * Tells whether the alarm of a salon is on and switches it, laying the member's own press over
 * what the profile data says.
 */
import { useState } from 'react';

import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';

import { useGetCommunityGalleryProfileData } from '../Header/useGetCommunityGalleryProfileData';

/** Whether the member hears of new posts in a salon. A press shows at once. */
export function useSalonAlarm(salonThemeId: number) {
  const { user } = useLoginUser({ required: false });
  const { data } = useGetCommunityGalleryProfileData({ type: 'salon', themeId: salonThemeId });
  // Undefined until the first press. Then it wins over the data: with `isAlarm` true, a press sets
  // false, and `isOn` is false before the server has answered.
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? !!data?.isAlarm;
  const { mutate } = useSyncMutation('salon_alarm', async (isWanted: boolean) => {
    if (!user) return;
    setChosen(isWanted);
    await CommnunityGalleryApiService.SetGalleryNotification({
      userId: user.id,
      isOff: !isWanted,
      type: 'salon',
      salonThemeId,
    });
  });
  return { isOn, toggle: () => void mutate(!isOn) };
}
