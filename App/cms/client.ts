import { logger } from '@/foundation/logger';
import { buildValue } from '@/platform/build';

export const sanityConfig = {
  projectId: buildValue('SANITY_PROJECT_ID'),
  dataset: buildValue('SANITY_DATASET'),
  apiVersion: '2021-05-25',
  useCdn: true,
  maxRetries: 0,
} as const;

const { projectId, dataset, apiVersion } = sanityConfig;
/**
 * A CMS on the developer's own machine. It takes the place of both hosts, that of the queries and that of the images.
 */
const ownHost = buildValue('SANITY_API_HOST').replace(/\/+$/, '');
const queryAddress = `${ownHost || `https://${projectId}.apicdn.sanity.io`}/v${apiVersion}/data/query/${dataset}`;

export const imagesAddress = `${ownHost || 'https://cdn.sanity.io'}/images/${projectId}/${dataset}/`;

/** Longer ones would not pass every server on the way. */
const longestAddress = 11_000;
const timeout = 30_000;

type QueryParameters = Record<string, unknown>;

function createRequest(query: string, parameters: QueryParameters): [address: string, options: RequestInit] {
  const values = Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => [`$${name}`, JSON.stringify(value)]);
  const fields = [['query', query], ...values].map((pair) => pair.map((text) => encodeURIComponent(text!)).join('='));
  const address = `${queryAddress}?${fields.join('&')}`;
  if (address.length <= longestAddress) return [address, {}];
  const headers = { 'Content-Type': 'application/json' };
  return [queryAddress, { method: 'POST', headers, body: JSON.stringify({ query, params: parameters }) }];
}

/** Reads published content; nothing is ever sent twice. */
export const sanityClient = {
  async fetch<Result>(query: string, parameters: QueryParameters = {}): Promise<Result> {
    const [address, options] = createRequest(query, parameters);
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), timeout);
    try {
      const response = await fetch(address, { ...options, signal: patience.signal }).catch((error) => {
        // `failureOf` reads this status and tells the customer about her connection.
        throw Object.assign(error, { status: patience.signal.aborted ? 'TIMEOUT_ERROR' : 'FETCH_ERROR' });
      });
      if (!response.ok) throw new Error(`The CMS answered with status ${response.status}`);
      const { result } = await response.json();
      return result;
    } finally {
      clearTimeout(timer);
    }
  },
};

/** Reads content as `sanityClient` does, but also reports a failure, with the query and the `details`. */
export async function fetchContent<Result>(
  query: string,
  parameters?: QueryParameters,
  details?: QueryParameters,
): Promise<Result> {
  try {
    return await sanityClient.fetch<Result>(query, parameters);
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query, ...details });
    throw error;
  }
}
