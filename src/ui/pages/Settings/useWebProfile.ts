/*
 * Builds the menu row that decides whether the member's profile or lesson notice appears on the
 * web site. The query supplies the switch value, the role picks the texts, and a press saves the
 * new value and reports it through the page's toast.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { WebProfile } from '@/records/alarm';
import { SettingApiService } from '@/services/SettingApiService';
import { saveWebProfile } from '@/state/changes/settings';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { webProfiles } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayOn } from '@/ui/components/toast/sayDone';
import type { ShowToast } from '@/ui/components/toast/useToast';

/**
 * The hidden and shown texts are the messages after a change, not part of the row.
 */
const forTutors = {
  name: '웹사이트 소개서 공개',
  description:
    '벨모과외 웹사이트에서 과외를 구하는 학생/학부모님들에게도 내 소개서를 공개하려면 on으로 설정해주세요. on으로 설정하면  선생님 목록과 검색결과에 내 소개서가 표시돼요.',
  hidden: '벨모과외 웹사이트에서 선생님 소개서를 공개하지 않습니다.',
  shown: '벨모과외 웹사이트에 선생님 소개서를 볼 수 있습니다.',
};
const forLearners = {
  name: '웹사이트 모집공고 공개',
  description: undefined,
  hidden: '벨모과외 웹사이트에서 과외 모집공고를 공개하지 않습니다.',
  shown: '벨모과외 웹사이트에 과외 모집공고를 볼 수 있습니다.',
};

/** The row that shows the member on the web site. */
export function useWebProfile(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  const id = user?.id;
  const { data, missing } = useSyncQuery<WebProfile>(
    ['getIsPublicWebProfile', id],
    async ({ signal }) => {
      // The id is certain here because the query is enabled only once there is one.
      const answer = await SettingApiService.GetIsPublicWebProfile(id!, signal);
      // An unsuccessful answer yields undefined rather than a guessed value, so the switch has no
      // state.
      return answer.isSuccess ? { id: id!, isClose: !!answer.isClose } : undefined;
    },
    { records: webProfiles, enabled: id !== undefined },
  );

  const { name, description, hidden, shown } = isTutor ? forTutors : forLearners;
  return {
    name,
    description,
    missing,
    isSwitch: data?.isClose,
    async onPressSwitch(isClose: boolean) {
      if (id === undefined) return;
      const { isSuccess } = await saveWebProfile(id, isClose);
      // The message waits for the save to succeed; true means closed and picks the hidden text.
      if (isSuccess) sayOn(navigation, showToast)(isClose ? hidden : shown);
    },
  };
}
