export {
  AlarmStatusSelector,
  AlarmStatusState,
  chatRoomCanceledTransactionState,
  ChatRoomListState,
  chatRoomSettingModalState,
  ChatRoomState,
} from './chat';
export {
  EscrowMatchigHistoryListState,
  EscrowSettlementAmountState,
  EscrowTargetUserListState,
} from './escrow';
export {
  AcademyAdState,
  BookmaredRequestCountState,
  LessonMatchingHistoryListState,
  MyLessonRequestListState,
  MyLessonTutorDetailState,
  SafePlaceCommonState,
} from './lessons';
export {
  JobOfferSearchFilterData,
  JobOfferSearchFilterState,
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
  LessonTutorSearchFilterData,
  LessonTutorSearchFilterState,
  SafePlaceCoordinatesState,
  SafeTutoringPlaceSearchFilterData,
  SafeTutoringPlaceSearchFilterState,
  type SearchBar,
} from './searchFilters';
export {
  AdBannerListState,
  CodePushDoneState,
  CTAState,
  LoginUserIDState,
  LoginUserState,
  NoAdBanners,
  NoticeListState,
  SignupAccountState,
  SignupDataState,
  SignupRequestWithExtraProfileState,
  TuteeCount,
  TutorAuthenticationState,
  TutorCount,
  TutorDocumentAuthState,
} from './session';
