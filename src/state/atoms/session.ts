import { atom } from 'jotai';

import type { SignupData } from '@/records/account';
import type { AdBannerLists } from '@/records/banner';
import type { CallToAction } from '@/records/cta';
import type { UserNotice } from '@/records/notification';
import type { LessonRequestExtraProfile } from '@/records/request';
import type { LoginUser } from '@/records/user';
import type { AuthenticationItem } from '@/records/verification';
import { type Id, sameId } from '@/utils/ids';

import { queryClient } from '../queryClient';
import { keptAtom, ResetSessionAtoms, sharedAtom } from '../sharedAtom';

const ENDED = 'the logout clears it first';

export const LoginUserState = keptAtom<LoginUser>('LoginUserState', ENDED);

const heldId = keptAtom<Id>('LoginUserID', ENDED);
/** Whose lists the shared atoms hold. */
const ownerId = sharedAtom<Id>('ownerId');

const SIGNUP_KEYS = ['SignupAccountState', 'SignupDataState', 'SignupRequestWithExtraProfileState'];

/** The id of the signed-in member. Another account finds nothing of the one before it. */
export const LoginUserIDState = atom(
  (get) => get(heldId),
  (get, set, id: Id | undefined) => {
    const owner = get(ownerId);
    if (id !== undefined && owner !== undefined && !sameId(id, owner)) {
      set(LoginUserState, undefined);
      set(ResetSessionAtoms, SIGNUP_KEYS);
      void queryClient.cancelQueries();
      queryClient.getQueryCache().clear();
    }
    if (id !== undefined) set(ownerId, id);
    set(heldId, id);
  },
);

/** The account that a signup has just created. */
export const SignupAccountState = sharedAtom<LoginUser>('SignupAccountState');
/** The signup that is under way: the steps of its wizard add their answers. */
export const SignupDataState = sharedAtom<SignupData>('SignupDataState', {
  marketingConsented: false,
});

interface RequestWithExtraProfile {
  id?: Id;
  lessonGradeId: number;
  extraProfile: LessonRequestExtraProfile;
}

/** The extra conditions that a new member tells step by step. */
export const SignupRequestWithExtraProfileState = sharedAtom<RequestWithExtraProfile>(
  'SignupRequestWithExtraProfileState',
  { lessonGradeId: 0, extraProfile: {} },
);

export const CTAState = sharedAtom<CallToAction[]>('CTAState');
export const NoticeListState = sharedAtom<UserNotice[]>('NoticeListState');
/** While no banners have been loaded. */
export const NoAdBanners: AdBannerLists = { chatList: [], mainList: [], rankingList: [] };
export const AdBannerListState = sharedAtom('AdBannerListState', NoAdBanners);

const PUBLIC = 'it says nothing of a member';

/** Numbers of members as texts, in units of ten thousand. */
export const TuteeCount = keptAtom<string>('TuteeCount', PUBLIC);
export const TutorCount = keptAtom<string>('TutorCount', PUBLIC);
/** True once the update gate has let the app start. */
export const CodePushDoneState = keptAtom<boolean>('CodePushDoneState', PUBLIC);

export const TutorAuthenticationState = sharedAtom<AuthenticationItem[]>(
  'TutorAuthenticationState',
);
/** True when the tutor has as many approved business documents as are required. */
export const TutorDocumentAuthState = sharedAtom<boolean>('TutorDocumentAuthState');
