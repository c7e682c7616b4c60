import { Component, type ReactNode } from 'react';
import { forgetFailedLoads } from '@/base/lazy';
import { reportRenderFailure } from '@/platform/phone';
import { ListState } from './ListState/ListState';

type Props = {
  /** Rendered above the error state. */
  header?: ReactNode;
  /** For sheets and toasts, which have no place on the page for an error state. */
  isOverlay?: boolean;
  children: ReactNode;
};

/** Shows the failed state in place of children that throw or whose code cannot be fetched. A last resort, not a fix. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    forgetFailedLoads();
    reportRenderFailure(error instanceof Error ? error.message : '');
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    if (this.props.isOverlay) return null;
    return (
      <>
        {this.props.header}
        <ListState hasFailed onRetry={() => this.setState({ hasFailed: false })} />
      </>
    );
  }
}
