import { markAsUnanswered } from '@/foundation/requestErrors';
import { storeRef } from '../storeRef';
import { onlyAsks } from './changes';

/** From a gateway that has waited in vain for the server behind it: the change may have been made. */
const gatewayStatuses = [502, 504];

/**
 * Called as a change is sent. Returns a function that marks its failure as unanswered if the change may have been made
 * all the same. Without a connection it never reached the operator, so nothing is marked.
 */
export function watchForAnswer(url: string): (error: object, status: number | string | undefined) => void {
  const isWatched = storeRef().getState().selfServiceApi.config.online && !onlyAsks(url);
  return (error, status) => {
    if (isWatched && (typeof status !== 'number' || gatewayStatuses.includes(status))) markAsUnanswered(error);
  };
}
