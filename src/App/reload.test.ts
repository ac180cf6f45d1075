/*
 * Checks which single page survives a reload and what stack a return to an address yields. The
 * page that pageToKeep picks is handed to stateOfReturn, which prefers it to the path.
 */
import type { NavigationState } from '@react-navigation/native';

import { pageToKeep, stateOfReturn } from './reload';

/**
 * Each route carries its own name as a param, so a result shows whose params were kept.
 */
const stack = (...names: string[]) =>
  ({
    index: names.length - 1,
    routes: names.map((name) => ({ key: name, name, params: { of: name } })),
  }) as NavigationState;

test.each([
  [['MainPage', 'LessonRequestDetailPage'], 'LessonRequestDetailPage'],
  [['MainPage', 'LessonRequestDetailPage', 'CommonDialogModal'], 'LessonRequestDetailPage'],
  [['MainPage', 'LessonRequestFormPage', 'SelectMultipleSubjectPage'], 'LessonRequestFormPage'],
  [['MainPage'], undefined],
  [['MainPage', 'BankListBottomSheetModal'], undefined],
  [['LoginByPhonePage', 'SignupTutorPage'], undefined],
])('of %j a reload keeps %s', (names, name) => {
  expect(pageToKeep(stack(...names))).toEqual(name && { name, params: { of: name } });
});

// The page beneath the choices cannot be kept, or there is none. The main page is then returned
// explicitly, because undefined would let the address lead back to the choice.
test.each([
  [['MainPage', 'SignupTutorPage', 'SelectUniversityPage', 'SelectUniversityDepartmentPage']],
  [['LoginByPhonePage', 'SignupTuteeParentsPage', 'SelectSingleTownAddressPage']],
  [['SelectUniversityPage']],
])('of %j a reload keeps no choice, but starts anew', (names) => {
  const kept = pageToKeep(stack(...names));
  expect(stateOfReturn(`/${names.at(-1)}`, kept)).toEqual({ routes: [{ name: 'MainPage' }] });
});

test('a reload does not tell again that the request was just posted', () => {
  const params = { lessonRequest: { id: '1' }, isCreated: true, isModified: true };
  const [posted] = stack('LessonRequestDetailPage').routes;
  // Both flags are set to undefined rather than removed, which toEqual treats as absent.
  expect(pageToKeep({ ...stack('Any'), routes: [{ ...posted, params }] })?.params).toEqual({
    lessonRequest: { id: '1' },
  });
});

// Nothing was kept, so the path is read as a link. InspectionPage comes back without the main page
// beneath it.
test.each([
  ['/MyLessonRequestListPage', ['MainPage', 'MyLessonRequestListPage']],
  ['/MainPage/ChatTab', ['MainPage']],
  ['/InspectionPage', ['InspectionPage']],
  ['/NoSuchPage', undefined],
])('a return to %s finds %j', (path, names) => {
  expect(stateOfReturn(path)?.routes.map(({ name }) => name)).toEqual(names);
});

test('a return finds the page that was kept, not the sheet that stood above it', () => {
  const page = { name: 'LessonRequestDetailPage', params: { lessonRequest: { id: '1' } } };
  expect(stateOfReturn('/CommonDialogModal', page)).toEqual({
    index: 1,
    routes: [{ name: 'MainPage' }, page],
  });
});
