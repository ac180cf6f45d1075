/*
 * Gathers the states of the member's checks and the actions that change them. The member's own
 * check reloads everything when it succeeds. The child check runs through a chain: a sheet, the
 * check page, a question for consent, then the request that confirms it. A confirmed child is
 * written into the local state at once and then loaded from the server.
 */
import { useAppNavigation } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { CTAState, LoginUserState, TutorAuthenticationState } from '@/state/atoms/session';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { loadUser } from '@/state/session/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { DialogPicture } from '@/ui/components/dialogs/DialogPicture';
import {
  OpenAuthChildCompleteDialog,
  OpenAuthSelfCompleteDialog,
} from '@/ui/components/dialogs/openers';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import {
  ConfirmChildAuthBottomSheet,
  OpenNeedSmsAuthBottomSheet,
} from '@/ui/components/sheets/childAuthOpeners';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';
import { sameId } from '@/utils/ids';

const failure = [
  '가입하신 휴대폰 번호와 동일한 번호로는',
  '인증이 불가능해요.',
  '자녀의 명의로 가입된 휴대폰 번호로',
  '인증을 진행해주세요.',
].join('\n');

/** What the member has proven, and the ways to prove more. */
export function useChecks() {
  const navigation = useAppNavigation();
  const { user, isTutor, save } = useLoginUser({ required: false });
  // The empty list stands in until the checks are there, so itemOf finds nothing instead of
  // failing.
  const { tutorAuthenticationListState: items = [], missing, refetchAuth } = useTutorAuth(user);

  // Both are needed: the user and the list of checks are loaded separately.
  const reload = () => {
    void loadUser();
    void refetchAuth();
  };

  const checkSelf = useIdentityCheck({
    setCTAs: (change) => store.set(CTAState, change),
    onNextAction() {
      reload();
      OpenAuthSelfCompleteDialog(navigation, isTutor);
    },
  });

  const { mutate: confirmChild } = useSyncMutation('ConfirmAuthChild', async (item: object) => {
    const { isSuccess } = await UserApiService.ConfirmAuthChild({ ...item, agree: true });
    const member = store.get(LoginUserState);
    // The login may have ended or changed during the request. The result then belongs to another
    // member and must not be written to this one.
    if (!member || !sameId(member.id, user?.id)) return;
    // The child need not go through the check again.
    if (!isSuccess) return askForConsent(item);
    const authChild = { type: 'auth_child', state: 'accept' } as const;
    // Spread from the member just read from the store, not from the one of the render, so changes
    // made during the request are kept.
    void save({ ...member, authChild });
    // A former auth_child entry is taken out first, so the type occurs once: a rejected child
    // beside an accepted self becomes an accepted child beside the same self.
    store.set(TutorAuthenticationState, (held = []) => [
      ...held.filter(({ type }) => type !== authChild.type),
      authChild,
    ]);
    reload();
    if (navigation.isFocused()) OpenAuthChildCompleteDialog(navigation);
  });

  // This and confirmChild call each other, so a failed request leads back to the question with the
  // same item.
  const askForConsent = (item: object) =>
    ConfirmChildAuthBottomSheet(navigation, () => void confirmChild(item));

  const startChildCheck = () =>
    navigation.navigate('NiceAuthenticationPage', {
      authChild: true,
      onComplete({ isSuccess, failType, authChildItem }) {
        if (isSuccess && authChildItem) {
          askForConsent(authChildItem);
        }
        // Only this kind of failure is explained here, with a retry that starts the same check
        // again. Other failures open no dialog from this hook.
        if (failType !== 'matching_phone_child') return;
        ShowAlertDialog(navigation, {
          body: (
            <DialogPicture
              source={AppAssets.images.illustration._100.uncertificated}
              headline="자녀 신원인증에 실패했어요!"
              align="center"
            >
              {failure}
            </DialogPicture>
          ),
          buttonTitle: '재시도',
          buttonColor: Color.ZuzodiRizuz,
          onButtonPress: startChildCheck,
        });
      },
    });

  return {
    missing,
    // Gives undefined for a type without an entry, which callers have to read as not proven.
    itemOf: (wanted: (typeof items)[number]['type']) => items.find(({ type }) => type === wanted),
    reload,
    checkSelf,
    checkChild: () => OpenNeedSmsAuthBottomSheet(navigation, startChildCheck),
  };
}
