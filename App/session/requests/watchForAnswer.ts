import { markAsUnanswered } from '@/foundation/requestErrors';
import { storeRef } from '../storeRef';
import { onlyAsks } from './changes';

/** Told by a gateway that has waited in vain for the server behind it. */
const gatewayStatuses = [502, 504];

/**
 * Called by both request paths as a change goes out. What it gives them marks a failure that leaves open whether the
 * change was made; what is sent without a connection never gets there.
 */
export function watchForAnswer(url: string): (error: object, status: number | string | undefined) => void {
  const isWatched = storeRef().getState().selfServiceApi.config.online && !onlyAsks(url);
  return (error, status) => {
    if (isWatched && (typeof status !== 'number' || gatewayStatuses.includes(status))) markAsUnanswered(error);
  };
}
