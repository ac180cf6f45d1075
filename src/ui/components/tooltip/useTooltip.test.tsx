/*
 * Runs `useTooltip` in a component that draws nothing and checks which of four tooltips show on
 * two visits in a row. `Screen` passes the hook's latest result out through `tips`, which `visit`
 * reads and the toggles call. A set in memory stands in for storage.
 */
import { act, useEffect } from 'react';

import { TooltipService } from '@/storage/TooltipService';
import { draw } from '@/testing/page';

import { useTooltip } from './useTooltip';

let tips: ReturnType<typeof useTooltip>;
function Screen({ keys }: { keys: string[] }) {
  const own = useTooltip(4, keys);
  useEffect(() => {
    tips = own;
  });
  return null;
}

/** What the four tooltips of a screen show on a visit. */
async function visit(keys: string[], during?: () => void) {
  // Drawing null at the end takes the screen away, so the next visit mounts the hook with new
  // state.
  await draw(<Screen keys={keys} />);
  if (during) await act(async () => during());
  const shown = [0, 1, 2, 3].map((index) => tips.getTooltipVisibility(index));
  await draw(null);
  return shown;
}

test('a tooltip with a key shows on the first visit, those without one when asked', async () => {
  const seen = new Set<string>();
  jest
    .spyOn(TooltipService, 'getTooltipSeenStatus')
    .mockImplementation(async (screen) =>
      seen.has(screen) ? { screen, userId: '', isSeen: true } : undefined,
    );
  jest.spyOn(TooltipService, 'saveTooltipAsSeen').mockImplementation(async (_, screen) => {
    seen.add(screen);
  });

  const keys = ['', 'tutee_parent_uncertified'];
  expect(await visit(keys)).toEqual([false, true, false, false]);
  // Two flips of the first one cancel out, since each starts from the newest entry; the third
  // flips once and the fourth is set.
  const toggle = () => {
    tips.updateTooltipVisibility(0);
    tips.updateTooltipVisibility(0);
    tips.updateTooltipVisibility(2);
    tips.updateTooltipVisibility(3, true);
  };
  expect(await visit(keys, toggle)).toEqual([false, false, true, true]);
});
