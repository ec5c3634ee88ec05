import { Component, type ComponentType, type ReactNode } from 'react';
import { logger } from '../foundation/logger';
import { ErrorView } from './errorScreen';

class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    logger.error(error, { message: 'A screen could not be drawn' });
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorView clearError={() => this.setState({ hasFailed: false })} />;
  }
}

/** Shows the error page in the component's place when anything below it fails to draw. */
export function withErrorBoundary<Props extends object>(Guarded: ComponentType<Props>) {
  return function WithErrorBoundary(props: Props) {
    return (
      <ErrorBoundary>
        <Guarded {...props} />
      </ErrorBoundary>
    );
  };
}
