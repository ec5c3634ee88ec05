type Emit = (event: string, ...args: unknown[]) => void;

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string; base64?: string };
  responseType: string;
  timeout: number;
}

/** The phone's side of XMLHttpRequest, over the real network. */
export function createNetworking(emit: Emit, isIos: boolean) {
  const running = new Map<number, AbortController>();
  let last = 0;

  async function send(id: number, { method, url, headers, data, responseType, timeout }: Request) {
    const controller = new AbortController();
    running.set(id, controller);
    const timer = timeout ? setTimeout(() => controller.abort('timeout'), timeout) : undefined;
    const tell = (event: string, ...args: unknown[]) => running.has(id) && emit(event, [id, ...args]);
    try {
      const body = data.base64 ? Buffer.from(data.base64, 'base64') : data.string;
      const response = await fetch(url, { method, headers, body: body || undefined, signal: controller.signal });
      tell('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), response.url);
      const content = Buffer.from(await response.arrayBuffer());
      if (content.length) tell('didReceiveNetworkData', content.toString(responseType === 'text' ? 'utf8' : 'base64'));
      tell('didCompleteNetworkResponse', '', false);
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), controller.signal.reason === 'timeout');
    } finally {
      clearTimeout(timer);
      running.delete(id);
    }
  }

  return {
    sendRequest(...args: unknown[]) {
      if (isIos) {
        const [request, answerId] = args as [Request, (id: number) => void];
        const id = ++last;
        answerId(id);
        send(id, request);
      } else {
        const [method, url, id, headers, data, responseType, , timeout] = args as [
          ...[string, string, number, [string, string][], Request['data'], string, boolean, number],
        ];
        send(id, { method, url, headers: Object.fromEntries(headers), data, responseType, timeout });
      }
    },
    abortRequest(id: number) {
      const controller = running.get(id);
      running.delete(id);
      controller?.abort();
    },
    clearCookies: (done: () => void) => done(),
    stop() {
      for (const controller of running.values()) controller.abort();
      running.clear();
    },
  };
}

type SharedObject = new () => object;

/** The phone's side of fetch. */
export function createFetch(Shared: SharedObject): Record<string, unknown> {
  class NativeResponse extends Shared {
    answer?: Response;
    get status() {
      return this.answer?.status;
    }
    get statusText() {
      return this.answer?.statusText;
    }
    get url() {
      return this.answer?.url;
    }
    get redirected() {
      return this.answer?.redirected;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    text() {
      return this.answer?.text();
    }
    arrayBuffer() {
      return this.answer?.arrayBuffer();
    }
    /** The whole body at once. */
    async startStreaming() {
      return new Uint8Array((await this.answer?.arrayBuffer()) ?? []);
    }
    cancelStreaming() {}
  }
  class NativeRequest extends Shared {
    #response: NativeResponse;
    #controller = new AbortController();
    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(url: string, { credentials: _, ...options }: RequestInit, body: Uint8Array | null) {
      this.#response.answer = await fetch(url, {
        ...options,
        body: body && Buffer.from(body),
        signal: this.#controller.signal,
      });
    }
    cancel() {
      this.#controller.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}
