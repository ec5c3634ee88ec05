import type { RequestOptions } from '@/session/http/http';
import type { EndpointBase, Method } from '@/session/requests/endpointBuilder';
import { apiRequest, createBankIdHeader } from '@/session/requests/request';

/** The answer to a GET would pass for an accepted order. */
type OrderMethod = Exclude<Method, 'GET'>;

export interface OrderRequest<Answer = unknown> {
  /** For a generated endpoint. Takes the place of everything below. */
  send?: () => Promise<Answer>;
  /** Takes the place of everything below. */
  endpoint?: EndpointBase<Answer> & { method: OrderMethod };
  url?: string;
  /** POST, if not given. */
  apiMethod?: OrderMethod;
  data?: unknown;
  headers?: Record<string, string>;
  requestOptions?: Partial<RequestOptions>;
}

/** Changes a copy: the caller's endpoint is used again when the customer tries once more. */
function makeOrder<Answer>(endpoint: EndpointBase<Answer>, bankIdToken?: string): EndpointBase<Answer> {
  // These settings put a value in the place of a failure. Here that would pass for an accepted order.
  const order = endpoint.clone().withNullOn404(false).withoutError(false);
  order.settings.errorHandler = undefined;
  order.settings.valueOnErrors = undefined;
  return bankIdToken ? order.withBankId(false).withHeaders(createBankIdHeader(bankIdToken)) : order;
}

export async function sendOrder<Answer>(
  request: OrderRequest<Answer>,
  bankIdToken?: string,
): Promise<Answer | undefined> {
  if (request.send) return request.send();
  const { endpoint, url = '', apiMethod: method = 'POST', data = {}, headers, requestOptions } = request;
  if (endpoint) return makeOrder(endpoint, bankIdToken).fetch();
  const options = { url, method, data, headers, ...requestOptions };
  if (bankIdToken) options.headers = { ...requestOptions?.headers, ...createBankIdHeader(bankIdToken) };
  return (await apiRequest<Answer>({ secure: true, options })) ?? undefined;
}

/** Answers with the address of the page to pay on. */
export async function startPayment(url: string, request: OrderRequest): Promise<string | undefined> {
  const { apiMethod: method = 'POST', headers, requestOptions } = request;
  const answer = await apiRequest<{ paymentUrl?: string }>({
    secure: true,
    options: { url, method, headers, ...requestOptions },
  });
  return answer?.paymentUrl;
}
