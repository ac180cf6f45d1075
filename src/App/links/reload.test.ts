/*
 * Checks both halves of a reload: pagesToKeep cuts an open stack down to what can be shown again,
 * and stateOfReturn finds the stack for the place in the history that the browser returns to. The
 * second remembers stacks by place in its module, so what one case leaves there is still known to
 * the next, and the order of calls matters within a case.
 */
import { SignupDataState } from '@/state/atoms/session';
import { store } from '@/state/store';

import { pagesToKeep, stateOfReturn } from './reload';

/**
 * The index has to be given: pagesToKeep drops what lies above it and takes 0 when it is missing,
 * which would leave the lowest page alone.
 */
const stackOf = (...routes: { name: string; params?: object }[]) => ({
  index: routes.length - 1,
  routes: routes.map((route, index) => ({ key: String(index), ...route })),
});
const stack = (...names: string[]) => stackOf(...names.map((name) => ({ name })));
const keptOf = (name: string, params: object) =>
  pagesToKeep(stackOf({ name, params })).routes.at(-1)?.params;

// A page that cannot outlive the reload is dropped wherever it lies, so SelectUniversityPage goes
// from the middle while the page above it stays. The main page is put beneath the rest unless the
// lowest one left may stand alone; with nothing left, as for SelectUniversityPage by itself, it is
// all that remains.
test.each([
  [
    ['MainPage', 'LessonRequestDetailPage'],
    ['MainPage', 'LessonRequestDetailPage'],
  ],
  [
    ['MainPage', 'LessonRequestDetailPage', 'CommonDialogModal'],
    ['MainPage', 'LessonRequestDetailPage'],
  ],
  [
    ['MainPage', 'LessonRequestFormPage', 'SelectMultipleSubjectPage'],
    ['MainPage', 'LessonRequestFormPage'],
  ],
  [
    ['MainPage', 'CommonWebView'],
    ['MainPage', 'CommonWebView'],
  ],
  [['SelectUniversityPage'], ['MainPage']],
  // These ask and tell by themselves.
  [
    ['MainPage', 'SelectLessonRequirementStateModal'],
    ['MainPage', 'SelectLessonRequirementStateModal'],
  ],
  [['InspectionPage'], ['InspectionPage']],
  [['MainPage', 'BankListBottomSheetModal'], ['MainPage']],
  // These live by what the page beneath them has handed over.
  [['MainPage', 'SearchLessonRequestFilterPage'], ['MainPage']],
  [
    ['MainPage', 'MyLessonTutorDetailPage', 'LessonPayPriceFormPage'],
    ['MainPage', 'MyLessonTutorDetailPage'],
  ],
  [['MainPage', 'EscrowPaymentInfoPage'], ['MainPage']],
  [
    ['MainPage', 'ChatRoomPage', 'SelectUniversityPage', 'EscrowMyLessonDetailPage'],
    ['MainPage', 'ChatRoomPage', 'EscrowMyLessonDetailPage'],
  ],
  [['ChatRoomPage'], ['MainPage', 'ChatRoomPage']],
  // The way into the app leads back step by step.
  [
    ['LoginByPhonePage', 'ConsentForSignupPage', 'CommonWebView'],
    ['LoginByPhonePage', 'ConsentForSignupPage', 'CommonWebView'],
  ],
  [
    ['MainPage', 'ChangeAccountPage', 'SignupTutorPage', 'SelectUniversityPage'],
    ['MainPage', 'ChangeAccountPage', 'SignupTutorPage'],
  ],
])('of %j a reload keeps %j', (names, kept) => {
  expect(pagesToKeep(stack(...names)).routes.map(({ name }) => name)).toEqual(kept);
});

/**
 * Of this record only the id may survive. The address goes as a whole, since a nested record is
 * followed only when it has a key, whatever ids lie deeper.
 */
const request = { id: 1, requestComment: '비밀', address: { state: { id: 'seoul' } } };
/**
 * Both key and demoClassKey count as names and stay, lessonFee does not. The offer is dropped
 * although it has an id, because it has no key.
 */
const deal = { key: 5, demoClassKey: 4, lessonFee: 400_000, offer: { id: 2 } };

// Plain values are kept unless the route lists them as news, which is what removes isCreated,
// toastMessage and detail here while isChangeToNormal stays. A record without any name loses its
// param altogether, so the unsaved lessonRequest leaves nothing.
test.each([
  [
    'LessonRequestDetailPage',
    { lessonRequest: request, reviewID: 3, isCreated: true, removeUser() {} },
    { lessonRequest: { id: 1 }, reviewID: 3 },
  ],
  ['LessonRequestFormPage', { lessonRequest: { requestComment: '비밀' } }, {}],
  ['MyLessonRequestListPage', { requestId: 1, toastMessage: '저장했어요.' }, {}],
  ['MyLessonTutorDetailPage', { initialTabIndex: 2, detail: 'video' }, { initialTabIndex: 2 }],
  [
    'CompleteLessonMatchingByTutorPage',
    { offer: { id: 2, request, matching: deal }, isChangeToNormal: true },
    { offer: { id: 2, matching: { key: 5, demoClassKey: 4 } }, isChangeToNormal: true },
  ],
])('the browser keeps which records %s shows, not the records', (name, params, kept) => {
  expect(keptOf(name, params)).toEqual(kept);
});

test('a signup keeps its answers', () => {
  const answers = { marketingConsented: true, lessonGrade: 5, step: 1 };
  store.set(SignupDataState, answers);
  // The answers that came as a param are at step 0; those in the store, at step 1, have to win.
  const params = { phoneNumber: '01055550001', userRole: 'tutee', answers: { step: 0 } };
  expect(keptOf('SignupTuteeParentsPage', params)).toEqual({ ...params, answers });
});

test('the main page keeps its tab', () => {
  // The index picks ChatTab. Its params are not carried over, as only choices are kept for a tab.
  const tabs = {
    index: 1,
    routes: [{ name: 'HomeTab' }, { name: 'ChatTab', params: { open: 1 } }],
  };
  const open = {
    index: 1,
    routes: [{ name: 'MainPage', state: tabs }, { name: 'FormDialogModal' }],
  };
  const kept = { name: 'MainPage', state: { routes: [{ name: 'ChatTab' }] } };
  expect(pagesToKeep(open)).toEqual({ index: 0, routes: [kept] });
});

test('the search in a tab keeps what was chosen there', () => {
  const params = { choices: { tab: 2 } };
  // The search lies one level below the tab. Its choices come back as params of the tab itself,
  // without the nested state.
  const search = { routes: [{ name: 'SearchLessonTutorPage', params }] };
  const tabs = { routes: [{ name: 'LessonTab', state: search }] };
  const [main] = pagesToKeep({ routes: [{ name: 'MainPage', state: tabs }] }).routes;
  expect(main.state).toEqual({ routes: [{ name: 'LessonTab', params }] });
});

/**
 * While the place stays the same, stateOfReturn stores no open stack under it, so the cases that
 * share this one do not find each other's pages.
 */
const place = 'a';

// With neither kept nor open pages the path alone decides: it is read as a link and then treated
// like a stack that is kept. For /MainPage/ChatTab the tab lies in the state of the one route.
test.each([
  ['/MyLessonRequestListPage', ['MainPage', 'MyLessonRequestListPage']],
  // The app starts as it does without a page.
  ['/SelectUniversityPage', undefined],
  ['/MainPage/ChatTab', ['MainPage']],
  ['/InspectionPage', ['InspectionPage']],
  ['/NeedTutorIntroductionForAcademyModal', ['NeedTutorIntroductionForAcademyModal']],
  ['/NeedLessonRequestModal', ['NeedLessonRequestModal']],
  ['/LongTermGradeAnnounceBottomSheetModal', ['LongTermGradeAnnounceBottomSheetModal']],
  ['/SearchFilterJobOfferAddressPage', ['MainPage', 'SearchFilterJobOfferAddressPage']],
  ['/NoSuchPage', undefined],
])('a return to %s finds %j', (path, names) => {
  expect(stateOfReturn({ path, place })?.routes.map(({ name }) => name)).toEqual(names);
});

test('a return finds the pages that were kept, not the sheet that stood above them', () => {
  const kept = stack('MainPage', 'LessonRequestDetailPage');
  const reloaded = { path: '/LessonRequestDetailPage', place, kept: { pages: kept, place: 'b' } };
  expect(stateOfReturn(reloaded)).toEqual(kept);
});

// The path does not choose the page here, it only must not lead to the main page: the top page is
// closed, so three become two. At least one always stays, hence the lone MainPage is left as it
// is.
test.each([
  ['/ChatRoomPage', ['MainPage', 'ChatRoomPage', 'EscrowMyLessonDetailPage'], 2],
  // No link opens this one.
  ['/ConsentForSignupPage', ['LoginByPhonePage', 'ConsentForSignupPage', 'SignupTutorPage'], 2],
  // A form that was sent since lies behind the page that is left.
  ['/LessonRequestFormPage', ['MainPage'], 1],
])("after a reload the browser's arrow to %s leaves of %j the lowest %i", (path, names, left) => {
  const open = stack(...names);
  expect(stateOfReturn({ path, place, open })?.routes).toEqual(open.routes.slice(0, left));
});

test("after a reload the browser's other arrow leads to what its first has left", () => {
  const kept = stack('MainPage', 'ChatRoomPage', 'EscrowMyLessonDetailPage');
  const reloaded = { pages: kept, place: '4' };
  // Records the kept pages under place 4 and makes 3 the current place.
  stateOfReturn({ path: '/EscrowMyLessonDetailPage', place: '3', kept: reloaded });
  // Going to place 2 first stores all three pages under 3, then closes the top one, since nothing
  // is known of 2 yet.
  const room = stateOfReturn({ path: '/ChatRoomPage', place: '2', open: kept })!;
  expect(room.routes).toHaveLength(2);
  const again = { path: '/EscrowMyLessonDetailPage', place: '3', open: room };
  // Place 3 is known by now, so its three pages come back whole instead of one more being closed.
  expect(stateOfReturn(again)).toEqual(kept);
  // The sheet that was closed by the reload stays so.
  expect(stateOfReturn({ path: '/CommonDialogModal', place: '4', open: room })).toEqual(kept);
});
