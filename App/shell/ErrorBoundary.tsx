import { Component, type ComponentType, type ReactNode } from 'react';
import { logger } from '@/foundation/logger';
import { tags } from '@/session/contract/tags';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { renewTags } from '@/session/requests/changes';
import { storeRef } from '@/session/storeRef';
import { ErrorView } from './errorScreen';

type ErrorBoundaryProps = {
  /** Draws the error in place of the children; `tryAgain` draws these once more. */
  renderError: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
};

/** Catches errors in drawing its children, so that everything around them goes on. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    logger.error(error, { message: 'A screen could not be drawn' });
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderError(async () => {
      // An answer that is still cached may be what can't be drawn, so all of them are asked for anew.
      renewTags(tags);
      this.setState({ hasFailed: false });
      // Those that another screen shows, too, are replaced only now: tries once more with the new ones.
      await Promise.all(storeRef().dispatch(selfServiceApi.util.getRunningQueriesThunk()));
      this.setState({ hasFailed: false });
    });
  }
}

/** For the whole app: shows the error page when something outside of the screens can't be drawn. */
export function withErrorBoundary<Props extends object>(Guarded: ComponentType<Props>) {
  return function WithErrorBoundary(props: Props) {
    return (
      <ErrorBoundary renderError={(clearError) => <ErrorView clearError={clearError} />}>
        <Guarded {...props} />
      </ErrorBoundary>
    );
  };
}
