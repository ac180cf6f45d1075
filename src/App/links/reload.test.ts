import type { NavigationState } from '@react-navigation/native';

import { SignupDataState } from '@/state/atoms';
import { store } from '@/state/store';

import { pagesToKeep, stateOfReturn } from './reload';

const stackOf = (...routes: { name: string; params?: object }[]) =>
  ({
    index: routes.length - 1,
    routes: routes.map((route, index) => ({ key: String(index), ...route })),
  }) as NavigationState;
const stack = (...names: string[]) => stackOf(...names.map((name) => ({ name })));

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
  [['MainPage', 'CommonWebView'], ['MainPage']],
  [['SelectUniversityPage'], ['MainPage']],
  [['MainPage'], undefined],
  [['MainPage', 'BankListBottomSheetModal'], undefined],
  [
    ['MainPage', 'ChatRoomPage', 'SelectUniversityPage', 'EscrowMyLessonDetailPage'],
    ['MainPage', 'ChatRoomPage', 'EscrowMyLessonDetailPage'],
  ],
  [['ChatRoomPage'], ['MainPage', 'ChatRoomPage']],
  // The way into the app leads back step by step.
  [
    ['LoginByPhonePage', 'ConsentForSignupPage', 'CommonWebView'],
    ['LoginByPhonePage', 'ConsentForSignupPage'],
  ],
  [
    ['MainPage', 'ChangeAccountPage', 'SignupTutorPage', 'SelectUniversityPage'],
    ['MainPage', 'ChangeAccountPage', 'SignupTutorPage'],
  ],
])('of %j a reload keeps %j', (names, kept) => {
  expect(pagesToKeep(stack(...names))?.map(({ name }) => name)).toEqual(kept);
});

test('the browser keeps which records a page shows, not the records', () => {
  const request = { id: 1, requestComment: '비밀', address: { state: { id: 'seoul' } } };
  const params = { lessonRequest: request, reviewID: 3, title: '제목', isCreated: true, done() {} };
  const kept = pagesToKeep(stackOf({ name: 'LessonRequestDetailPage', params }));
  expect(kept?.at(-1)?.params).toEqual({ lessonRequest: { id: 1 }, reviewID: 3 });
  const list = { name: 'MyLessonRequestListPage', params: { requestId: 1 } };
  expect(pagesToKeep(stackOf(list))?.at(-1)).toEqual({ name: list.name });
});

test('a signup keeps its answers', () => {
  const answers = { marketingConsented: true, lessonGrade: 5, step: 1 };
  store.set(SignupDataState, answers);
  const params = { phoneNumber: '01055550001', userRole: 'tutee', answers: { step: 0 } };
  const kept = pagesToKeep(stackOf({ name: 'SignupTuteeParentsPage', params }));
  expect(kept).toEqual([{ name: 'SignupTuteeParentsPage', params: { ...params, answers } }]);
});

test.each([
  ['/MyLessonRequestListPage', ['MainPage', 'MyLessonRequestListPage']],
  ['/MainPage/ChatTab', ['MainPage']],
  ['/InspectionPage', ['InspectionPage']],
  ['/NoSuchPage', undefined],
])('a return to %s finds %j', (path, names) => {
  expect(stateOfReturn(path)?.routes.map(({ name }) => name)).toEqual(names);
});

test('a return finds the pages that were kept, not the sheet that stood above them', () => {
  const pages = [{ name: 'MainPage' }, { name: 'LessonRequestDetailPage', params: { id: '1' } }];
  expect(stateOfReturn('/CommonDialogModal', pages)).toEqual({ index: 1, routes: pages });
});

test.each([
  ['/ChatRoomPage', ['MainPage', 'ChatRoomPage', 'EscrowMyLessonDetailPage'], 2],
  // No link opens this one.
  ['/ConsentForSignupPage', ['LoginByPhonePage', 'ConsentForSignupPage', 'SignupTutorPage'], 2],
  // A form that was sent since lies behind the page that is left.
  ['/LessonRequestFormPage', ['MainPage'], 1],
])("after a reload the browser's arrow to %s leaves of %j the lowest %i", (path, names, left) => {
  const open = stack(...names);
  expect(stateOfReturn(path, undefined, open)?.routes).toEqual(open.routes.slice(0, left));
});
