import { Component, type ReactNode } from 'react';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';

interface FallbackBoundaryProps {
  /** A function gets a callback that tries again. */
  fallback: ReactNode | ((tryAgain: () => void) => ReactNode);
  /** When this value changes, the children are rendered again. */
  value?: unknown;
  children: ReactNode;
}

/** Shows a fallback if the children throw, instead of losing the whole screen. */
export class FallbackBoundary extends Component<FallbackBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    // Only errors become texts: a failed request is logged with its status.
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
