/*
 * Plays typing and presses against the functions of `keywordState` without drawing a form. `play`
 * makes the same choices as `KeywordForm`, and returns the calls and the last icon as one string
 * to compare.
 */
import {
  afterPress,
  afterSubmit,
  afterTyping,
  clearsNext,
  type KeywordState,
  openedWith,
  showsCross,
} from './keywordState';

/** "press" is the icon, "enter" the keyboard's search key, anything else is typed. */
function play(keyword: string, steps: string[], canClear = true) {
  const calls: string[] = [];
  const step = (state: KeywordState, action: string) => {
    if (action === 'enter') {
      calls.push('search');
      return afterSubmit(state);
    }
    if (action !== 'press') return afterTyping(state, action);
    // Must be asked with the state from before the press: `afterPress` returns one for which the
    // answer can differ.
    calls.push(clearsNext(state, canClear) ? 'clear' : 'search');
    return afterPress(state, canClear);
  };
  const state = steps.reduce(step, openedWith(keyword));
  return `${calls.join(' ')} ${showsCross(state) ? '×' : '⌕'}`.trim();
}

test.each<[string, string[], string]>([
  ['수학', [], '×'],
  ['수학', ['press'], 'search ×'],
  ['수학', ['press', 'press'], 'search clear ⌕'],
  ['수학', ['수'], '⌕'],
  ['', [], '⌕'],
  ['', ['수학', 'enter'], 'search ×'],
  ['', ['수학', 'enter', '수학2'], 'search ⌕'],
  ['', ['수학', 'press', 'press'], 'search clear ⌕'],
  ['', ['press'], 'search ⌕'],
])('opened with "%s", after %j: %s', (keyword, steps, expected) => {
  expect(play(keyword, steps)).toBe(expected);
});

// When clearing is not possible, each press leaves `isSearched` true, so the cross stays and the
// next press searches again.
test('never clears for a caller that cannot', () => {
  expect(play('수학', ['press', 'press', 'press'], false)).toBe('search search search ×');
});
