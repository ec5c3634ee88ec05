import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';
import Constants from 'expo-constants';

export interface ReceivedRequest {
  method: string;
  /** Path and query. */
  url: string;
  headers: Record<string, string | undefined>;
  body: string;
}

export interface Answer {
  status?: number;
  headers?: Record<string, string>;
  /** Sent as JSON, but a string as it is. */
  body?: unknown;
}

type Responder = (request: ReceivedRequest) => Answer | Promise<Answer>;

/**
 * What this server has received since the last `answerWith`. Import the module before any that reads the build's
 * addresses: loading it points them at this server, at "/api/", "/id/", "/config/" and "/cms/".
 */
export const requests: ReceivedRequest[] = [];

// React Native's `fetch` needs a phone: tests take the one of Node.
globalThis.fetch = runInThisContext('fetch');

// The real timer, for `until`: a test may put fake timers in its place.
const { setTimeout: later } = globalThis;

/** Fails before Jest's own time limit, after which this loop would go on for ever and keep the run open. */
export async function until(condition: () => boolean): Promise<void> {
  for (let tries = 0; !condition(); tries++) {
    if (tries === 600) throw new Error(`Waited in vain for ${condition}`);
    await new Promise((resolve) => later(resolve, 5));
  }
}

let respond: Responder = () => ({ status: 404 });

export function answerWith(responder: Responder): void {
  requests.length = 0;
  respond = responder;
}

const server = createServer((incoming, outgoing) => {
  const chunks: Buffer[] = [];
  incoming.on('data', (chunk: Buffer) => chunks.push(chunk));
  incoming.on('end', async () => {
    const { method = '', url = '' } = incoming;
    const headers = incoming.headers as ReceivedRequest['headers'];
    const request = { method, url, headers, body: Buffer.concat(chunks).toString() };
    requests.push(request);
    const answer = await respond(request);
    const text = typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? null);
    outgoing.writeHead(answer.status ?? 200, { 'content-type': 'application/json', ...answer.headers }).end(text);
  });
}).listen(0);

export const address = `http://localhost:${(server.address() as AddressInfo).port}/`;

Object.assign(Constants.expoConfig?.extra ?? {}, {
  API_BASE_URL: `${address}api/`,
  IDSERVER_BASE_URL: `${address}id/`,
  EXTCONFIG_BASE_URL: `${address}config/`,
  SANITY_API_HOST: `${address}cms`,
  OPERATIONAL_MESSAGE_URL: `${address}messages`,
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

/** A token that can be read like a real one; nobody checks its signature. */
export function createToken(claims: object): string {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  return `${encode({ alg: 'none' })}.${encode(claims)}.signature`;
}

/** Puts tokens in place for requests that need a login. `tokens` is imported late, as it reads the addresses above. */
export async function signIn(claims: object = {}): Promise<void> {
  const { ApiTokens } = await import('./login/tokens');
  await ApiTokens.set({ accessToken: createToken(claims), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
}
