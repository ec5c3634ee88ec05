import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import { logger } from '@/foundation/logger';
import { hurry } from '@/foundation/timers';
import { isCancellation } from '../http/http';
import { apiRequest, sendUntilCancelled } from './request';
import { useLoad } from './useLoad';

export interface FetchDescription {
  url: string;
  headers?: Record<string, string>;
  returnNullOn404?: boolean;
  isList?: boolean;
  expectedStatuses?: readonly number[];
  /** The screen can do without this one: it is awaited for a few seconds only, and null if it fails. */
  isExtra?: boolean;
  /** Handed back beside the answer. */
  passThrough?: unknown;
}

export interface FetchResult<Body = unknown, PassThrough = unknown> {
  data: Body | null;
  passThrough: PassThrough;
}

interface FetchState<Response> {
  response: Response | null;
  isLoading: boolean;
  isRefreshing: boolean;
  error: unknown;
}

export interface FetchContainerProps<Response> {
  /** One description gives one result, a list of them a list of results. */
  fetch: FetchDescription | readonly FetchDescription[];
  children: (state: FetchState<Response> & { refresh: () => Promise<void> }) => ReactNode;
  onSuccess?: (response: Response, isRenewal: boolean) => void;
  /** Called with true when a description has been loaded or has failed, and with false when another one begins. */
  onLoadingChange?: (hasLoaded: boolean) => void;
  /** A refresh starts whenever this turns true. */
  isRefreshing?: boolean;
  onRefreshed?: () => void;
  refreshRegistry?: CallbackRegistry;
  transformError?: (error: unknown) => unknown;
}

/**
 * Loads one or several relative addresses and draws its children with the outcome. When `fetch` changes, as to another
 * month, nothing of the earlier answer is shown.
 */
export function FetchContainer<Response = FetchResult>({
  fetch,
  children,
  onSuccess,
  onLoadingChange,
  isRefreshing = false,
  onRefreshed,
  refreshRegistry,
  transformError,
}: FetchContainerProps<Response>): ReactNode {
  const subject = JSON.stringify(fetch);
  const { loaded, busy, start, settled } = useLoad(
    async ({ cancelToken, isRenewal }) => {
      const fetchOne = async ({ passThrough, url, headers, isExtra, ...rules }: FetchDescription) => {
        const spec = { ...rules, options: { url, cancelToken, ...(headers && { headers }) }, secure: true };
        const answer = sendUntilCancelled(cancelToken, () => apiRequest(spec, undefined, true));
        return { data: isExtra ? ((await hurry(answer)) ?? null) : await answer, passThrough };
      };
      try {
        const response = (await ('url' in fetch ? fetchOne(fetch) : Promise.all(fetch.map(fetchOne)))) as Response;
        if (!cancelToken.reason) onSuccess?.(response, isRenewal);
        return response;
      } catch (error) {
        if (isCancellation(error)) throw error;
        logger.warning(error);
        throw transformError ? transformError(error) : error;
      }
    },
    { subject },
  );

  /** Ends when the newest run has ended, even if that is one that has replaced this one. */
  const load = async () => {
    start();
    await settled();
  };
  const refresh = async () => {
    await load();
    onRefreshed?.();
  };

  const lastSubject = useRef<string>(undefined);
  const loadSubject = useEffectEvent(async () => {
    if (lastSubject.current !== undefined) onLoadingChange?.(false);
    lastSubject.current = subject;
    await load();
    tellLoaded();
  });
  const tellLoaded = useEffectEvent(() => {
    onLoadingChange?.(true);
    if (isRefreshing) onRefreshed?.();
  });
  useEffect(() => {
    loadSubject();
  }, [subject]);

  const wasRefreshing = useRef(isRefreshing);
  const refreshWithParent = useEffectEvent(() => {
    if (isRefreshing && !wasRefreshing.current) refresh();
    wasRefreshing.current = isRefreshing;
  });
  useEffect(() => {
    refreshWithParent();
  }, [isRefreshing]);

  /** A load that is under way already brings what the screen asks for: it is awaited, and no other one started. */
  const refreshOrJoin = useEffectEvent(async () => {
    if (!busy) return refresh();
    await settled();
    onRefreshed?.();
  });
  useEffect(() => refreshRegistry?.addCallback(() => refreshOrJoin()), [refreshRegistry]);

  return children({
    response: loaded?.answer?.value ?? null,
    isLoading: !loaded,
    isRefreshing: !!busy,
    error: loaded?.error ?? null,
    refresh,
  });
}
