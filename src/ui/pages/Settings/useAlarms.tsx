import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { AlarmSetting, AlarmType } from '@/records/alarm';
import { SettingApiService } from '@/services/SettingApiService';
import { saveAlarm } from '@/state/changes/settings';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { alarms } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { DotText } from '@/ui/components/text/DotText';
import { sayDone } from '@/ui/components/toast/sayDone';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

/** The member's alarms, and what turns one on or off. */
export function useAlarms() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id;
  const { data: list, ...load } = useSyncQuery<AlarmSetting[]>(
    ['getAlarmList', userId],
    async ({ signal }) => {
      const { isSuccess, list } = await SettingApiService.getAlarm(userId!, undefined, signal);
      return isSuccess ? list : undefined;
    },
    { records: alarms, enabled: userId !== undefined },
  );

  /** By law whoever consents to marketing, or no longer, is told so. */
  function tellOfMarketing(isOff: boolean) {
    const word = isOff ? '거부' : '동의';
    const title = `마케팅 정보 수신을 ${word}했어요`;
    sayDone(navigation, title, () =>
      ShowConfirmDialog(navigation, {
        title,
        body: (
          <Box style={box}>
            <DotText>{`전송자 : ${user?.nickname}`}</DotText>
            <DotText>{`일자 : ${Parser.convertDateTimeToDateFormat(undefined, 'YYYY년 M월 D일')}`}</DotText>
            <DotText>{`마케팅 정보 수신 ${word}`}</DotText>
          </Box>
        ),
      }),
    );
  }

  /** How many words on marketing are on their way, and the last that was accepted. */
  const marketing = useRef<{ sent: number; isOff?: boolean }>({ sent: 0 });
  async function saveMarketing(id: Id, isOff: boolean) {
    const words = marketing.current;
    words.sent++;
    const { isSuccess } = await saveAlarm(id, 'push_marketing', isOff);
    // After a lost answer the page has loaded again, and may tell that it has arrived.
    const isStored = isSuccess || alarms.get('push_marketing')?.isOff === isOff;
    words.sent--;
    if (isStored) words.isOff = isOff;
    // Of several presses the member is told the end.
    if (words.sent || words.isOff === undefined) return;
    tellOfMarketing(words.isOff);
    words.isOff = undefined;
  }

  const setOff = (alarmType: AlarmType, isOff: boolean) => {
    if (userId === undefined) return;
    if (alarmType === 'push_marketing') void saveMarketing(userId, isOff);
    else void saveAlarm(userId, alarmType, isOff);
  };

  return { ...load, list, setOff };
}

const box = { marginTop: 16 };
