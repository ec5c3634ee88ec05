import { Component, type ComponentType, type ReactNode } from 'react';
import { logger } from '@/foundation/logger';
import { selfServiceApi } from '@/session/api/endpointApi';
import { tags } from '@/session/contract/tags';
import { renewTags } from '@/session/requests/changes';
import { storeRef } from '@/session/storeRef';
import { ErrorView } from './errorScreen';

type ErrorBoundaryProps = {
  /** Draws what stands in until the user wants to try again. */
  renderError: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps a failure to draw what is in it from everything around. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    logger.error(error, { message: 'A screen could not be drawn' });
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderError(async () => {
      // It may have failed by an answer that is still kept.
      renewTags(tags);
      this.setState({ hasFailed: false });
      // What another screen shows as well stands until the new answer has come.
      await Promise.all(storeRef().dispatch(selfServiceApi.util.getRunningQueriesThunk()));
      this.setState({ hasFailed: false });
    });
  }
}

/** For the whole app: shows the error page when anything fails that lies outside of the screens. */
export function withErrorBoundary<Props extends object>(Guarded: ComponentType<Props>) {
  return function WithErrorBoundary(props: Props) {
    return (
      <ErrorBoundary renderError={(clearError) => <ErrorView clearError={clearError} />}>
        <Guarded {...props} />
      </ErrorBoundary>
    );
  };
}
