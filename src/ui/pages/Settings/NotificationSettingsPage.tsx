/*
 * Draws one box of push switches and one of KakaoTalk switches, picked by whether the member is a
 * tutor. The fixed rows come from alarmRows, and the stored settings and the setter from
 * useAlarms; menuOf joins the two by alarm code. After a failed load the boxes give way to
 * NotLoaded.
 */
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { SettingMenuBox } from '@/ui/components/lists/SettingMenuBox';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';

import { marketingText, pushRows, talkRows } from './alarmRows';
import { useAlarms } from './useAlarms';

export default function NotificationSettingsPage() {
  const { isTutor } = useLoginUser();
  const { list, missing, isLoading, setOff } = useAlarms();
  useBusyWhile(isLoading);

  // Until an alarm with the row's code is in the list, isSwitch stays undefined, which is distinct
  // from false, a known alarm that is not off. Both isSwitch and the pressed value mean off, not
  // on.
  const menuOf = ({ code, name, description }: ReturnType<typeof pushRows>[number]) => {
    const alarm = list?.find(({ alarmType }) => alarmType === code);
    return {
      name,
      description: code === 'push_marketing' ? marketingText(alarm) : description,
      isSwitch: alarm && !!alarm.isOff,
      onPressSwitch: (isOff: boolean) => setOff(code, isOff),
    };
  };

  return (
    <PageView title="알림 설정" style={Layout.noPadding}>
      {missing?.hasFailed ? (
        <NotLoaded {...missing} title="알림 설정을 불러오지 못했어요" />
      ) : (
        <ScrollView>
          <SettingMenuBox boxTitle="Push 알림" menus={pushRows(isTutor).map(menuOf)} />
          <SettingMenuBox
            boxTitle="카카오 알림톡"
            menus={talkRows(isTutor).map(menuOf)}
            style={second}
          />
        </ScrollView>
      )}
    </PageView>
  );
}

const second = Style({ bt: 8, bColor: Color.Grayscale_1 });
