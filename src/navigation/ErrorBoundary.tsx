import { Component, type ReactNode } from 'react';
import { ErrorLogService } from '../services/errorLog';

type ErrorBoundaryProps = {
  /** Names the place to support. */
  name: string;
  /** What stands there instead; `retry` draws the children anew. */
  renderFallback: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps an error in drawing its children from blanking what is around them. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    void ErrorLogService.logError(`${this.props.name}: ${error}`);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.renderFallback(this.retry) : this.props.children;
  }
}
