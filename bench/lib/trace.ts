export interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  /** Processor time, which other programs on the machine do not lengthen. */
  tdur?: number;
  args: {
    frame_reporter?: {
      state: string;
      affects_smoothness: boolean;
      scroll_state: string;
      has_compositor_animation: boolean;
      has_missing_content: boolean;
    };
  };
}

export interface Figures {
  frames: number;
  /** Frames that the browser left out while the page or a tab moved. */
  dropped: number;
  /** Frames that it left out while only a script moved something, such as the banners. */
  late: number;
  /** Frames with a part that was not painted in time. */
  unpainted: number;
  /** How often the page was busy for longer than a frame lasts, and how long at worst. */
  long: number;
  longest: number;
  /** The page's own work, in milliseconds. */
  work: number;
}

export const categories = [
  'toplevel',
  'cc',
  'benchmark',
  'disabled-by-default-devtools.timeline.frame',
];

const FRAME = 1000 / 60;

const isMoving = (frame: NonNullable<TraceEvent['args']['frame_reporter']>) =>
  frame.scroll_state !== 'SCROLL_NONE' || frame.has_compositor_animation;

export function figuresOf(events: readonly TraceEvent[]): Figures {
  const main = events.find(({ name }) => name === 'ProxyMain::BeginMainFrame');
  if (!main) throw new Error('The page drew nothing');
  const own = events.filter(({ pid }) => pid === main.pid);
  const frames = own.flatMap(({ name, ph, args }) =>
    name === 'PipelineReporter' && ph === 'b' && args.frame_reporter ? [args.frame_reporter] : [],
  );
  const shown = frames.filter(({ state }) => state.startsWith('STATE_PRESENTED'));
  const missed = frames.filter((f) => f.state === 'STATE_DROPPED' && f.affects_smoothness);
  const tasks = own
    .filter(({ tid, ph, name }) => tid === main.tid && ph === 'X' && name.endsWith('RunTask'))
    .map(({ tdur = 0 }) => tdur / 1000);
  return {
    frames: shown.length,
    dropped: missed.filter(isMoving).length,
    late: missed.filter((frame) => !isMoving(frame)).length,
    unpainted: shown.filter((frame) => frame.has_missing_content).length,
    long: tasks.filter((length) => length > FRAME).length,
    longest: Math.max(0, ...tasks),
    work: tasks.reduce((sum, length) => sum + length, 0),
  };
}
