import { Component, type ComponentType, lazy, Suspense } from 'react';

import { UnopenedPage } from './UnopenedPage';

interface Options<Props> {
  /** The import, where it has begun already. */
  first?: Promise<{ default: ComponentType<Props> }>;
  /** Shown while the file arrives. */
  Waiting?: ComponentType<Props>;
  /** Shown where the file did not arrive, or what it draws broke. */
  Failed?: ComponentType<Props & { onRetry: () => void }>;
}

/** A component whose file is imported when it is first drawn. */
export function onDemand<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  { first, Waiting, Failed = UnopenedPage }: Options<Props> = {},
): ComponentType<Props> {
  // React remembers a failed import for good: the next attempt needs a new component.
  const part = (file?: typeof first) =>
    lazy(() =>
      (file ?? load()).catch((error) => {
        Part = part();
        throw error;
      }),
    ) as unknown as ComponentType<Props>;
  let Part = part(first);

  return class OnDemand extends Component<Props, { hasFailed: boolean }> {
    static getDerivedStateFromError = () => ({ hasFailed: true });
    override state = { hasFailed: false };
    retry = () => this.setState({ hasFailed: false });

    override render() {
      if (this.state.hasFailed) return <Failed {...this.props} onRetry={this.retry} />;
      return (
        <Suspense fallback={Waiting && <Waiting {...this.props} />}>
          <Part {...this.props} />
        </Suspense>
      );
    }
  };
}
