/*
 * Tests the tabs through what the page shows: labels, bodies, `aria-selected` and `inert`. `draw`
 * renders into the one `page`, and drawing again within a test updates the same tabs, which is how
 * kept and lost state is told apart. Timers are fake, so delays pass only when a test advances
 * them. Sizes are set by hand where a test depends on them.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, useEffect } from 'react';

import { draw, page } from '@/testing/page';

import TabView, { type HeaderTabBodyProps, HeaderTabView, TabFlashList, type TabItem } from '.';

/**
 * Looks for the whole text of a tab and takes the first match. An unknown name clicks nothing, so
 * the mistake shows only in the expectation that follows.
 */
const press = (name: string) =>
  act(async () => {
    const tab = [...page.querySelectorAll<HTMLElement>('[role=tab]')].find(
      ({ textContent }) => textContent === name,
    );
    tab?.click();
  });
const selected = () => page.querySelector('[role=tab][aria-selected=true]')?.textContent;

beforeEach(() => {
  jest.useFakeTimers();
  // No real scrolling takes place; a move to another tab is seen as a call of this mock.
  Element.prototype.scrollTo = jest.fn();
});
// `void` keeps the hook from returning the object that `useRealTimers` gives back.
afterEach(() => void jest.useRealTimers());

describe('TabView', () => {
  const items = (...names: string[]): TabItem[] =>
    names.map((name) => ({ name, contentTab: () => `${name} 내용` }));

  test('draws the selected body alone and tells each selection once', async () => {
    const onTabSelected = jest.fn();
    const tabItems = items('가', '나', '다');
    await draw(<TabView {...{ tabItems, onTabSelected }} initialTabIndex={1} />);
    expect(selected()).toBe('나');
    // Three labels followed by a single body, which proves that the other two are not drawn.
    expect(page.textContent).toBe('가나다나 내용');

    await press('나');
    await press('다');
    expect(page.textContent).toBe('가나다다 내용');
    // Opening on the second tab and then pressing it add up to one call, not two.
    expect(onTabSelected.mock.calls).toEqual([[tabItems[1]], [tabItems[2]]]);
  });

  // The second list has the same initial tab, so the pressed index 1 stays. In the third, index 2
  // lies beyond the two tabs and the initial tab becomes 0, which resets the selection: the first
  // tab shows, though index 1 would still exist.
  test('a new list keeps the selection unless the initial tab is another one', async () => {
    await draw(<TabView tabItems={items('가', '나', '다')} initialTabIndex={2} />);
    await press('나');
    await draw(<TabView tabItems={items('라', '마', '바')} initialTabIndex={2} />);
    expect(page.textContent).toContain('마 내용');
    await draw(<TabView tabItems={items('사', '아')} initialTabIndex={2} />);
    expect(page.textContent).toContain('사 내용');
    expect(selected()).toBe('사');
  });

  test.each([
    [true, '나'],
    [false, '다'],
  ])('asked for again, a page whose tabs restart (%s) shows %s', async (restarts, shown) => {
    const tabItems = items('가', '나', '다');
    const open = (params: object) =>
      draw(
        <NavigationRouteContext value={{ key: 'page', name: 'Page', params }}>
          <TabView {...{ tabItems, restarts }} initialTabIndex={1} />
        </NavigationRouteContext>,
      );
    await open({});
    await press('다');
    // The route key is the same and only the `params` object is new, which counts as asking for
    // the open page again.
    await open({});
    expect(selected()).toBe(shown);
  });

  test("the page's toast function takes precedence over one in the tab's own props", async () => {
    const showToast = jest.fn();
    const Body = (props: { showToast: (text: string) => void }) => {
      props.showToast('안녕');
      return null;
    };
    // Both functions have the same name; if the tab's own won, the mock would never be called.
    const tabItems = [{ name: '가', contentTab: Body, tabProps: { showToast: () => {} } }];
    await draw(<TabView {...{ tabItems, showToast }} />);
    expect(showToast).toHaveBeenCalledWith('안녕');
  });
});

describe('HeaderTabView', () => {
  const Body = ({ label, currentTabIndex, moveTab }: HeaderTabBodyProps & { label: string }) => (
    <button onClick={() => moveTab(2)}>{`${label}:${currentTabIndex}`}</button>
  );
  // Equal names on purpose: the tabs can be told apart only by index, and the bodies by `label`.
  const tabItems = ['a', 'b', 'c'].map((label) => ({
    name: '후기',
    contentTab: Body,
    tabProps: { label },
  }));
  const bodies = () => [...page.querySelectorAll('button')].map((body) => body.textContent);

  // `first` is what stands there before the delay is over, `later` what stands there after it. A
  // negative delay draws all bodies at once, and an index outside the list, -1 or 7, opens tab 0.
  test.each([
    { delay: -5, index: -1, first: ['a:0', 'b:0', 'c:0'], later: ['a:0', 'b:0', 'c:0'] },
    { delay: 500, index: 1, first: ['b:1'], later: ['a:1', 'b:1', 'c:1'] },
    { delay: 500, index: 7, first: ['a:0'], later: ['a:0', 'b:0', 'c:0'] },
  ])('with a delay of $delay opens tab $index', async ({ delay, index, first, later }) => {
    await draw(
      <HeaderTabView {...{ tabItems }} initialTabIndex={index} initialTabWaitingSeconds={delay} />,
    );
    // Stops 1 ms short of the 500, so the next step pins down the very moment the other bodies
    // appear.
    await act(async () => jest.advanceTimersByTime(499));
    expect(bodies()).toEqual(first);
    await act(async () => jest.advanceTimersByTime(1));
    expect(bodies()).toEqual(later);
  });

  test('a body moves to another tab, and all of them learn which one shows', async () => {
    await draw(<HeaderTabView tabItems={tabItems} />);
    // The test page has no layout, so a width is needed: tab 2 at 390 each gives the 780 expected
    // below. With a width of 0 every tab would lie at 0.
    Object.defineProperty(HTMLElement.prototype, 'clientWidth', { value: 390, configurable: true });
    await act(async () => page.querySelector('button')?.click());
    expect(bodies()).toEqual(['a:2', 'b:2', 'c:2']);
    expect(Element.prototype.scrollTo).toHaveBeenCalledWith(expect.objectContaining({ left: 780 }));
    expect(
      [...page.querySelectorAll('[role=tabpanel]')].map((tab) => tab.hasAttribute('inert')),
    ).toEqual([true, true, false]);
  });

  // The key comes from `id` and stays `reviews-0`. Made from the name, it would change with the
  // number, and the body would mount a second time and lose its state.
  test('a body stays when the number in its label changes', async () => {
    const opened = jest.fn();
    const Reviews = () => {
      useEffect(opened, []);
      return null;
    };
    for (const name of ['후기(1)', '후기(2)']) {
      await draw(<HeaderTabView tabItems={[{ id: 'reviews', name, contentTab: Reviews }]} />);
      expect(selected()).toBe(name);
    }
    expect(opened).toHaveBeenCalledTimes(1);
  });

  test('a long list has its rows while it is still scrolling', async () => {
    // The list works out from these how many rows it needs; they have to be set before it is
    // drawn.
    const sizes = { clientWidth: 390, clientHeight: 800 };
    for (const [name, value] of Object.entries(sizes)) {
      Object.defineProperty(HTMLElement.prototype, name, { value, configurable: true });
    }
    const rows = Array.from({ length: 100 }, (_, index) => `row ${index}`);
    const List = () => <TabFlashList data={rows} renderItem={({ item }) => <p>{item}</p>} />;
    await draw(<HeaderTabView tabItems={[{ name: '수업', contentTab: List }]} />);
    await act(async () => jest.advanceTimersByTime(50));
    const shown = () => [...page.querySelectorAll('p')].map(({ textContent }) => textContent);
    expect(shown()).toContain('row 0');

    let scroller = page.querySelector('p')!.parentElement!;
    // Climbs from a row to the nearest element whose class contains `r-`, as in the names that
    // React Native for the web gives its styles. The event has to be sent there, since scroll
    // events do not bubble.
    while (!scroller.className.includes('r-')) scroller = scroller.parentElement!;
    // Each jump is followed by 16 ms, about one frame, so the rows are checked before a longer
    // pause could pass for the end of scrolling.
    for (const scrollTop of [800, 8000]) {
      scroller.scrollTop = scrollTop;
      await act(async () => {
        scroller.dispatchEvent(new Event('scroll'));
        jest.advanceTimersByTime(16);
      });
    }
    expect(shown()).toContain('row 10');
  });
});
