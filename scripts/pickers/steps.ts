/**
 * Describes, as plain data, the screens to measure and the presses and keys to make on each. Small
 * helpers turn the label of a control into a selector to press and one that tells when the page
 * has answered. The steps of a picker run in order on the same open screen, so each builds on the
 * state that the earlier ones left. `press` may use Playwright's own selectors, but `answer` is
 * looked up inside the page and has to be plain CSS, or XPath that starts with //.
 */
interface Step {
  label: string;
  /** What is pressed, or else the text that a key adds. */
  press?: string;
  key?: string;
  /** What the page holds once it has answered; a typed letter is its own answer. */
  answer?: string;
}

export interface Picker {
  /**
   * Figures are collected under "name: label", so two pickers of the same name would mix theirs.
   */
  name: string;
  route: string;
  /**
   * These are sent into the page, so they cannot hold functions; `placeOpener` adds `onComplete`
   * there.
   */
  params?: object;
  /** What shows that the picker opens, where its list comes later. */
  opened?: string;
  /** What the open picker holds. */
  ready: string;
  steps: Step[];
}

const row = (name: string) => `[role=checkbox][aria-label="${name}"]`;
/**
 * The row has to be unticked beforehand, as `watch` throws when the answer is there already.
 */
const tick = (name: string): Step => ({
  label: `tick ${name}`,
  press: row(name),
  answer: `${row(name)}[aria-checked=true]`,
});
/**
 * The row has to be ticked beforehand, if only through its whole: in "cities", '강북구' can be
 * unticked because '서울 전체' was ticked before it.
 */
const untick = (name: string): Step => ({
  label: `untick ${name}`,
  press: row(name),
  answer: `${row(name)}[aria-checked=false]`,
});
/**
 * `first` is a row that appears with the new state, so it must not be on the page before the
 * press.
 */
const state = (name: string, first: string): Step => ({
  label: `state ${name}`,
  press: `[role=radio][aria-label="${name}"]`,
  answer: row(first),
});
const column = (name: string, answer: string): Step => ({
  label: `left column: ${name}`,
  press: `[role=tab]:has-text("${name}")`,
  answer,
});
/**
 * One step for each character: '강남' gives "type 강" with the key 강, then "type 강남" with the key 남.
 * Without an answer to look for, the press itself counts as answered.
 */
const keys = (text: string): Step[] =>
  [...text].map((key, i) => ({ label: `type ${text.slice(0, i + 1)}`, key }));

const banks = (name: string, params: object): Picker => ({
  name,
  route: 'BankListBottomSheetModal',
  params,
  ready: '[role=dialog] img',
  steps: [],
});

const schools = (name: string, route: string, params: object, text: string): Picker => ({
  name,
  route,
  params,
  ready: 'input[placeholder*="명으로"]',
  steps: keys(text),
});

export const pickers: Picker[] = [
  {
    name: 'yardstick: an almost empty page',
    route: 'SettingPage',
    ready: '//*[text()="준비 중인 화면이에요"]',
    steps: [],
  },
  {
    name: 'yardstick: an almost empty sheet',
    route: 'SelectLessonRequestAuthModal',
    ready: '[role=dialog]',
    steps: [tick('자녀 신원인증한 학부모님만')],
  },
  {
    name: 'yardstick: a text field alone',
    route: 'FormBottomSheetModal',
    params: { title: '한마디', placeholder: '내용' },
    ready: '[role=dialog] textarea',
    steps: keys('강남'),
  },
  {
    name: 'cities',
    route: 'SelectMultipleCityAddressPage',
    params: { title: '지역 선택' },
    opened: '//*[text()="선택 완료"]',
    ready: row('서울 전체'),
    steps: [
      tick('강남구'),
      tick('강동구'),
      tick('서울 전체'),
      untick('강북구'),
      state('경기', '경기 전체'),
      tick('경기 전체'),
    ],
  },
  {
    name: 'towns',
    route: 'SelectMultipleTownAddressPage',
    opened: '//*[text()="선택 완료"]',
    ready: row('서울 전체'),
    steps: [
      tick('서울 전체'),
      column('강남구', row('강남구 전체')),
      untick('논현동'),
      tick('논현동'),
      column('강동구', row('강동구 전체')),
      state('경기', '경기 전체'),
    ],
  },
  {
    name: 'one region',
    route: 'SelectSingleAddressPage',
    opened: '//*[text()="선택 완료"]',
    ready: row('서울 전체'),
    steps: [
      column('강남구', row('강남구 전체')),
      tick('논현동'),
      tick('도곡동'),
      state('경기', '경기 전체'),
    ],
  },
  {
    name: 'one town',
    route: 'SelectSingleTownAddressPage',
    ready: 'input[placeholder^="읍/면/동"]',
    steps: keys('강남구'),
  },
  {
    name: 'subjects',
    route: 'SelectMultipleSubjectPage',
    params: { userRole: 'tutee', lessonGradeId: 5 },
    ready: row('국어'),
    steps: [tick('국어'), column('음악', row('피아노')), tick('피아노'), ...keys('수학')],
  },
  schools('universities', 'SelectUniversityPage', {}, '서울대'),
  schools('high schools', 'SearchSchoolPage', { type: 'highschool' }, '서울고'),
  schools('middle schools', 'SearchSchoolPage', { type: 'middleschool' }, '서울중'),
  banks('banks', {}),
  banks('banks of safe payment', { isEscorw: true }),
];
