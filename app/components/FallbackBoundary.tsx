import { Component, type ReactNode } from 'react';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';

interface FallbackBoundaryProps {
  /** Given as a function, it learns how to try again. */
  fallback: ReactNode | ((tryAgain: () => void) => ReactNode);
  /** What is drawn: once it changes, drawing is tried again. */
  value?: unknown;
  children: ReactNode;
}

/** What can't be drawn leaves its place to something simpler instead of taking the whole screen with it. */
export class FallbackBoundary extends Component<FallbackBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    // A request that failed tells its status in the log.
    const told = error instanceof Error ? String(error) : error;
    remoteLogger.error(LogSource.APP_GENERAL, 'Failed to draw a part of a screen', { error: told });
  }

  override componentDidUpdate({ value }: FallbackBoundaryProps) {
    if (this.state.hasFailed && value !== this.props.value) this.setState({ hasFailed: false });
  }

  private tryAgain = () => this.setState({ hasFailed: false });

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.hasFailed) return children;
    return typeof fallback === 'function' ? fallback(this.tryAgain) : fallback;
  }
}
