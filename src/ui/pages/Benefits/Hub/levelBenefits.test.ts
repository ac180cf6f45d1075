/*
 * Pins down the rules of levelBenefits: the order of the sections, the step that a press comes to,
 * and the tab that a benefit leads to. The last is checked against the tabs built for each role,
 * so a tab that moves without its index makes the test fail.
 */
import { tabsFor } from './benefitTabs';
import { benefitStep, sectionsFor, targetTab } from './levelBenefits';

/**
 * Both lists are filled, so a section missing at level 0 is due to the level and not to an empty
 * list.
 */
const groups = { current: [{ level: 1 }], next: [{ level: 4 }] };

test.each([
  ['tutor', 0, ['next']],
  ['tutor', 2, ['now', 'next']],
  ['tutor', 3, ['next', 'now']],
  ['parent', 1, ['next', 'now']],
  ['tutee', 0, ['next']],
] as const)('a %s of level %i reads %j', (role, level, order) => {
  const sections = sectionsFor({ role, level }, groups);
  expect(sections.map(({ isNext }) => (isNext ? 'next' : 'now'))).toEqual(order);
});

/**
 * A benefit can be pressed only if its button has a name, so this goes into each case; the last
 * row takes the name away again and expects no step.
 */
const button = { buttonName: '보기' };
test.each([
  [{ buttonAction: 'url', linkUrl: 'https://a.example' }, { kind: 'open' }],
  [{ buttonAction: 'url' }, { kind: 'say', text: '혜택을 준비중입니다.' }],
  [{ buttonAction: 'detail', id: 149 }, { kind: 'nameCard' }],
  [{ buttonAction: 'detail', id: 152 }, { kind: 'busAdvertisement' }],
  [{ buttonAction: 'detail', id: 156 }, { kind: 'interview' }],
  [{ buttonAction: 'detail', id: 1 }, undefined],
  [{ buttonAction: 'tab', type: 'couponbook' }, { kind: 'tab' }],
  [{ buttonAction: 'tab' }, undefined],
  [
    { buttonAction: 'tab', type: 'couponbook', title: '쿠폰 준비중' },
    { text: expect.stringContaining('Lv.3 이상') },
  ],
  [
    { buttonAction: 'tab', type: 'event', title: '준비중' },
    { text: expect.stringContaining('<레어 이벤트>') },
  ],
  [{ buttonAction: 'tab', type: 'cashback', title: '준비중' }, undefined],
  [{ buttonAction: 'url', buttonName: undefined, linkUrl: 'https://a.example' }, undefined],
])('a press on %j comes to %j', (benefit, step) => {
  // The case is spread last, so its own id or an undefined buttonName wins over the defaults. The
  // group level 3 is what turns up as "Lv.3 이상" in the coupon text.
  const done = benefitStep({ id: 1, ...button, ...benefit }, 3);
  // toMatchObject compares only the fields that a row names, so a row may leave out the url or the
  // kind.
  if (step) expect(done).toMatchObject(step);
  else expect(done).toBeUndefined();
});

test.each(['tutor', 'parent', 'tutee'] as const)('a benefit leads a %s to its tab', (role) => {
  const leadsTo = (type: string) => tabsFor(role)[targetTab(type, role)].name;
  expect(['level', 'couponbook', 'cashback'].map(leadsTo)).toEqual([
    '벨모과외 멤버십 혜택',
    '교육/생활지원 쿠폰',
    '캐시백',
  ]);
});
