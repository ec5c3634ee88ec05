import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type ServiceKey, SettingError, serviceNames, withPort } from './addresses';
import type { Dials } from './dials';

export type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<void> | void;
export type Log = (line: string) => void;

/** Headers that the app sends besides those every page may send. */
const appHeaders = [
  'Authorization',
  'Content-Type',
  'Accept-Language',
  'X-Correlation-Id',
  'X-Tavik-Install-Id',
  'X-Tavik-Client-Id',
  'X-Tavik-App-Version',
  'X-Nbid-Token',
];

/** An answer other than 200, thrown from wherever it turns out to be due. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body?: unknown,
  ) {
    super(`answered ${status}`);
  }
}

export function sendJson(response: ServerResponse, status: number, body?: unknown) {
  response.statusCode = status;
  if (body === undefined) {
    response.end();
    return;
  }
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.end(JSON.stringify(body));
}

export function sendPage(response: ServerResponse, html: string, status = 200) {
  response.writeHead(status, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' });
  response.end(html);
}

const longestBody = 1024 * 1024;

export async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request) {
    length += chunk.length;
    if (length > longestBody) throw new Refusal(413, { message: 'The request is too large.' });
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString('utf8');
}

export async function readJson(request: IncomingMessage): Promise<unknown> {
  const text = await readText(request);
  if (!text.trim()) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, { message: 'The request is not JSON.' });
  }
}

export function pathOf(request: IncomingMessage): URL {
  return new URL(request.url ?? '/', 'http://operator');
}

/** The bearer token belongs to the self-service API alone; elsewhere it is a leak worth hearing of. */
export function refuseToken(request: IncomingMessage, log: Log) {
  if (!request.headers.authorization) return;
  log(`${request.method} ${pathOf(request).pathname} carried an access token that this service must never see.`);
  throw new Refusal(400, { message: 'This service takes no access token.' });
}

function allowPages(request: IncomingMessage, response: ServerResponse): boolean {
  response.setHeader('Access-Control-Allow-Origin', '*');
  if (request.method !== 'OPTIONS') return false;
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  response.setHeader('Access-Control-Allow-Headers', appHeaders.join(', '));
  response.setHeader('Access-Control-Max-Age', '600');
  response.writeHead(204).end();
  return true;
}

/** Answers true when the dials have answered in place of the service. */
async function obeyDials(dials: Dials, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const dial = dials.take(request.method ?? 'GET', pathOf(request).pathname.slice(1));
  const isWanted = await dials.hold(dial?.delay);
  if (dial?.drop || !isWanted) {
    request.socket.destroy();
    return true;
  }
  if (dial?.page) {
    sendPage(response, '<!doctype html><title>Log in to the network</title>', dial.status);
    return true;
  }
  if (dial?.status === undefined && dial?.body === undefined) return false;
  sendJson(response, dial.status ?? 200, dial.body);
  return true;
}

export interface Service {
  key: ServiceKey;
  address: string;
  /** Gives the handler, once the address is certain. */
  open(address: string): Handler;
  /** The paths that pages of other origins can't use and the dials don't change. */
  isPrivate?: (path: string) => boolean;
}

export interface RunningService {
  address: string;
  stop(): Promise<void>;
}

function listen(server: Server, host: string, address: string, key: ServiceKey): Promise<number> {
  const { port } = new URL(address);
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const reasons: Record<string, string> = {
        EADDRINUSE: `Port ${port} is in use by another program, so ${serviceNames[key]} can't start; stop that program or set ${key}.`,
        EACCES: `Port ${port} of ${key} is not allowed for this user; choose one above 1023.`,
        EADDRNOTAVAIL: `OPERATOR_HOST must be an address of this machine; it is "${host}".`,
        ENOTFOUND: `OPERATOR_HOST must be an address of this machine; it is "${host}".`,
      };
      const reason = reasons[error.code ?? ''];
      reject(reason ? new SettingError(reason) : error);
    });
    server.listen(Number(port), host, () => resolve((server.address() as AddressInfo).port));
  });
}

/** Starts one service on its own port, with the dials and the rules for web pages in front of it. */
export async function serve(service: Service, host: string, dials: Dials, log: Log): Promise<RunningService> {
  let handle: Handler;
  const server = createServer(async (request, response) => {
    try {
      if (!service.isPrivate?.(pathOf(request).pathname)) {
        if (allowPages(request, response) || (await obeyDials(dials, request, response))) return;
      }
      await handle(request, response);
    } catch (error) {
      if (response.headersSent) {
        response.destroy();
      } else if (error instanceof Refusal) {
        sendJson(response, error.status, error.body);
      } else {
        const reason = error instanceof Error ? error.message : String(error);
        log(
          `${request.method} failed at ${serviceNames[service.key]}: ${error instanceof Error ? error.stack : reason}`,
        );
        sendJson(response, 500, { message: reason });
      }
    }
  });
  const address = withPort(service.address, await listen(server, host, service.address, service.key));
  handle = service.open(address);
  return {
    address,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
