import { Component, type ComponentType, type PropsWithChildren } from 'react';

import { forgetUnshown } from '@/state/queryClient';

import { UnopenedPage } from './UnopenedPage';

interface Props extends PropsWithChildren {
  /** Stands where a part broke. */
  Failed?: ComponentType<{ isLoaded: boolean; onRetry: () => void }>;
  /** The record that is drawn. After a fault the next one in its place is tried anew. */
  shown?: unknown;
}

/** Keeps a fault in what it holds from taking away what stands around it. */
export class SafetyNet extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override state = { hasFailed: false };
  private retry = () => {
    forgetUnshown();
    this.setState({ hasFailed: false });
  };

  override componentDidUpdate({ shown }: Props) {
    if (this.state.hasFailed && shown !== this.props.shown) this.setState({ hasFailed: false });
  }

  override render() {
    const { Failed = UnopenedPage, children } = this.props;
    return this.state.hasFailed ? <Failed isLoaded onRetry={this.retry} /> : children;
  }
}
