import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { useNetworkBack } from '@/platform/useNetworkBack';

import { Failed } from './Failed';

type Props = PropsWithChildren<{
  /** Stands in for what failed, in place of the notice. */
  instead?: (notice: ReactNode) => ReactNode;
  /** What has failed is tried again whenever this changes. */
  retryOn?: unknown;
}>;

function WithNetwork({ retry }: { retry: () => void }) {
  useNetworkBack(retry);
  return null;
}

/** Keeps a fault to the part of the app that it encloses. Without a network it may only be a file that didn't come. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidUpdate({ retryOn }: Props) {
    if (this.state.failed && retryOn !== this.props.retryOn) this.setState({ failed: false });
  }

  render() {
    const { children, instead = (notice) => notice } = this.props;
    if (!this.state.failed) return children;
    const retry = () => this.setState({ failed: false });
    return (
      <>
        <WithNetwork retry={retry} />
        {instead(<Failed onRetry={retry} />)}
      </>
    );
  }
}
