/*
 * Keeps the state of a screen's tooltips by index: where each anchor lies and whether its bubble
 * shows. Layout events measure the anchors, presses and first showings change the visibility, and
 * `renderTooltip` hands both to `Tooltip`. Entries change through state updaters, so several calls
 * in a row build on each other. Which keys have been shown is kept in storage and, for the whole
 * module, in a set in memory.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { TooltipService } from '@/storage/TooltipService';

import type { DisplayArea, Placement } from './bubble';
import { Tooltip } from './Tooltip';

export interface TooltipEntry {
  tooltipText: string;
  displayArea: DisplayArea;
  visible: boolean;
  placement: Placement;
}

/**
 * Also supplies the frame for an anchor that has not been measured or has no entry.
 */
const hiddenEntry: TooltipEntry = {
  tooltipText: '',
  displayArea: { x: 0, y: 0, width: 100, height: 100 },
  visible: false,
  placement: 'bottom',
};

/** Those that this device is known to have shown. */
const seenKeys = new Set<string>();

/** A tooltip with a key shows once on this device, and counts as seen from then on. */
async function isFirstShowing(key: string, userId: string): Promise<boolean> {
  if (seenKeys.has(key)) return false;
  // Added before the wait, so a second call for the same key in the meantime gets false.
  seenKeys.add(key);
  try {
    if ((await TooltipService.getTooltipSeenStatus(key))?.isSeen) return false;
  } catch (error) {
    console.log('tooltip', key, error);
    // When storage can't be read the tooltip stays hidden, and the key already in the set stops
    // another try in this run.
    return false;
  }
  // Not awaited: a failed save is logged, and the tooltip shows all the same.
  TooltipService.saveTooltipAsSeen(userId, key).catch((error) =>
    console.log('tooltip', key, error),
  );
  return true;
}

/**
 * The tooltips of a screen. Put each anchor view into `toolTipViewRefs.current[index]` and the view
 * in which it is measured into `toolTipParentViewRefs.current[index]`, call `setDisplayArea(index)`
 * when the anchor is laid out, and draw `renderTooltip(index, …)` inside the anchor.
 */
export function useTooltip(count: number, screenKeys: (string | undefined)[] = []) {
  // `fill` puts one shared object in every place, which works because `change` copies an entry
  // instead of altering it.
  const [entries, setEntries] = useState(() => Array<TooltipEntry>(count).fill(hiddenEntry));
  const [readyToRender, setReady] = useState(false);
  // True from the start when there are no keys or all are known, so nothing has to wait for
  // storage.
  const [isDecided, setDecided] = useState(() =>
    screenKeys.every((key) => !key || seenKeys.has(key)),
  );
  const toolTipViewRefs = useRef<(HostInstance | null)[]>([]);
  const toolTipParentViewRefs = useRef<(HostInstance | null)[]>([]);

  // An index outside the list changes nothing.
  const change = useCallback(
    (index: number, next: (entry: TooltipEntry) => Partial<TooltipEntry>) =>
      setEntries((all) =>
        all.map((entry, at) => (at === index ? { ...entry, ...next(entry) } : entry)),
      ),
    [],
  );

  useEffect(() => {
    const userId = String(store.get(LoginUserIDState) ?? '');
    const showings = screenKeys.map(async (key, index) => {
      if (key && (await isFirstShowing(key, userId))) change(index, () => ({ visible: true }));
    });
    void Promise.all(showings).then(() => setDecided(true));
    // A visit asks once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const addTooltip = useCallback((entry: TooltipEntry) => setEntries((all) => [...all, entry]), []);

  // Without `visible` the entry flips, so two such calls restore it.
  const updateTooltipVisibility = useCallback(
    (index: number, visible?: boolean) =>
      change(index, (entry) => ({ visible: visible ?? !entry.visible })),
    [change],
  );

  const setDisplayArea = useCallback(
    (index: number) => {
      // The frame is relative to the parent, not the window. If either view is missing the old
      // frame stays, yet bubbles can be drawn from then on.
      const anchor = toolTipViewRefs.current[index];
      const parent = toolTipParentViewRefs.current[index];
      if (anchor && parent) {
        anchor.measureLayout(
          parent,
          (x, y, width, height) => change(index, () => ({ displayArea: { x, y, width, height } })),
          () => console.error('Failed to measure tooltip layout:', index),
        );
      }
      setTimeout(() => setReady(true), 0);
    },
    [change],
  );

  const getTooltipVisibility = (index: number) => entries[index]?.visible ?? false;

  // Draws nothing before the first `setDisplayArea` has taken effect. A given `visible` wins over
  // the entry's own.
  const renderTooltip = (
    index: number,
    text: string,
    placement: Placement = 'bottom',
    leftRatio?: number,
    topRatio?: number,
    triangleRatio?: number,
    title?: string,
    visible?: boolean,
    highlightText?: string,
    onPress?: () => void,
  ) =>
    readyToRender ? (
      <Tooltip
        tooltipText={text}
        tooltipTitle={title}
        highlightText={highlightText}
        placement={placement}
        displayArea={(entries[index] ?? hiddenEntry).displayArea}
        leftRatio={leftRatio}
        topRatio={topRatio}
        triangleRatio={triangleRatio}
        visible={visible ?? getTooltipVisibility(index)}
        onPress={() => {
          updateTooltipVisibility(index);
          onPress?.();
        }}
      />
    ) : null;

  return {
    addTooltip,
    updateTooltipVisibility,
    setDisplayArea,
    renderTooltip,
    toolTipViewRefs,
    toolTipParentViewRefs,
    getTooltipVisibility,
    readyToRender,
    /** Whether all that show by themselves do by now. What they push away can wait for that. */
    isDecided,
  };
}
