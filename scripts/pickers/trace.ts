/**
 * Turns the events of a browser trace into two figures: the processor time up to the frame that
 * shows the answer, and the longest single task from then on. The mark "pressed" picks the thread,
 * and the first `Layerize` on it after "answered" is that frame.
 */
interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  /** Microseconds. */
  ts: number;
  dur?: number;
  /** Of `dur`, the time on the processor. */
  tdur?: number;
}

/** Milliseconds. */
export interface Figures {
  answer: number;
  block: number;
}

/** Sums up the tasks of the thread that set the marks "pressed" and "answered". */
export function figuresOf(events: readonly TraceEvent[]): Figures {
  const markOf = (name: string) => {
    const mark = events.find((event) => event.name === name);
    if (!mark) throw new Error(`The page was never ${name}`);
    return mark;
  };
  const [pressed, answered] = [markOf('pressed'), markOf('answered')];
  const own = events.filter(({ pid, tid }) => pid === pressed.pid && tid === pressed.tid);
  const frame = own.find(({ name, ts }) => name === 'Layerize' && ts > answered.ts);
  if (!frame) throw new Error('No frame shows the answer');

  // A task that is still running at the press counts in full: one from 900 µs that lasts 300 µs is
  // in for a press at 1000 µs.
  const tasks = own.filter(
    ({ name, ph, ts, dur = 0 }) =>
      ph === 'X' && name === 'ThreadControllerImpl::RunTask' && ts + dur > pressed.ts,
  );
  const times = (isCounted: (task: TraceEvent) => boolean) =>
    tasks.filter(isCounted).map(({ tdur = 0 }) => tdur / 1000);
  // The 0 keeps `block` from becoming -Infinity when no task follows the frame.
  return {
    answer: times(({ ts }) => ts < frame.ts).reduce((sum, time) => sum + time, 0),
    block: Math.max(0, ...times(({ ts }) => ts >= frame.ts)),
  };
}
