import { Component, type PropsWithChildren } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';

import { Notice } from './Notice';

/** Keeps a screen's fault to the screen. */
export class ErrorBoundary extends Component<PropsWithChildren, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  render() {
    if (!this.state.failed) return this.props.children;
    const retry = () => this.setState({ failed: false });
    return <Notice text={SOMETHING_WENT_WRONG} button="Try again" onPress={retry} />;
  }
}
