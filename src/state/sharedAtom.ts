import { atom, type PrimitiveAtom, type Setter } from 'jotai';

/** An atom that several screens share. It outlives the session unless it is resettable. */
export function sharedAtom<Value>(key: string): PrimitiveAtom<Value | undefined>;
export function sharedAtom<Value>(key: string, initial: Value): PrimitiveAtom<Value>;
export function sharedAtom<Value>(key: string, initial?: Value) {
  const shared = atom(initial);
  shared.debugLabel = key;
  return shared;
}

const resets = new Map<string, (set: Setter) => void>();

/**
 * An atom that belongs to the signed-in member: a logout puts its default back. Without a default
 * it holds nothing until it is loaded; an empty list is loaded and empty.
 */
export function resettableAtom<Value>(key: string): PrimitiveAtom<Value | undefined>;
export function resettableAtom<Value>(key: string, initial: Value): PrimitiveAtom<Value>;
export function resettableAtom<Value>(key: string, initial?: Value) {
  const shared = sharedAtom(key, initial);
  resets.set(key, (set) => set(shared, initial));
  return shared;
}

/** The order in which the atoms go back to their defaults; any other follows. */
const ORDER = [
  'SafePlaceListState',
  'SafePlaceCommonState',
  'SafeTutoringPlaceSearchFilterState',
  'SafeTutoringPlaceSearchFilterData',
  'SafePlaceCoordinatesState',
  'MyLessonTutorDetailState',
  'MyLessonRequestListState',
  'MyLearningContentCashState',
  'BookmarkLearningContentState',
  'PurchaseLearningContentState',
  'LearningContentCartState',
  'AcademyAdState',
  'ChatRoomListState',
  'ChatRoomFilterState',
  'ChatRoomState',
  'LessonRequestSearchFilterData',
  'LessonTutorSearchFilterData',
  'UnreadChatMessageState',
  'CTAState',
  'NoticeListState',
  'JobOfferSearchFilterState',
  'JobOfferSearchFilterData',
  'LessonMatchingHistoryListState',
  'SignupAccountState',
  'SignupDataState',
  'SignupRequestWithExtraProfileState',
  'AdBannerListState',
  'EscrowMatchigHistoryListState',
  'EscrowTargetUserListState',
  'EscrowClassInfoState',
  'EscrowClassReportListState',
  'EscrowClassTransactionListState',
  'ChatRoomWithRequestMatchingGuideState',
  'EscrowSettlementAmountState',
  'EscrowClassMakeUpSessionState',
  'EscrowClassNeedPaymentMakeUpSessionState',
  'EscrowClassMakeUpSessionSelectedCategoryState',
  'EscorwChatModalState',
  'EscrowReviewFilteredMatchingsState',
  'EscrowReviewShowingState',
  'EscorwClassReviewState',
  'EscrowAvailabeReviewState',
  'chatRoomSettingModalState',
  'ChatRoomWithTutorMatchingGuideState',
];

const rank = (key: string) => (ORDER.includes(key) ? ORDER.indexOf(key) : ORDER.length);

/** Puts all resettable atoms back in one step, so that no screen sees half of a session. */
export const ResetSessionAtoms = atom(null, (_get, set, keptKeys: readonly string[] = []) => {
  const keys = [...resets.keys()].filter((key) => !keptKeys.includes(key));
  for (const key of keys.sort((a, b) => rank(a) - rank(b))) resets.get(key)!(set);
});
