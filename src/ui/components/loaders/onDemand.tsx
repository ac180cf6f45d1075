import { Component, type ComponentType } from 'react';

import { pause } from '@/platform/pause';
import { updates } from '@/platform/updates';
import { forgetUnshown } from '@/state/queryClient';

import { UnopenedPage } from './UnopenedPage';

interface Options<Props> {
  /** The import, where it has begun already. */
  first?: Promise<{ default: ComponentType<Props> }>;
  /** Shown while the file arrives. */
  Waiting?: ComponentType<Props>;
  /** Shown where the file did not arrive, or what it draws broke. */
  Failed?: ComponentType<NoInfer<Props> & { isLoaded: boolean; onRetry: () => void }>;
}

/**
 * A component whose file is imported when it is first drawn. Under React's own `lazy`, what follows
 * a placeholder shows 300 ms later at the earliest, and a failed import fails for good.
 */
export function onDemand<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  { first, Waiting, Failed = UnopenedPage }: Options<Props> = {},
): ComponentType<Props> {
  let Part: ComponentType<Props> | undefined;
  let running = first;

  async function arrive() {
    running ??= load();
    try {
      Part = (await running).default;
    } finally {
      running = undefined;
    }
  }

  return class OnDemand extends Component<Props, { hasFailed: boolean }> {
    static getDerivedStateFromError = () => ({ hasFailed: true });
    override state = { hasFailed: false };
    private isThere = false;

    private async open(isRetry = false) {
      if (Part) return;
      const hasFailed = await arrive().then(
        () => false,
        () => true,
      );
      if (hasFailed && isRetry && (await updates.isReplaced().catch(() => false))) {
        return updates.restart();
      }
      if (this.isThere) this.setState({ hasFailed });
    }

    private retry = () => {
      forgetUnshown();
      this.setState({ hasFailed: false });
      void this.open(true);
    };

    override componentDidMount() {
      this.isThere = true;
      void this.open();
    }

    override componentWillUnmount() {
      this.isThere = false;
    }

    override render() {
      if (this.state.hasFailed) {
        return <Failed {...this.props} isLoaded={!!Part} onRetry={this.retry} />;
      }
      if (Part) return <Part {...this.props} />;
      return Waiting ? <Waiting {...this.props} /> : null;
    }
  };
}

const TIME_TO_NEXT_TRY = 5000;
const Nothing = () => null;

/** For what works unseen: a line that breaks only delays it, and its own faults stay unseen, too. */
export function unseen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const insist = (): ReturnType<typeof load> =>
    load().catch(() => pause(TIME_TO_NEXT_TRY).then(insist));
  return onDemand(insist, { Failed: Nothing });
}
